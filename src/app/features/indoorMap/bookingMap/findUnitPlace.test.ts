/*
 * Dispatches the lookup of a unit's place on the app store, with scripted answers from the
 * network. The order of the calls matters, since the codes that one lookup stores are read by the
 * later ones.
 */
import { appStore } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { configureContentSite } from '~/src/testing/contentSite';
import { wire } from '~/src/testing/wire';

import { findUnitPlace } from './useQUVABookingMapBottomSheet';

const find = (type: QUVAConfigType, mapId?: string) => appStore.dispatch(findUnitPlace(type, mapId));

it('finds the place of a parking spot by the code on its pillar, which is asked for once', async () => {
  configureContentSite();
  const codes = [{ qr_code_link: '/A11/', map_id: 'pillar-a1' }, { qr_code_link: '/A12/' }];
  // The answers are used in turn: the first brings no codes, so the next parking lookup asks
  // again.
  wire.on('GET', '/fetch_parking_qr_codes', { none: true }, { body: { qr_redirects: { value: codes } } });

  expect(await find(QUVAConfigType.MEETING_PODS, 'A11')).toBe('A11');
  // Without the codes, the id may be the place itself.
  expect(await find(QUVAConfigType.PARKING_SPOT, 'A11')).toBe('A11');
  expect(await find(QUVAConfigType.PARKING_SPOT, 'A11')).toBe('pillar-a1');
  // A known code without a map id gives no place, not the code itself.
  expect(await find(QUVAConfigType.PARKING_SPOT, 'A12')).toBeUndefined();
  expect(await find(QUVAConfigType.PARKING_SPOT, 'pillar-b1')).toBe('pillar-b1');
  // The four parking lookups make two requests, as the last two find the codes in the store.
  expect(wire.requests('/fetch_parking_qr_codes')).toHaveLength(2);
});
