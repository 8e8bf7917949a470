/*
 * Checks that the card list holds its placeholder height until its own request is answered, even
 * if another load of the same loading type ends earlier. The test holds the answer back itself,
 * which fixes the order of the two endings.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { configureContentSite } from '~/src/testing/contentSite';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { ShoppingServicesCardList } from './ShoppingServicesCardList';

it('keeps its room until its own answer, also when another call for the services ends before', async () => {
  configureContentSite();
  let answer = () => {};
  // A promise runs its executor at once, so answer is already the resolver when the route is set
  // up.
  const after = new Promise<void>((resolve) => (answer = resolve));
  wire.on('GET', '/fetch_shopping_services', { after, body: [] });
  await render(
    <Provider store={appStore}>
      <ShoppingServicesCardList contentConfig={{}} />
    </Provider>,
  );
  const room = () => screen.root?.props.style;
  const kept = room();
  expect(kept).toEqual({ height: expect.any(Number) });

  // Already resolved, so this load ends within the act below while the component's request still
  // waits.
  const other = Promise.resolve();
  await act(
    async () => void appStore.dispatch(LoadingActions.load(LoadingTypes.FETCH_SHOPPING_SERVICES_CARD_LIST, other)),
  );
  expect(room()).toEqual(kept);
  await act(async () => answer());
  // With the empty body loading ends and the height style gives way to false.
  await waitFor(() => expect(room()).toBeFalsy());
});
