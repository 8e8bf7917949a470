/*
 * Gives each panel a store task that dispatches the matching action of the base modal slice, so
 * that callers dispatch these functions and leave the slice alone. Openers with arguments hand
 * them on as they are, with no defaults, which leaves every required field and callback to the
 * caller. None of them looks at the state first or returns a value.
 */
import type { AuthFlow } from '@/constants/authFlowTypes';
import type { StoreTask } from '@/store/appStore';
import { BaseModalActions } from '@/store/baseModal/baseModalSlice';

import type {
  BabyStrollerModalProps,
  ConsultantModalProps,
  CountryCodeBaseModalProps,
  StoreCarLocationModalProps,
} from './baseModalProps';

/**
 * Openers of the panels that rise from the bottom of the screen. One is open at a time; it closes only by
 * `hideBaseModal`. Feedback, sign-in lock and invoice registration are opened by their slice actions.
 */

export const hideBaseModal = (): StoreTask<void> => (dispatch) => {
  dispatch(BaseModalActions.hideBaseModal());
};

export const showLoginBaseModal =
  (service: AuthFlow): StoreTask<void> =>
  (dispatch) => {
    dispatch(BaseModalActions.showLoginBaseModal({ service }));
  };

/**
 * The callback goes into the slice unwrapped. Unlike `showSelectOptionDialog`, which hides its
 * dialog after a choice, picking a country closes nothing here, so an `onOptionPress` that should
 * end the panel has to dispatch `hideBaseModal` itself.
 */
export const showCountryCodeBaseModal =
  (props: CountryCodeBaseModalProps): StoreTask<void> =>
  (dispatch) => {
    dispatch(BaseModalActions.showCountryCodeBaseModal(props));
  };

export const showScanBaseModal = (): StoreTask<void> => (dispatch) => {
  dispatch(BaseModalActions.showScanBaseModal());
};

export const showDealAndRewardsBaseModal = (): StoreTask<void> => (dispatch) => {
  dispatch(BaseModalActions.showDealAndRewardsBaseModal());
};

export const showBabyStrollerModal =
  (props: BabyStrollerModalProps): StoreTask<void> =>
  (dispatch) => {
    dispatch(BaseModalActions.showBabyStrollerModal(props));
  };

export const showStoreCarLocationBaseModal =
  (props: StoreCarLocationModalProps): StoreTask<void> =>
  (dispatch) => {
    dispatch(BaseModalActions.showStoreCarLocationModal(props));
  };

export const showConsultantBaseModal =
  (props: ConsultantModalProps): StoreTask<void> =>
  (dispatch) => {
    dispatch(BaseModalActions.showConsultantModal(props));
  };

export const showGiftCardBoxBaseModal = (): StoreTask<void> => (dispatch) => {
  dispatch(BaseModalActions.showGiftCardBoxBaseModal());
};

export const showAskExtraInfoModal = (): StoreTask<void> => (dispatch) => {
  dispatch(BaseModalActions.showAskExtraInfoModal());
};
