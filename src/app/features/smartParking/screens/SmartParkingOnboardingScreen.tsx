/*
 * Shows the introduction pages one after another inside a shared frame. Finishing and skipping run
 * the same action, so a visitor who skips moves on just like one who has read everything.
 */
import { useAppDispatch } from '@/store/hooks';

import { SmartParkingBaseOnboarding } from '../components/SmartParkingBaseOnboarding';
import { SmartParkingOnboardingPage } from '../components/SmartParkingOnboardingPage';
import { useQUVASmartParkingOnboardingPages } from '../components/useQUVASmartParkingOnboardingPages';
import { finishSmartParkingOnboarding } from '../store/handleSmartParkingNavigation';

/** Introduces parking without a ticket, once on each device. */
const SmartParkingOnboardingScreen = () => {
  const dispatch = useAppDispatch();
  const pages = useQUVASmartParkingOnboardingPages();
  const finish = () => void dispatch(finishSmartParkingOnboarding());

  // The title is the React key of a page, so two pages must not share one.
  return (
    <SmartParkingBaseOnboarding withNavHeaderBar onFinishButtonPress={finish} onSkipButtonPress={finish}>
      {pages.map((page) => (
        <SmartParkingOnboardingPage key={page.title} {...page} />
      ))}
    </SmartParkingBaseOnboarding>
  );
};

export default SmartParkingOnboardingScreen;
