/*
 * Explains the borrowing in three pages and then sends the visitor on: to the sign-in, to the form
 * of a known lock, or to the camera. Finishing and skipping do the same. The pages come from an
 * exported hook, which builds them from the list of pictures.
 */
import { BaseOnboarding } from '@/components/onboarding/BaseOnboarding';
import { BaseOnboardingPage } from '@/components/onboarding/BaseOnboardingPage';
import { Images } from '@/constants/Images';
import { navigateBookBabyStrollerCamera, navigateBookBabyStrollerForm } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppSelector } from '@/store/hooks';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';
import { UserSelectors } from '@/store/user/userSlice';

import { signInForBabyStroller } from '../store/bookBabyStrollerActions';

const pictures = [
  Images.imgBabyStrollerOnboardingPage1,
  Images.imgBabyStrollerOnboardingPage2,
  Images.imgBabyStrollerOnboardingPage3,
];

export const useBabyStrollerOnboardingPages = () => {
  const text = useText();
  return pictures.map((image, index) => {
    // Index 0 becomes page 1, since the text keys count from 1; a fourth picture would need a
    // title and a description under page 4.
    const page = index + 1;
    return (
      <BaseOnboardingPage
        description={text(`quva_baby_stroller_onboarding_screen_page_${page}_description_label`)}
        image={image}
        key={`baby_stroller_onboarding_page_${page}`}
        title={text(`quva_baby_stroller_onboarding_screen_page_${page}_title_label`)}
      />
    );
  });
};

/** How a pushchair is borrowed. Who comes from a station's code goes on to that station's lock. */
const BookBabyStrollerOnboardingScreen = () => {
  const { lockId } = useScreenParams<'BookBabyStrollerOnboarding'>();
  const isUserLogged = useAppSelector(UserSelectors.isUserLogged);
  const pages = useBabyStrollerOnboardingPages();

  const goOn = () => {
    // Noted on the way to any of the three screens, so that startBookBabyStrollerFlowFromInside
    // can pass over the onboarding next time; the write is not awaited and does not hold up the
    // navigation.
    void attempt(LocalStorage.storeBabyStrollerOnboardingShownState(true));
    // The sign-in is tested first, so lockId counts only for a visitor who is already signed in.
    if (!isUserLogged) signInForBabyStroller();
    else if (lockId) navigateBookBabyStrollerForm({ lockId });
    else navigateBookBabyStrollerCamera();
  };

  return (
    <BaseOnboarding onFinishButtonPress={goOn} onSkipButtonPress={goOn} withNavHeaderBar>
      {pages}
    </BaseOnboarding>
  );
};

export default BookBabyStrollerOnboardingScreen;
