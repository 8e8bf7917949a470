import { MainButton } from '@/components/buttons/MainButton';
import { Images } from '@/constants/Images';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { CardResult } from '../components/CardResult';
import { openRovantaApp } from '../store/openRovantaApp';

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
      <MainButton
        iconAtEnd={Images.icArrowForward}
        label={text('rovanta_card_promotion_result_screen_button_label')}
        onPress={() => void dispatch(openRovantaApp())}
      />
      <MainButton
        label={text('rovanta_card_promotion_result_screen_close_button_label')}
        look="plain"
        onPress={() => navigateMain()}
      />
    </CardResult>
  );
};

export default RovantaPromotionResultScreen;
