/*
 * Renders two maps on a mocked kit and checks that `focusOn` moves the one it is called on. The
 * mock records whatever `KitMap.instance` holds, and each new map overwrites that field, so the
 * first map is recorded only if `instance` is set back to it before its `focusOn` runs.
 */
import { render } from '@testing-library/react-native';
import { createRef, useImperativeHandle, useState } from 'react';

import { MiMapView } from './indoorMap';
import type { MapController, MapOptions, MapViewProps } from './mapRecords';

/** As the kit does it: whichever map is asked, the one that came last moves. */
class KitMap {
  static instance: KitMap;
  static readonly moved: KitMap[] = [];

  Camera = { focusOn: async () => KitMap.moved.push(KitMap.instance) };

  constructor() {
    KitMap.instance = this;
  }
}

const KitView = ({ ref }: MapViewProps) => {
  // Made once for each mounted view; a new map on a later render would change `instance` again.
  const [map] = useState(() => new KitMap());
  useImperativeHandle(ref, () => map as unknown as MapController);
  return null;
};
/**
 * Jest lifts `jest.mock` above this line; its factory may use outer variables whose names begin
 * with `mock`.
 */
const mockKit = { MiMapView: KitView };

jest.mock('@/platform/buildValues', () => ({ buildValues: { OUTSIDE_SERVICES: 'vendor' } }));
jest.mock('@mappedin/react-native-sdk', () => mockKit);

test('a map that is told to look somewhere moves, also when another one has come after it', async () => {
  const [first, second] = [createRef<MapController>(), createRef<MapController>()];
  await render(
    <>
      <MiMapView options={{} as MapOptions} ref={first} />
      <MiMapView options={{} as MapOptions} ref={second} />
    </>,
  );

  await first.current?.Camera.focusOn({});
  await second.current?.Camera.focusOn({});
  expect(KitMap.moved).toHaveLength(2);
  expect(KitMap.moved[0]).toBe(first.current);
  expect(KitMap.moved[1]).toBe(second.current);
});
