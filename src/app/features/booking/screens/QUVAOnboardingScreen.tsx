/*
 * Builds the introduction of a service from the pages its kind defines. Skipping and finishing
 * take the same path: the shown mark is stored first, then the booking flow starts with the data
 * this screen was given.
 */
import { BaseOnboarding } from '@/components/onboarding/BaseOnboarding';
import { BaseOnboardingPage } from '@/components/onboarding/BaseOnboardingPage';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';

import { getServiceKind } from '../services/serviceKinds';
import { startQUVAFlow } from '../store/startQUVAFlow';

/** Explains a service before its first booking. Once left by skipping or booking, it never shows again. */
const QUVAOnboardingScreen = () => {
  const { quvaConfigType, data } = useScreenParams<'QUVAOnboarding'>();
  const dispatch = useAppDispatch();
  const text = useText();
  // A kind that defines no introduction yields an empty list, so no page is rendered.
  const pages = getServiceKind(quvaConfigType).onboarding ?? [];

  const navigateBooking = async () => {
    // Without a kind there is no key to store the mark under and no flow to start, so both buttons
    // do nothing.
    if (!quvaConfigType) return;
    // The flow reads it at once.
    await attempt(LocalStorage.storeQUVAOnboardingShownState(quvaConfigType, true));
    dispatch(startQUVAFlow(quvaConfigType, true, data, true));
  };

  return (
    <BaseOnboarding
      bookingService
      onFinishButtonPress={() => void navigateBooking()}
      onSkipButtonPress={() => void navigateBooking()}
      withNavHeaderBar
    >
      {pages.map(({ image, titleKey, descriptionKey }) => (
        <BaseOnboardingPage description={text(descriptionKey)} image={image} key={titleKey} title={text(titleKey)} />
      ))}
    </BaseOnboarding>
  );
};

export default QUVAOnboardingScreen;
