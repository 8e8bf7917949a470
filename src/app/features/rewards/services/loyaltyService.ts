/*
 * Gathers the calls for missions, rewards and coupons, and gives accumulators in the store's shape
 * but the account tasks' answers as they were sent.
 */
import { accountTask } from '@/features/userAuth/services/accountTask';
import { vantorHubPlazanetAPI } from '@/features/userAuth/services/vantorHubPlazanetAPI';
import { mapData } from '@/services/mapData';
import { mapRecords } from '@/services/outsideData';

import { loyalAPI } from './loyalAPI';
import { mapFetchAccumulatorTypeResponse, mapFetchUserAccumulatorResponse } from './loyaltyMappers';

/**
 * Fills the mapper's place in accountTask where nothing is to be changed; an undefined body stays
 * undefined.
 */
const asSent = <Body>(body?: Body) => body;

/** Missions, rewards and their coupons. The first three are plain calls, the others tasks to dispatch. */
export const loyaltyService = {
  // The answer for an email is a list, so the mapper goes through mapRecords; an identifier gives
  // a single record, which is mapped directly.
  fetchUserAccumulator: (email: string) =>
    mapData(loyalAPI.fetchUserAccumulator(email), (accumulators) =>
      mapRecords(accumulators, mapFetchUserAccumulatorResponse),
    ),
  fetchAccumulatorType: (identifier: string) =>
    mapData(loyalAPI.fetchAccumulatorType(identifier), mapFetchAccumulatorTypeResponse),
  fetchUserRewardsList: vantorHubPlazanetAPI.fetchUserRewardsList,

  getRewardById: accountTask(vantorHubPlazanetAPI.getRewardById, asSent),
  generateCoupon: accountTask(vantorHubPlazanetAPI.generateCoupon, asSent),
  markCouponAsUsed: accountTask(vantorHubPlazanetAPI.useCoupon, asSent),
  fetchAllRewardsList: accountTask(vantorHubPlazanetAPI.fetchAllRewardsList, asSent),
};
