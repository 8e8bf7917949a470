/*
 * Tells the visitor that a promotion was sent and offers two ways on: into the card's own app or
 * back to the main screen. Opening the app goes through the store task `openRovantaApp`, which
 * picks between the app and a store page, and leaves this screen where it is. The close button and
 * Android's back key share `leave`, so both end in the same place.
 */
import { MainButton } from '@/components/buttons/MainButton';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { Images } from '@/constants/Images';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { CardResult } from '../components/CardResult';
import { openRovantaApp } from '../store/openRovantaApp';

/**
 * Returning true marks the back press as handled; otherwise the default step back would follow and
 * uncover the screen below.
 */
const leave = () => {
  navigateMain();
  return true;
};

/** A promotion has gone to the retail card, whose own app shows it. */
const RovantaPromotionResultScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();

  return (
    <CardResult
      animation="check"
      description={text('rovanta_card_promotion_result_screen_description_label')}
      title={text('rovanta_card_promotion_result_screen_title_label')}
    >
      {/* Below lies the promotion, ready to be sent once more. */}
      <AndroidBackHandlerWithNavigationListener onBackPress={leave} />
      <MainButton
        iconAtEnd={Images.icArrowForward}
        label={text('rovanta_card_promotion_result_screen_button_label')}
        onPress={() => void dispatch(openRovantaApp())}
      />
      <MainButton
        label={text('rovanta_card_promotion_result_screen_close_button_label')}
        look="plain"
        onPress={leave}
      />
    </CardResult>
  );
};

export default RovantaPromotionResultScreen;
