/*
 * Opens the coupon dialog with props from a context, as a notice would get them, and works it by
 * its visible labels. What counts is which calls reach `onActionButtonPress`, and with which
 * arguments.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Phone } from '~/src/testing/Phone';
import { NoticePropsContext } from '@/components/overlay/useNoticeProps';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';

import { KuporaDealsApplyCouponDialog } from './KuporaDealsApplyCouponDialog';

const onActionButtonPress = jest.fn();
const open = (showOptionButtons: boolean) =>
  render(
    <Phone>
      <NoticePropsContext value={{ title: 'Coupon', showOptionButtons, onActionButtonPress }}>
        <KuporaDealsApplyCouponDialog />
      </NoticePropsContext>
    </Phone>,
  );
const press = (label: string) => fireEvent.press(screen.getByText(label));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Number'), text);

beforeEach(() => {
  onActionButtonPress.mockClear();
  // The labels that `press` and `type` look for come from these translations.
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      translations: {
        apply_coupon_dialog_sms_or_email_sms_button: 'SMS',
        apply_coupon_dialog_sms_or_email_email_button: 'E-mail',
        apply_coupon_dialog_get_coupon_button: 'Get',
        login_screen_mobile_number_input_hint: 'Number',
      },
    }),
  );
});

it('takes a number or an e-mail, and forgets the number when the choice changes', async () => {
  await open(true);
  // Nothing is chosen yet, so this press must not be reported.
  await press('Get');
  await press('SMS');
  await type(' 91 2 ');
  await press('E-mail');
  expect(screen.queryByLabelText('Number')).toBeNull();
  await press('Get');
  await press('SMS');
  // The number typed before the change is gone, so this press has no effect either.
  await press('Get');
  await type(' 91 2 ');
  await press('Get');
  // Taken back.
  await press('SMS');
  // A second press on SMS cleared the choice, and the number with it.
  await press('Get');
  // The e-mail is reported without an argument, the number without its spaces.
  expect(onActionButtonPress.mock.calls).toEqual([[], ['912']]);
});

it('asks for nothing but a number in its simple form', async () => {
  await open(false);
  // Spaces alone leave an empty number, and the button stays disabled.
  await type('  ');
  await press('Get');
  await type('912');
  await press('Get');
  expect(onActionButtonPress.mock.calls).toEqual([['912']]);
});
