import { combineReducers } from '@reduxjs/toolkit';

import automatedLocks from '@/store/automatedLocks/automatedLocksSlice';
import baseModal from '@/store/baseModal/baseModalSlice';
import bottomSheet from '@/store/bottomSheet/bottomSheetSlice';
import config from '@/store/config/configSlice';
import data from '@/store/data/dataSlice';
import dealsAndRewards from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import dialog from '@/store/dialog/dialogSlice';
import loading from '@/store/loading/loadingSlice';
import loyalty from '@/store/loyalty/loyaltySlice';
import map from '@/store/map/mapSlice';
import nav from '@/store/nav/navSlice';
import netInfo from '@/store/netInfo/netInfoSlice';
import quva from '@/store/quva/quvaSlice';
import shopping from '@/store/shopping/shoppingSlice';
import smartParking from '@/store/smartParking/smartParkingSlice';
import snackbar from '@/store/snackbar/snackbarSlice';
import storeCarLocation from '@/store/storeCarLocation/storeCarLocationSlice';
import user from '@/store/user/userSlice';
import vantorHub from '@/store/vantorHub/vantorHubSlice';

export const rootReducer = combineReducers({
  quva,
  automatedLocks,
  bottomSheet,
  config,
  data,
  dialog,
  baseModal,
  loading,
  loyalty,
  map,
  nav,
  netInfo,
  shopping,
  vantorHub,
  storeCarLocation,
  user,
  dealsAndRewards,
  smartParking,
  snackbar,
});
