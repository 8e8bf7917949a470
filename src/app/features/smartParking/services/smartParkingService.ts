/*
 * Wraps the raw calls so that callers get the app's own records instead of the back end's.
 * `withRecord` and `withRecords` keep a call's arguments and run its answer through a mapper, for
 * one record or a list. The raw calls are spread first and the wrapped ones override them by name;
 * a call not named again, such as `retryPayment`, passes through unchanged.
 */
import type { APIResponse } from '@/services/apiResponse';
import { mapData } from '@/services/mapData';
import { mapRecords } from '@/services/outsideData';

import { mapBillingProfile, mapLicensePlate, mapParkingSession } from './parkingMappers';
import { smartParkingAPI as api } from './smartParkingAPI';

/** The same call with its answer in the app's own records. */
const withRecord =
  <Arguments extends unknown[], DTO extends object, Model>(
    call: (...args: Arguments) => Promise<APIResponse<DTO>>,
    map: (record: DTO) => Model,
  ) =>
  (...args: Arguments): Promise<APIResponse<Model>> =>
    mapData(call(...args), map);

/**
 * Takes the mapper of a single record and applies it through `mapRecords`, which also drops
 * entries that are no records, such as null.
 */
const withRecords =
  <Arguments extends unknown[], DTO extends object, Model>(
    call: (...args: Arguments) => Promise<APIResponse<DTO[]>>,
    map: (record: DTO) => Model,
  ) =>
  (...args: Arguments): Promise<APIResponse<Model[]>> =>
    mapData(call(...args), (records) => mapRecords(records, map));

/**
 * For lists whose records need no renaming. They still go through `withRecords`, and so lose their
 * null entries like the others.
 */
const asSent = <Entry>(record: Entry): Entry => record;

/** All that can be asked of the car park. No call throws; what a failure means is decided by the caller. */
export const smartParkingService = {
  ...api,
  createVisitorLicensePlates: withRecord(api.createVisitorLicensePlates, mapLicensePlate),
  getVisitorLicensePlates: withRecords(api.getVisitorLicensePlates, mapLicensePlate),
  editVisitorLicensePlates: withRecord(api.editVisitorLicensePlates, mapLicensePlate),
  deleteVisitorLicensePlate: withRecord(api.deleteVisitorLicensePlate, mapLicensePlate),
  createVisitorBillingProfiles: withRecord(api.createVisitorBillingProfiles, mapBillingProfile),
  getVisitorBillingProfiles: withRecords(api.getVisitorBillingProfiles, mapBillingProfile),
  editVisitorBillingProfiles: withRecord(api.editVisitorBillingProfiles, mapBillingProfile),
  makeDefaultVisitorBillingProfile: withRecord(api.makeDefaultVisitorBillingProfile, mapBillingProfile),
  fetchPaymentMethods: withRecords(api.fetchPaymentMethods, asSent),
  fetchRovantaCards: withRecords(api.fetchRovantaCards, asSent),
  getParkingSessions: withRecords(api.getParkingSessions, mapParkingSession),
  changeParkingSessionBillingProfile: withRecord(api.changeParkingSessionBillingProfile, mapParkingSession),
};
