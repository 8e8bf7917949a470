/*
 * Checks that a request for the map reaches the store and opens the map, and that written map
 * links are read back as the same requests. The first test runs against the app's real store, so
 * its steps build on each other: each one compares with the state that the one before has left.
 */
import { extractLocationIdAndActionFromLink } from '@/navigation/deepLinks/linkParts';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { MapSelectors } from '@/store/map/mapSlice';
import { MapStateActionType } from '@/store/map/mapTypes';

import { getDirectionsFromHash, getDirectionsToHash, getSetLocationHash } from '../services/mapLinkHashes';
import { navigateMap } from './navigateMap';

const { dispatch, getState } = appStore;

it('asks the map anew each time and opens it; without an action the last request stays', () => {
  // Calls recorded earlier are dropped, since the end of the test counts them.
  const navigate = jest.spyOn(navigationService, 'navigate').mockReset();
  const ask = (...request: Parameters<typeof navigateMap>) => {
    dispatch(navigateMap(...request));
    return MapSelectors.state(getState());
  };

  const first = ask(42, MapStateActionType.SET_LOCATION);
  expect(first).toMatchObject({ locationId: 42, locationAction: 'SET_LOCATION' });
  const second = ask(42, MapStateActionType.SET_LOCATION);
  // The same request gets a new key, which tells it from the one before although id and action are
  // equal.
  expect(second.updateKey).not.toBe(first.updateKey);
  // Without an action nothing is written to the map's state, so it is still the very same object.
  expect(ask('7')).toBe(second);
  // An action without an id is a request too, and replaces the id asked for before.
  expect(ask(undefined, MapStateActionType.DIRECTIONS_TO)).toMatchObject({
    locationId: undefined,
    locationAction: 'DIRECTIONS_TO',
  });
  // Four requests, four openings: the one without an action opens the map as well.
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(['Map', 'Map', 'Map', 'Map']);
});

it('writes map links that are read back', () => {
  const read = (hash: string) => extractLocationIdAndActionFromLink({ hash });
  // Ids come back as strings, whether a number or a string was written.
  expect(read(getSetLocationHash(42))).toEqual(['42', 'SET_LOCATION']);
  // A slash within the id must not cut it short.
  expect(read(getDirectionsFromHash('a/b'))).toEqual(['a/b', 'DIRECTIONS_FROM']);
  expect(read(getDirectionsToHash('123'))).toEqual(['123', 'DIRECTIONS_TO']);
  expect(getSetLocationHash()).toBe('#/');
});
