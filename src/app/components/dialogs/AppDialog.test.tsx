/*
 * Opens dialogs and panels by dispatching the same tasks the app uses, then presses what is drawn
 * and checks the callbacks, the order of the layers and whether the store still holds an open
 * dialog. The notices are rendered first in each test, and the tasks run against the one shared
 * store. Fake timers let the search be waited for without real time passing.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { Dimensions, Keyboard, Platform } from 'react-native';

import { renderNotices, run } from '~/src/testing/Notices';
import { hideBaseModal, showScanBaseModal } from '@/notices/baseModals';
import { hideDialog, showConfirmSMSPinDialog, showMessageDialog, showSelectOptionDialog } from '@/notices/dialogs';
import { backButton } from '@/platform/backButton';
import { appStore, type StoreTask } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { DialogSelectors } from '@/store/dialog/dialogSlice';

const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const press = (text: string) => fireEvent.press(screen.getByText(text));
const isOpen = () => DialogSelectors.isShowingDialog(appStore.getState());

beforeEach(() => {
  jest.useFakeTimers();
  // Texts come from the store's translations, so the ones looked for below have to be there before
  // anything is drawn.
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      translations: { scan_base_modal_title: 'Scan', general_list_empty_description_label: 'Nothing found' },
    }),
  );
});
afterEach(() => jest.useRealTimers());

test('the main button closes a message by default; a second button shows only with a text', async () => {
  await renderNotices();
  await run(showMessageDialog('Saved', null, 'Fine', null, ''));
  // The close button and the main button: the empty string for the second one counts as no text.
  expect(screen.getAllByRole('button')).toHaveLength(2);
  await press('Fine');
  expect(screen.queryByText('Saved')).toBeNull();
});

test('the hardware back button does what the close button does, and never goes further', async () => {
  await renderNotices();
  const onDismiss = jest.fn();
  await run(showMessageDialog('Saved', null, 'Fine', null, null, null, onDismiss));
  // True means the press was taken, so nothing behind the dialog gets it.
  expect(backButton.press()).toBe(true);
  await fireEvent.press(screen.getByTestId('dialog-close'));
  // One call from each way of closing. The dialog is still there afterwards, because a handler of
  // one's own takes the place of the default closing.
  expect(onDismiss).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Saved')).toBeTruthy();
});

test('of a panel and a dialog the one opened last lies on top', async () => {
  await renderNotices();
  // Reads the titles in tree order, where a later one is drawn on top. Hidden elements are
  // included because a covered layer may be hidden from accessibility queries.
  const order = () =>
    screen.getAllByText(/^(Scan|Refused|Again)$/, { includeHiddenElements: true }).map((title) => title.props.children);
  await run(showScanBaseModal());
  await run(showMessageDialog('Refused'));
  expect(order()).toEqual(['Scan', 'Refused']);
  await run(hideBaseModal());
  await run(showScanBaseModal());
  expect(order()).toEqual(['Refused', 'Scan']);
  // A message shown while another is open counts as a new opening and moves above the panel.
  await run(showMessageDialog('Again'));
  expect(order()).toEqual(['Scan', 'Again']);

  // Both in one go, as a task that refuses and explains does.
  const both =
    (...steps: StoreTask<unknown>[]): StoreTask<void> =>
    (dispatch) =>
      steps.forEach((step) => dispatch(step));
  await run(both(hideBaseModal(), hideDialog()));
  // Both steps run in one task with no render between them, so the order has to come from what the
  // store recorded and not from which layer mounted first.
  await run(both(showScanBaseModal(), showMessageDialog('Refused')));
  expect(order()).toEqual(['Scan', 'Refused']);
  await run(both(hideBaseModal(), hideDialog()));
  await run(both(showMessageDialog('Refused'), showScanBaseModal()));
  expect(order()).toEqual(['Refused', 'Scan']);
});

test('options are found whatever the case and the blanks; the index counts the rows that show', async () => {
  await renderNotices();
  const options = ['Floor 0', 'Floor 1', 'Parking -1'].map((name, id) => ({ id, name }));
  const onOptionPress = jest.fn();
  await run(
    showSelectOptionDialog({ title: 'Floor', options, showSearch: true, onOptionPress, selectedOption: options[0] }),
  );
  // Each row is a radio button; the pattern matches any text, which yields the option's name.
  const names = () => screen.queryAllByRole('radio').map((row) => within(row).getByText(/./).props.children);
  const search = async (text: string) => {
    await fireEvent.changeText(screen.getByTestId('option-search'), text);
    await wait(300);
  };

  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Floor 0');
  await search('zoo');
  expect(screen.getByText('Nothing found')).toBeTruthy();
  // Blanks alone are no search, so all three rows return.
  await search('   ');
  expect(names()).toHaveLength(3);
  await search(' PARK ');
  expect(names()).toEqual(['Parking -1']);
  await press('Parking -1');
  // The option is the third of the list but the first row showing, hence index 0 beside the option
  // itself.
  expect(onOptionPress).toHaveBeenCalledWith(options[2], 0);
  expect(isOpen()).toBe(false);
});

test('the keypad fills the boxes from the left and empties them from the right', async () => {
  await renderNotices();
  const onConfirm = jest.fn();
  await run(showConfirmSMSPinDialog('Code', '', 'Confirm', 4, onConfirm));
  const type = async (keys: string) => {
    for (const key of keys) await fireEvent.press(screen.getByText(key));
  };

  await press('Confirm');
  await type('⌫12⌫3');
  await press('Confirm');
  await type('4567');
  await press('Confirm');
  // Confirming empty boxes gives ''. The first ⌫ finds nothing to remove, 1 and 2 give 12, ⌫
  // leaves 1, and 3 makes 13. Of 4567 the four boxes have room for 4 and 5; 6 and 7 are dropped.
  expect(onConfirm.mock.calls).toEqual([[''], ['13'], ['1345']]);
  expect(screen.getByTestId('otp-3')).toHaveTextContent('5');
  // Confirming does not close the dialog by itself; that is up to the callback.
  expect(isOpen()).toBe(true);
});

if (Platform.OS === 'ios') {
  test('the dialog makes room for the keyboard while it is open', async () => {
    await renderNotices();
    await run(showMessageDialog('Saved'));
    const tell = (event: string, screenY: number) =>
      act(async () => {
        // Emits the keyboard event through the module's inner emitter, which its types do not
        // show, hence the cast.
        (Keyboard as unknown as { _emitter: { emit: (name: string, event: object) => void } })._emitter.emit(event, {
          endCoordinates: { screenY, height: 0, width: 0, screenX: 0 },
          duration: 0,
        });
      });
    const room = () => screen.getByTestId('ios-keyboard-spacer', { includeHiddenElements: true }).props.style.height;
    await tell('keyboardWillShow', 500);
    // The spacer reaches from the keyboard's upper edge to the window's bottom, reckoned from
    // screenY, as the height in the event is 0.
    expect(room()).toBe(Dimensions.get('window').height - 500);
    await tell('keyboardWillHide', 844);
    expect(room()).toBe(0);
  });
}
