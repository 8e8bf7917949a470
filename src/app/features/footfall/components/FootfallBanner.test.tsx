/*
 * Draws the banner with the real store and checks which labels and buttons appear, and which
 * dialog a press opens. The shopping centre's status and the switches go into the store before
 * each drawing, because the banner takes them from there.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Phone } from '~/src/testing/Phone';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DataSelectors } from '@/store/data/dataSlice';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { Dialogs } from '@/store/dialog/dialogTypes';
import { ShoppingActions } from '@/store/shopping/shoppingSlice';

import { FootfallBanner } from './FootfallBanner';

const { dispatch, getState } = appStore;

/**
 * Sets the configuration before drawing. It holds only the footfall switches and the texts these
 * tests look for, hence the cast.
 */
const draw = async (switches: object, props: object = {}) => {
  dispatch(
    ConfigActions.setFirebaseConfig({
      footfall: switches,
      translations: {
        footfall_banner_people_gray_flag_label: 'Lojas',
        footfall_banner_people_red_flag_label: 'Muita gente',
        footfall_banner_cars_gray_flag_label: 'Parque',
      },
    } as unknown as RemoteConfiguration),
  );
  await render(
    <Phone>
      <FootfallBanner {...props} />
    </Phone>,
  );
};

/**
 * Gives three buttons in all: one for each of the two levels and one for planning a visit.
 */
const everything = { show_people_footfall: true, show_cars_footfall: true, show_plan_your_visit_button: true };

// The store outlives a test, so a dialog left open or a closed centre would carry over into the
// next one.
beforeEach(() => {
  dispatch(DialogActions.hideDialog());
  dispatch(ShoppingActions.setStatus(true));
});
// Takes back the replaced selector of the last test, which would otherwise go on reporting RED.
afterEach(() => jest.restoreAllMocks());

// The last case is closed as well, yet shows both labels, since its props switch off the hiding
// and the buttons.
it.each([
  ['what the centre offers', true, everything, {}, ['Lojas', 'Parque'], 3],
  ['the car park alone', true, { show_cars_footfall: true }, {}, ['Parque'], 1],
  ['nothing while the centre is closed', false, everything, {}, [], 0],
  [
    'a still copy in the tutorial',
    false,
    everything,
    { disableInterations: true, hideIfShoppingIsClosed: false },
    ['Lojas', 'Parque'],
    0,
  ],
])('shows %s', async (_what, isOpen, switches, props, labels, buttons) => {
  dispatch(ShoppingActions.setStatus(isOpen));
  await draw(switches, props);
  expect(screen.queryAllByText(/Lojas|Parque/).map(({ props: { children } }) => children)).toEqual(labels);
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
});

// Without a level the gray label leads to a plain message; with RED the label changes and the
// press opens the footfall dialog.
it('explains a level, and says so when there is none', async () => {
  await draw(everything);
  await fireEvent.press(screen.getByText('Lojas'));
  expect(DialogSelectors.dialogType(getState())).toBe(Dialogs.MESSAGE);

  // The first banner must go before the selector is replaced, so that the second is drawn afresh
  // and is the only one on the screen.
  await screen.unmount();
  jest.spyOn(DataSelectors, 'footfallPeopleFlag').mockReturnValue('RED');
  await draw(everything);
  await fireEvent.press(screen.getByText('Muita gente'));
  expect(DialogSelectors.dialogType(getState())).toBe(Dialogs.FOOTFALL_MESSAGE);
});
