/*
 * Checks which words appear for each reason, and that a retry is offered for a failed load only.
 * Each case puts its translations into the one app store, renders the component and compares all
 * known texts on screen with the expected ones.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

import { NothingToShow } from './NothingToShow';

const texts = {
  general_list_empty_title_label: 'None found',
  general_list_empty_description_label: 'Search again',
  no_internet_placeholder_button: 'Retry',
};
/**
 * There is deliberately no description for "nothing there": a title alone must be enough to be
 * chosen.
 */
const ownTexts = {
  general_nothing_there_title_label: 'Nothing yet',
  general_not_loaded_title_label: 'Not loaded',
  general_not_loaded_description_label: 'Check the network',
};
const own = { title: 'No bookings' };

// The last two cases pass only if their translations replace those of the cases before, as the
// store outlives a case. With none for a failed load, the screen's own title is next in line.
it.each<[string, ComponentProps<typeof NothingToShow>, object, string[]]>([
  ['nothing yet', { reason: 'nothingThere' }, ownTexts, ['Nothing yet']],
  ['nothing yet, in words of the screen', { reason: 'nothingThere', ...own }, ownTexts, ['No bookings']],
  ['no hit', { reason: 'nothingFound' }, ownTexts, ['None found', 'Search again']],
  ['a failure', { reason: 'notLoaded', ...own }, ownTexts, ['Not loaded', 'Check the network']],
  ['a failure, where the centre lacks our words', { reason: 'notLoaded', ...own }, {}, ['No bookings']],
  ['nothing yet, where the centre lacks our words', { reason: 'nothingThere' }, {}, ['None found', 'Search again']],
])('tells of %s', async (_name, props, translations, expected) => {
  const document = { translations: { ...texts, ...translations } };
  appStore.dispatch(ConfigActions.setFirebaseConfig(document as unknown as RemoteConfiguration));
  const retry = jest.fn();
  await render(
    <Provider store={appStore}>
      <NothingToShow {...props} onRetry={retry} />
    </Provider>,
  );
  // Gathers every known text that shows, so one too many fails as well as one missing. Both sides
  // are sorted because position does not matter here.
  const shown = [...Object.values({ ...texts, ...ownTexts }), own.title].filter((text) => screen.queryByText(text));
  const hasFailed = props.reason === 'notLoaded';
  expect(shown.sort()).toEqual([...expected, ...(hasFailed ? ['Retry'] : [])].sort());
  if (hasFailed) await fireEvent.press(screen.getByText('Retry'));
  // The callback is passed in every case, so its absence cannot be what hides the button.
  expect(retry).toHaveBeenCalledTimes(hasFailed ? 1 : 0);
});
