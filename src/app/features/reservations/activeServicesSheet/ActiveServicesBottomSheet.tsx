import { LateComponent } from '@/components/loading/LateComponent';
import { BottomSheetActions } from '@/store/bottomSheet/bottomSheetSlice';
import { useAppDispatch } from '@/store/hooks';

import { useHasActiveServices } from '../useHasActiveServices';

const load = async () => (await import('./ActiveServicesSheet')).ActiveServicesSheet;
const noProps = {};

/** The app-wide sheet of what the visitor has under way; loaded only where the app offers one. */
export const ActiveServicesBottomSheet = () => {
  const dispatch = useAppDispatch();
  const hasActiveServices = useHasActiveServices();
  return (
    hasActiveServices && (
      <LateComponent
        componentProps={noProps}
        load={load}
        onFailure={() => dispatch(BottomSheetActions.hideActiveServicesBottomSheet())}
      />
    )
  );
};
