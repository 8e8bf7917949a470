/*
 * Shows three introduction pages and then leads on, either to the camera or straight to the form
 * of one pillar. Finishing and skipping share one handler, so the introduction counts as shown in
 * both cases. The route parameters decide the way on.
 */
import { BaseOnboarding } from '@/components/onboarding/BaseOnboarding';
import { BaseOnboardingPage } from '@/components/onboarding/BaseOnboardingPage';
import { Images } from '@/constants/Images';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';

import { openLinkedPillar, openPillarCamera } from '../store/storeCarLocationActions';

/**
 * A picture's place in this list also picks its texts, so reordering or adding one calls for
 * matching text keys.
 */
const pictures = [
  Images.imgStoreCarLocationOnboardingPage1,
  Images.imgStoreCarLocationOnboardingPage2,
  Images.imgStoreCarLocationOnboardingPage3,
];

/** How the car's place is saved. Who comes from the link on a pillar needs no camera any more. */
const StoreCarLocationOnboardingScreen = () => {
  const { skipCamera, QRCodeId } = useScreenParams<'StoreCarLocationOnboarding'>();
  const dispatch = useAppDispatch();
  const text = useText();

  const navigateCamera = () => {
    // Not waited for, so the visitor moves on at once. startStoreCarLocationFlowFromInside reads
    // this flag and goes past the introduction when it is set.
    void attempt(LocalStorage.storeStoreCarLocationOnboardingShownState(true));
    if (skipCamera) void dispatch(openLinkedPillar(QRCodeId));
    else dispatch(checkNetworkConnection(() => void dispatch(openPillarCamera())));
  };

  return (
    <BaseOnboarding onFinishButtonPress={navigateCamera} onSkipButtonPress={navigateCamera} withNavHeaderBar>
      {pictures.map((image, index) => {
        // The index counts from 0 and the text keys from 1: the first picture takes the texts of
        // page_1.
        const page = `store_car_location_onboarding_screen_page_${index + 1}`;
        return (
          <BaseOnboardingPage
            description={text(`${page}_description_label`)}
            image={image}
            key={page}
            title={text(`${page}_title_label`)}
          />
        );
      })}
    </BaseOnboarding>
  );
};

export default StoreCarLocationOnboardingScreen;
