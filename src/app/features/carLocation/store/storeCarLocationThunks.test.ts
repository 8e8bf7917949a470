/*
 * Runs the fetch of the parking codes against scripted replies and the real app store, and
 * compares what each call returns with what the store holds afterwards. The four replies are used
 * up in order, one for each call, so the later expectations rest on the earlier calls.
 */
import { appStore } from '@/store/appStore';
import { DataSelectors } from '@/store/data/dataSlice';
import { configureContentSite } from '~/src/testing/contentSite';
import { wire } from '~/src/testing/wire';

import { storeCarLocationThunks } from './storeCarLocationThunks';

const fetchCodes = () => appStore.dispatch(storeCarLocationThunks.fetchParkingQRCodes());
const stored = () => DataSelectors.parkingQRCodes(appStore.getState());

it('keeps the codes of the pillars; a failed call leaves the last ones', async () => {
  configureContentSite();
  const code = { qr_code_link: '/P2-14/', map_id: '', qr_sms_text: 'Pilar 14', pillar: 14, floor: '-2', zone: 'A' };
  // Of the four entries in the first reply two come through: the `null` and the one without a link
  // are dropped. The link '/P2-14/' loses its slashes, and the empty `map_id` becomes `undefined`.
  wire.on(
    'GET',
    '/fetch_parking_qr_codes',
    { body: { qr_redirects: { value: [{ ...code, map_id: 'p14' }, null, { ...code, qr_code_link: null }, code] } } },
    { none: true },
    { body: {} },
    { body: { qr_redirects: {} } },
  );

  const mapped = { QRCodeId: 'P2-14', SMSText: 'Pilar 14', pillar: 14, floor: '-2', zone: 'A' };
  const first = await fetchCodes();
  expect(first.data).toEqual([
    {
      ...mapped,
      mappedinLocationId: 'p14',
      date: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/),
    },
    { ...mapped, mappedinLocationId: undefined, date: expect.any(String) },
  ]);
  expect(stored()).toEqual(first.data);

  expect(await fetchCodes()).toEqual({ isSuccessful: false });
  expect(await fetchCodes()).toEqual({ isSuccessful: false });
  expect(stored()).toEqual(first.data);
  // No `qr_redirects` at all was a failure above; `qr_redirects` without a `value` is a success
  // with no codes, and so it empties the store.
  expect((await fetchCodes()).data).toEqual([]);
  expect(stored()).toEqual([]);
});
