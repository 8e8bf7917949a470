/*
 * Ends the booking with a result screen whose button and Android back press both run leave, which
 * goes to the main screen and not back through the finished steps.
 */
import { MainButton } from '@/components/buttons/MainButton';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { ResultScreen } from '@/components/screen/ResultScreen';
import { Images } from '@/constants/Images';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';

const leave = () => {
  navigateMain();
  // Tells Android's back handling that the press is dealt with, so the usual step back does not
  // follow.
  return true;
};

/** The lock is open: have a nice walk. */
const BookBabyStrollerSuccessScreen = () => {
  const text = useText();

  return (
    <ResultScreen
      description={text('book_baby_stroller_success_screen_description_label')}
      icon={Images.icCheckCircle}
      pictureSize={70}
      title={text('book_baby_stroller_success_screen_title_label')}
    >
      <AndroidBackHandlerWithNavigationListener onBackPress={leave} />
      <MainButton label={text('quva_tutorial_dialog_dismiss_button')} look="outlined" onPress={leave} />
    </ResultScreen>
  );
};

export default BookBabyStrollerSuccessScreen;
