/*
 * Tests several home sections against the one store of the app, each drawn alone inside a
 * Provider. Configuration and user are put into that store by actions, so what one test sets is
 * still there for the next unless it is set again.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { maria, signIn } from '~/src/testing/userAccounts';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { ShoppingActions } from '@/store/shopping/shoppingSlice';
import { UserActions } from '@/store/user/userSlice';

import { ActionBanner } from './banners/ActionBanner';
import { DoubleActionBanner } from './banners/DoubleActionBanner';
import { PlanYourVisitSection } from './visit/PlanYourVisitSection';
import { ShoppingStatus } from './visit/ShoppingStatus';

const draw = (section: ReactElement) => render(<Provider store={appStore}>{section}</Provider>);
/**
 * The cast lets a test give only the part of the configuration it is about.
 */
const configure = (document: object) =>
  appStore.dispatch(ConfigActions.setFirebaseConfig(document as unknown as RemoteConfiguration));

describe('action banners', () => {
  // Starts each test of the group with the feature on and nobody signed in, whatever the one
  // before has left in the store.
  beforeEach(() => {
    configure({ footfall: { show_rovanta_feature: true } });
    appStore.dispatch(UserActions.logout());
  });

  // The banner is drawn once and then follows the store: a guest sees it, a visitor with a card
  // number does not, one without sees it again, and an empty configuration takes it away.
  test('the retail card is offered where it is switched on, to whom has none', async () => {
    await draw(<ActionBanner contentConfig={{ image_url: 'a.png', navigate_to: 'rovanta' }} />);
    expect(screen.queryAllByRole('button')).toHaveLength(1);
    await act(async () => void signIn({ ...maria, associatedRovantaCardNumber: '1' }));
    expect(screen.queryAllByRole('button')).toHaveLength(0);
    await act(async () => void signIn(maria));
    expect(screen.queryAllByRole('button')).toHaveLength(1);
    await act(async () => void configure({}));
    expect(screen.queryAllByRole('button')).toHaveLength(0);
  });

  // A list of one shows nothing, even with a known destination. Of three, the one with an unknown
  // destination is left out and two remain. An entry with a picture but no destination is dropped
  // without taking its neighbour along.
  test.each([
    [0, undefined],
    [0, [{ navigate_to: 'gift_card' }]],
    [2, [{ navigate_to: 'gift_card' }, { navigate_to: 'of a later version' }, { navigate_to: 'gift_card' }]],
    [1, [{ image_url: 'a.png' }, { navigate_to: 'gift_card' }]],
  ])('%i of a pair show for %j', async (count, banners) => {
    await draw(<DoubleActionBanner contentConfig={{ banners }} />);
    expect(screen.queryAllByRole('button')).toHaveLength(count);
  });
});

test('without the usual occupancy the visit section says that there is nothing, and no dialog does', async () => {
  configure({ translations: { empty_tab_content_view_title_label: 'Nothing yet' } });
  await draw(<PlanYourVisitSection />);
  // Waits for the load to end; only then does the check for a dialog mean something.
  expect(await screen.findByText('Nothing yet')).toBeTruthy();
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(false);
});

// Closing times at and after midnight are written as hour 24 of the same day, so 00:00 becomes
// 24H00 and 00:30 becomes 24H30, while 23:00 stays as it is.
test.each([
  [{ startHour: '09:00', endHour: '23:00' }, '09H00 > 23H00'],
  [{ startHour: '10:00', endHour: '00:00' }, '10H00 > 24H00'],
  [{ startHour: '10:00', endHour: '00:30' }, '10H00 > 24H30'],
])('the hours of %j', async (hours, expected) => {
  configure({ translations: { shopping_status_open_label: 'Open', shopping_status_closed_label: 'Closed' } });
  appStore.dispatch(ShoppingActions.setOpeningHours(hours));
  appStore.dispatch(ShoppingActions.setStatus(true));
  await draw(<ShoppingStatus isOverlay={false} />);
  expect(screen.getByText(expected)).toBeTruthy();
  // The bar shows the word in capitals by style alone, so the text to be found is still 'Open'.
  expect(screen.getByText('Open')).toBeTruthy();
});
