/*
 * Checks what a press on the booking button leads to, by the screen it is pressed on, the
 * service's exclusivity and whether someone is signed in. The real store runs, while navigation
 * and the booking flow are replaced by mocks. Each row then checks all three outcomes, so a press
 * that did two things at once would fail.
 */
import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';
import { maria } from '~/src/testing/userAccounts';

import { getQUVAShoppingServicesListBottomButtons } from './getQUVAShoppingServicesListBottomButtons';

/**
 * Has the shape of a store task: called with the arguments, it gives a function that can be
 * dispatched. The arguments are recorded for the check below.
 */
const startQUVAFlow = jest.fn(
  (..._given: unknown[]) =>
    () =>
      undefined,
);
const selection = { unitsAllDays: ['2031-12-01'], unitsFreeDays: [] };

// The keys probe the matching of the screen's name: alone, with '-' or with '_' after it they mean
// the list, while the details' key and a missing key mean booking. The two exclusive rows on the
// list differ only in the user, which decides between details and invitation.
it.each([
  ['books', 'ShoppingServicesListDetails-x1', true, false],
  ['books', undefined, true, false],
  ['shows the details', 'ShoppingServicesList-x1', false, false],
  ['shows the details', 'ShoppingServicesList', true, true],
  ['invites a guest', 'ShoppingServicesList_x1', true, false],
])('the button %s on the screen %s (exclusive: %s, signed in: %s)', async (outcome, key, isExclusive, isSignedIn) => {
  // The mocks and the store outlive a row, so recorded calls are cleared here and an open dialog
  // is hidden below.
  jest.clearAllMocks();
  appStore.dispatch(NetInfoActions.update({ isConnected: true }));
  appStore.dispatch(DialogActions.hideDialog());
  setFeatureTaskLoaders({ startQUVAFlow: async () => startQUVAFlow as never });
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => undefined);
  jest.spyOn(navigationService, 'getCurrentRoute').mockReturnValue(key ? ({ key, name: '' } as never) : undefined);

  const service = { id: 1, isExclusive };
  const kind = QUVAConfigType.CHRISTMAS;
  const [button] = appStore.dispatch(
    getQUVAShoppingServicesListBottomButtons({}, isSignedIn ? maria : undefined, kind, service, selection),
  );
  button.onPress();
  // The flow's file is loaded first.
  await new Promise((resolve) => setTimeout(resolve, 0));

  // The selection must reach the flow unchanged as the last argument, and the flow must not start
  // at all for the other outcomes.
  expect(startQUVAFlow.mock.calls).toEqual(outcome === 'books' ? [[kind, true, service, false, selection]] : []);
  expect(navigate.mock.calls.map(([route]) => route)).toEqual(
    outcome === 'shows the details' ? ['ShoppingServicesListDetails'] : [],
  );
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(outcome === 'invites a guest');
});
