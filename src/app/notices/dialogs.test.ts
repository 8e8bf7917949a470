/*
 * Runs the dialog openers against the real app store and then plays the visitor by calling the
 * callbacks found in the stored props. No component is rendered: what counts as open and what the
 * dialog holds are both read through the slice's selectors.
 */
import {
  showErrorDialog,
  showKuporaDealsApplyCouponDialog,
  showMessageDialog,
  showNoInternetDialog,
  showSelectOptionDialog,
  showTutorialDialog,
} from '@/notices/dialogs';
import type { MessageDialogProps, SelectOptionDialogProps } from '@/notices/dialogProps';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';

const isOpen = () => DialogSelectors.isShowingDialog(appStore.getState());
/**
 * The type parameter is only a cast, so each test has to name the props of the dialog that it has
 * just opened.
 */
const openProps = <Props>() => DialogSelectors.dialogProps(appStore.getState()) as Props;

beforeEach(() => {
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      translations: {
        generic_error_dialog_title_label: 'Something went wrong',
        generic_error_dialog_description_label: 'Try again',
        generic_error_dialog_button: 'OK',
        no_internet_dialog_description_label: 'You are offline',
      },
    }),
  );
  // The store is shared by the tests, so a dialog left open by one would otherwise reach the next.
  appStore.dispatch(DialogActions.hideDialog());
});

test('a callback that is left out or null hides the dialog; one that is passed runs alone', () => {
  const onActionButtonPress = jest.fn();
  appStore.dispatch(showMessageDialog('Title', null, 'OK', onActionButtonPress, 'Back', null));
  openProps<MessageDialogProps>().onActionButtonPress();
  expect(onActionButtonPress).toHaveBeenCalledTimes(1);
  // Still open, because the passed callback is a bare mock that hides nothing.
  expect(isOpen()).toBe(true);

  openProps<MessageDialogProps>().onSecondaryButtonPress();
  expect(isOpen()).toBe(false);

  appStore.dispatch(showMessageDialog('Title'));
  openProps<MessageDialogProps>().onDismiss();
  expect(isOpen()).toBe(false);
});

test('error texts fall back only when they are missing: an empty one stays', () => {
  // The three arguments cover the three cases: empty stays empty, while null and undefined both
  // take the translated text.
  appStore.dispatch(showErrorDialog('', null, undefined));
  expect(openProps()).toMatchObject({ title: '', description: 'Try again', actionButtonLabel: 'OK' });

  appStore.dispatch(showNoInternetDialog());
  expect(openProps()).toMatchObject({ title: 'Something went wrong', description: 'You are offline' });
});

test('a picked option reaches the caller before the dialog hides', () => {
  const option = { id: 1, name: 'One' };
  const wasOpen = jest.fn();
  // Records whether the dialog is open at the moment the caller hears of the choice.
  appStore.dispatch(showSelectOptionDialog({ options: [option], onOptionPress: () => wasOpen(isOpen()) }));
  openProps<SelectOptionDialogProps>().onOptionPress(option, 0);
  expect(wasOpen).toHaveBeenCalledWith(true);
  expect(isOpen()).toBe(false);
});

test('opening a dialog replaces the open one without calling it back', () => {
  const onDismiss = jest.fn();
  // The same mock serves as action and dismiss callback, so a call through either would be
  // noticed.
  appStore.dispatch(showMessageDialog('First', null, 'OK', onDismiss, null, null, onDismiss));
  appStore.dispatch(showTutorialDialog(null, null, ['#000000'], 'Second'));
  expect(openProps()).toMatchObject({ title: 'Second', onButtonPress: undefined });
  expect(onDismiss).not.toHaveBeenCalled();

  appStore.dispatch(showKuporaDealsApplyCouponDialog('Third'));
  // This opener takes no dismiss callback, so its own has to hide the dialog.
  openProps<MessageDialogProps>().onDismiss();
  expect(isOpen()).toBe(false);
});
