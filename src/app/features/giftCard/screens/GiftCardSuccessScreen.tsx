import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { MainButton } from '@/components/buttons/MainButton';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Animations } from '@/constants/Animations';
import { Colors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';

/** The order is made; nothing of it can be gone back to. */
const GiftCardSuccessScreen = () => {
  const text = useText();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { paddingBottom: bottom + 10 }]}>
      <ScreenStatusBar backgroundColor={Colors.white1} />
      <ScrollView bounces={false} contentContainerStyle={[styles.content, { paddingTop: height * 0.2 }]}>
        <LoopingAnimation source={Animations.giftCard} style={styles.animation} />
        <AppText accessibilityRole="header" style={styles.title}>
          {text('gift_card_success_screen_title')}
        </AppText>
        <AppText style={styles.subtitle}>{text('gift_card_success_screen_subtitle')}</AppText>
      </ScrollView>
      <MainButton label={text('gift_card_success_screen_button_label')} onPress={() => navigateMain(true)} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SIDE_MARGIN, backgroundColor: Colors.white1 },
  content: { alignItems: 'center', paddingBottom: gaps.normal },
  animation: { width: 220, height: 220 },
  title: { ...textStyles.title, marginTop: gaps.normal, textAlign: 'center' },
  subtitle: { ...textStyles.lead, marginTop: gaps.near, textAlign: 'center' },
});

export default GiftCardSuccessScreen;
