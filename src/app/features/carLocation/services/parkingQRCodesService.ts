import type { ParkingQRCodesDTO } from '@/features/content/services/contentSiteRecords';
import { wordPressAPI } from '@/features/content/services/wordPressAPI';
import { dayjs } from '@/services/dates';
import { mapData } from '@/services/mapData';
import { readRecords, readText } from '@/services/outsideData';
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';

import { extractStoreCarLocationQRCodeLinkFromPath } from './parkingCodePath';

type ParkingQRCodeDTO = NonNullable<NonNullable<ParkingQRCodesDTO['qr_redirects']>['value']>[number];

export const mapFetchParkingQRCodesResponse = (code: ParkingQRCodeDTO): ParkingQRCode => ({
  QRCodeId: extractStoreCarLocationQRCodeLinkFromPath(readText(code.qr_code_link) ?? ''),
  mappedinLocationId: readText(code.map_id) || undefined,
  SMSText: readText(code.qr_sms_text),
  pillar: code.pillar,
  floor: code.floor,
  zone: code.zone,
  date: dayjs().format(),
});

/** The codes on the pillars of the car park; a site without any has an empty list. */
export const parkingQRCodesService = {
  fetchParkingQRCodes: () =>
    mapData(wordPressAPI.fetchParkingQRCodes(), ({ qr_redirects: codes }) => {
      if (!codes) throw new Error('The site did not answer with its codes');
      // A pillar without a code cannot be found by one.
      return readRecords(codes.value)
        .map(mapFetchParkingQRCodesResponse)
        .filter(({ QRCodeId }) => QRCodeId !== '');
    }),
};
