import { Loading } from '@/components/loading/Loading';
import { useWaitingSign } from '@/components/loading/useWaitingSign';
import { Overlay } from '@/components/overlay/Overlay';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import type { RootState } from '@/store/appStore';
import { useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

const isAppLoading = (state: RootState) => LoadingSelectors.isLoading(state, LoadingTypes.APP);

/** Covers the whole app while a task runs that the visitor has to wait for. */
export const AppLoading = () => {
  const isLoading = useAppSelector(isAppLoading);
  // As long as it shows, it also covers.
  const isShown = useWaitingSign(isLoading);
  return (
    <Overlay level="loading" isOpen={isLoading || isShown}>
      <Loading show={isLoading} style={loadingPlaceholderStyle} handleAndroidBackPress />
    </Overlay>
  );
};
