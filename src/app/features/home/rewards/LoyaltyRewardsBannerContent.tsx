/*
 * Draws the advertising panel for the rewards programme: a picture in the corner, a title and
 * description at the top, and a button that leads to a web page. The theme's action colour and the
 * page's url both come from the store's configuration, the wording from the text service. The
 * panel sets no size of its own, so whoever places it passes one through the style, as
 * LoyaltyRewardsHeroBanner does with a square.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { navigateWebView } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

interface LoyaltyRewardsBannerContentProps {
  /** Size and insets of the panel. */
  style?: StyleProp<ViewStyle>;
}

/** Advertises the rewards programme, with the way to its page. */
export const LoyaltyRewardsBannerContent = ({ style }: LoyaltyRewardsBannerContentProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  // One colour serves twice: it fills the panel and writes the label on the white button, so the
  // two stay matched when the theme changes.
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  // Stays undefined while there is no loyalty configuration; a press then dispatches nothing,
  // since the handler checks the url first.
  const url = useAppSelector((state) => ConfigSelectors.loyaltyRewardsConfig(state)?.learn_more_url);

  // The caller's style comes last and so wins. The hero banner's paddingTop of 33 + 30 = 63
  // replaces the 30 at the top, while the other three sides keep their 30.
  return (
    <View style={[styles.panel, { backgroundColor: color }, style]}>
      <AppImage source={Images.imgLoyaltyRewards} style={styles.picture} />
      <View>
        <AppText accessibilityRole="header" numberOfLines={3} style={styles.title}>
          {text('loyalty_rewards_banner_title_label')}
        </AppText>
        <AppText numberOfLines={4} style={styles.description}>
          {text('loyalty_rewards_banner_description_label')}
        </AppText>
      </View>
      <PressArea onPress={() => url && dispatch(navigateWebView({ url }))} style={styles.button}>
        <AppText numberOfLines={1} style={[styles.label, { color }]}>
          {text('loyalty_rewards_banner_learn_more_button')}
        </AppText>
      </PressArea>
    </View>
  );
};

/**
 * The space-between spreads texts and button only if the caller gives a height. The picture is
 * positioned absolutely and comes first in the panel, so it takes no room and the texts are
 * painted over it.
 */
const styles = StyleSheet.create({
  panel: { overflow: 'hidden', alignItems: 'flex-start', justifyContent: 'space-between', padding: 30 },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 247, height: 176 },
  title: { ...fonts.oswald.regular, fontSize: 30, lineHeight: 35, color: Colors.white1 },
  description: { ...fonts.lato.regular, marginTop: 8, fontSize: 14, lineHeight: 20, color: Colors.white1 },
  button: { paddingHorizontal: 20, paddingVertical: 8, borderRadius: 2, backgroundColor: Colors.white1 },
  label: { ...fonts.lato.bold, fontSize: 14, lineHeight: 17 },
});
