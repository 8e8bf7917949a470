/*
 * Closes the purchase with an animation, a short text and a single button that leads to the main
 * screen. It takes no parameters and reads nothing of the order.
 */
import { useWindowDimensions } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { ResultScreen } from '@/components/screen/ResultScreen';
import { Animations } from '@/constants/Animations';
import { Colors } from '@/constants/Colors';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';

/** The order is made; nothing of it can be gone back to. */
const GiftCardSuccessScreen = () => {
  const text = useText();
  // The space above follows the window, also when its size changes: a height of 800 gives 160.
  const { height } = useWindowDimensions();

  return (
    <ResultScreen
      animation={Animations.giftCard}
      backgroundColor={Colors.white1}
      description={text('gift_card_success_screen_subtitle')}
      pictureSize={220}
      title={text('gift_card_success_screen_title')}
      topSpace={height * 0.2}
    >
      <MainButton label={text('gift_card_success_screen_button_label')} onPress={() => navigateMain(true)} />
    </ResultScreen>
  );
};

export default GiftCardSuccessScreen;
