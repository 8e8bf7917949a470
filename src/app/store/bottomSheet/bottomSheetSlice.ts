/*
 * Holds one flag for whether the active services sheet is shown. Two actions without payload set
 * it to true or false, and a selector reads it under the `bottomSheet` key of the root state.
 */
import { BottomSheetTypes } from '@/store/bottomSheet/bottomSheetTypes';
import { sliceReducer } from '@/store/sliceReducer';

interface BottomSheetState {
  showActiveServicesBottomSheet: boolean;
}

type Root = { bottomSheet: BottomSheetState };

export const BottomSheetActions = {
  showActiveServicesBottomSheet: () => ({ type: BottomSheetTypes.SHOW_ACTIVE_SERVICES_BOTTOM_SHEET }),
  hideActiveServicesBottomSheet: () => ({ type: BottomSheetTypes.HIDE_ACTIVE_SERVICES_BOTTOM_SHEET }),
};

export const BottomSheetSelectors = {
  state: (state: Root) => state.bottomSheet,
  isActiveServicesBottomSheetShown: (state: Root) => state.bottomSheet.showActiveServicesBottomSheet,
};

const initialState: BottomSheetState = { showActiveServicesBottomSheet: false };

export default sliceReducer<BottomSheetState, typeof BottomSheetActions>(initialState, {
  // Replaces the whole state, which works because the flag is its only field; a second field would
  // have to be carried over here and below.
  [BottomSheetTypes.SHOW_ACTIVE_SERVICES_BOTTOM_SHEET]: () => ({ showActiveServicesBottomSheet: true }),
  [BottomSheetTypes.HIDE_ACTIVE_SERVICES_BOTTOM_SHEET]: () => ({ showActiveServicesBottomSheet: false }),
});
