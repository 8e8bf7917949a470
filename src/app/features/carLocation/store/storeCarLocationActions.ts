/*
 * Holds the tasks that lead a visitor to saving the car's place and, later, back to the car or to
 * forgetting it. From inside the app the way goes through the introduction or straight to the
 * camera; from a pillar's link it goes to the form without a camera. Both ways look the code up in
 * the fetched list and end in openPillar, which opens the form or shows an error. The saving
 * itself happens after that, from the form.
 */
import { registerPhoneContact } from '@/features/userAuth/store/registerPhoneContact';
import { runFeatureTask } from '@/navigation/featureTasks';
import {
  navigateStoreCarLocationCamera,
  navigateStoreCarLocationOnboarding,
  navigateStoreCarLocationSaveLocation,
  navigateWebView,
} from '@/navigation/navigate';
import { settle } from '@/navigation/settle';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { hideDialog, showGenericErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { DataSelectors } from '@/store/data/dataSlice';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { MapStateActionType } from '@/store/map/mapTypes';
import { LocalStorage } from '@/store/storage/LocalStorage';
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';
import { StoreCarLocationActions, StoreCarLocationSelectors } from '@/store/storeCarLocation/storeCarLocationSlice';

import { readParkingCodeLink } from '../services/parkingCodePath';
import { storeCarLocationThunks } from './storeCarLocationThunks';

const FEEDBACK_DELAY = 500;

/** The camera knows the codes of the pillars before it opens. */
export const openPillarCamera = (): StoreTask<Promise<void>> => async (dispatch) => {
  // The list has to be there first, since openScannedPillar looks codes up in the store and does
  // not fetch. If the fetch fails, the camera stays closed.
  const { isSuccessful } = await dispatch(storeCarLocationThunks.fetchParkingQRCodes());
  if (isSuccessful) navigateStoreCarLocationCamera();
  else dispatch(showGenericErrorDialog());
};

/** Starts the saving of the car's place from anywhere in the app. */
export const startStoreCarLocationFlowFromInside = (): StoreTask<void> => (dispatch) => {
  // Checked on each start: a visitor who has finished or skipped the introduction once goes
  // straight to the camera.
  const start = async () => {
    if (await LocalStorage.getStoreCarLocationOnboardingShownState()) await dispatch(openPillarCamera());
    else navigateStoreCarLocationOnboarding({ skipCamera: false });
  };
  dispatch(checkNetworkConnection(() => void start()));
};

/**
 * Takes the result of a find as it is: a miss is undefined and becomes the generic error dialog.
 */
const openPillar = (code?: ParkingQRCode): StoreTask<void> =>
  code
    ? () => navigateStoreCarLocationSaveLocation({ selectedParkingQRCode: code })
    : (dispatch) => dispatch(showGenericErrorDialog());

/** What the camera does with a code. It goes on reading, also while the visitor reads a dialog. */
export const openScannedPillar =
  (qrText: string): StoreTask<void> =>
  (dispatch, getState) => {
    // Without this, a code still in view would open another dialog or a form over the one being
    // read.
    if (DialogSelectors.isShowingDialog(getState())) return;
    // A link with the path "/B21/" gives "B21". A text that is no link gives undefined, which
    // matches no pillar and so ends in the error dialog.
    const codeId = readParkingCodeLink(qrText);
    dispatch(openPillar(DataSelectors.parkingQRCodes(getState()).find(({ QRCodeId }) => QRCodeId === codeId)));
  };

/** For who opened the link on a pillar with the phone's own camera. */
export const openLinkedPillar =
  (codeId?: string): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const { isSuccessful, data } = await dispatch(storeCarLocationThunks.fetchParkingQRCodes());
    // The id is compared as it stands, so it must already have the list's form, without outer
    // slashes and decoded. A failed fetch, an unknown id and a missing one all end in the same
    // error.
    dispatch(openPillar(isSuccessful ? data?.find(({ QRCodeId }) => QRCodeId === codeId) : undefined));
  };

/** The way to the car, on the indoor map. */
export const showCarLocation = (): StoreTask<Promise<unknown>> => (dispatch, getState) =>
  dispatch(
    runFeatureTask(
      'navigateMap',
      StoreCarLocationSelectors.carLocation(getState())?.mappedinLocationId,
      MapStateActionType.DIRECTIONS_TO,
    ),
  );

/**
 * Hands out the record held in the store, or undefined if no place is saved; callers must not
 * change it.
 */
export const showCarLocationDetails = (): StoreTask<ParkingQRCode | undefined> => (_, getState) =>
  StoreCarLocationSelectors.carLocation(getState());

/** Forgets the place after a question, and asks how it went. */
export const clearCarLocation = (): StoreTask<void> => (dispatch, getState) => {
  // Read when the question opens, not when it is answered. Without an address the place is still
  // forgotten, only no form follows.
  const url = ConfigSelectors.generalConfig(getState())?.store_car_location_feedback_form_url;
  const text = (key: string) => getText(getState(), key);

  const clear = async () => {
    dispatch(StoreCarLocationActions.clear());
    dispatch(hideDialog());
    if (!url) return;
    // The dialog is told to hide first and gets this pause, so that the web view does not open
    // while it is still closing.
    await settle(FEEDBACK_DELAY);
    dispatch(navigateWebView({ url }));
  };
  // Nothing is forgotten until the button is pressed: clear is only handed over here.
  dispatch(
    showMessageDialog(
      text('clear_store_car_location_dialog_title_label'),
      null,
      text('clear_store_car_location_dialog_button'),
      () => void clear(),
    ),
  );
};

/**
 * The same function under a second name, so a change to registerPhoneContact takes effect here
 * too.
 */
export const registStoreCarLocationConsent = registerPhoneContact;
