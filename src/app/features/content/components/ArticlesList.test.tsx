/*
 * Renders the list with a page fetch that the tests answer by hand, so that answers can come late,
 * in the wrong order or as failures. Each call of `fetchPage` leaves its answering function in
 * `answers`: index 0 belongs to the page asked for on mounting, index 1 to the question after it.
 * Connection, texts and dialog live in the one app store that the tests share.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Phone } from '~/src/testing/Phone';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';

import { ArticlesList } from './ArticlesList';

// Gives the list rows of 50 in place of measured ones. The helper is required inside the factory
// because Jest lifts `jest.mock` above the imports.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('~/src/testing/listSizes').measureLayoutWithRowsOf(50),
);

const answers: ((titles?: string[]) => Promise<void>)[] = [];
const fetchPage = jest.fn(
  (_page: number, _categories: string[]) =>
    new Promise<{ isSuccessful: boolean; data?: string[] }>((resolve) => {
      // Called without titles it answers with a failure; an empty list would still be a success,
      // as `Boolean([])` is true. `act` lets the state updates that follow settle before the test
      // goes on.
      answers.push((data) => act(async () => resolve({ isSuccessful: Boolean(data), data })));
    }),
);
const music = { id: '31', name: 'Música', subCategories: [] };
const connect = (isConnected: boolean) =>
  act(async () => void appStore.dispatch(NetInfoActions.update({ isConnected })));

const filterByMusic = async () => {
  await fireEvent.press(screen.getByTestId('header-icon'));
  // The name may be on screen more than once; the last match is pressed.
  await fireEvent.press(screen.getAllByText('Música').at(-1)!);
  await fireEvent.press(screen.getByText('Guardar'));
};

beforeEach(async () => {
  // Emptied in place, since the mock keeps pushing to this same array.
  answers.length = 0;
  fetchPage.mockClear();
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      translations: { general_list_save_button: 'Guardar', no_internet_placeholder_button: 'Tentar novamente' },
    }),
  );
  // Has to come before rendering, and also undoes the offline state that a test may have left in
  // the shared store.
  await connect(true);
  await render(
    <Phone>
      <ArticlesList<string>
        withNavHeaderBar
        header="Eventos"
        keyExtractor={(title) => title}
        renderItem={({ item }) => <Text>{item}</Text>}
        fetch={fetchPage}
        fetchCategories={async () => ({ isSuccessful: true, data: [music] })}
      />
    </Phone>,
  );
});

it('shows the answer to the newest question only', async () => {
  await filterByMusic();
  expect(fetchPage.mock.calls).toEqual([
    [1, []],
    [1, ['31']],
  ]);
  // The second question is answered first. The answer to the first one then arrives late and must
  // not replace 'Jazz'.
  await answers[1](['Jazz']);
  await answers[0](['Corrida']);
  expect(screen.getByText('Jazz')).toBeTruthy();
  expect(screen.queryByText('Corrida')).toBeNull();
});

it('keeps list and filter when the filter cannot be asked for offline', async () => {
  await answers[0](['Corrida']);
  await connect(false);
  await filterByMusic();
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true);
  appStore.dispatch(DialogActions.hideDialog());
  // The one call is that of mounting: offline, the filter has asked for nothing.
  expect(fetchPage).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Corrida')).toBeTruthy();
  expect(screen.queryByTestId('remove-category-31')).toBeNull();
});

it('offers to ask again after a failure', async () => {
  await answers[0]();
  await fireEvent.press(screen.getByText('Tentar novamente'));
  await answers[1](['Corrida']);
  expect(screen.getByText('Corrida')).toBeTruthy();
});
