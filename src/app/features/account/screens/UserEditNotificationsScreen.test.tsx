/*
 * Checks the newsletter switch through the real screen and store, with the server's answers set up
 * on wire. Each test signs in with a known newsletter setting, presses the switch, and then
 * compares what is shown with what was sent. The configuration, the dialog and the account have to
 * be in place before the screen opens, which open takes care of.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { navigateUserEditNotifications } from '@/navigation/navigate';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';

import UserEditNotificationsScreen from './UserEditNotificationsScreen';

const option = { title: 'Newsletter' };
/**
 * Looked up anew on each call, so that isOn reads the switch as last rendered.
 */
const newsletter = () => screen.getByRole('switch', { name: 'Newsletter' });
const isOn = () => newsletter().props.accessibilityState?.checked as boolean;
const sent = () => wire.requests('/set_user_newsletter').map(({ body }) => body);

const open = async (isWanted: boolean) => {
  configureUserAccounts({ vantor_hub_user: { edit_notifications: { newsletter_notification_option: option } } });
  // The store is shared by the tests in this file, so a dialog left by an earlier one would spoil
  // the check for an error.
  appStore.dispatch(DialogActions.hideDialog());
  signIn({ ...maria, newsletter: isWanted });
  await openScreen({ UserEditNotifications: UserEditNotificationsScreen }, () => navigateUserEditNotifications());
};

it.each([true, false])(
  'the newsletter switch shows what the account says (%s) and asks for the opposite',
  async (was) => {
    wire.on('PUT', '/set_user_newsletter', { status: 204 });
    // The fetched account already carries the opposite value, as it would after the server had
    // taken the change.
    wire.on('POST', '/fetch_user', { body: { ...maria, newsletter: !was } });
    await open(was);
    expect(isOn()).toBe(was);

    await fireEvent.press(newsletter());
    // The switch follows the store, so its turning shows that the new value has arrived there and
    // not merely that it was pressed.
    await waitFor(() => expect(isOn()).toBe(!was));
    expect(sent()).toEqual([expect.objectContaining({ newsletter: !was })]);
  },
);

it('a choice that did not arrive leaves the switch as it is, and the visitor knows', async () => {
  wire.on('PUT', '/set_user_newsletter', { status: 500 });
  wire.on('POST', '/fetch_user', { body: { ...maria, newsletter: true } });
  await open(true);
  await fireEvent.press(newsletter());
  // The dialog is awaited first; checking the switch right after the press could pass before the
  // failure had been handled.
  await waitFor(() => expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true));
  expect(isOn()).toBe(true);
});
