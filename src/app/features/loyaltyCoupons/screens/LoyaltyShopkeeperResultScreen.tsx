/*
 * Shows the outcome of a staff job as a picture, a title and one button that leads to the staff
 * area. It decides nothing itself: both picture and title come from the route parameters, so the
 * caller settles them before navigating here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateLoyaltyShopkeeperArea } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';

import { LoyaltyActionButton } from '../components/LoyaltyActionButton';

/**
 * The keys match the values that the image parameter may have, so the lookup finds an entry for
 * each of them. A new outcome needs a key here as well as in the parameter's type.
 */
const pictures = {
  redeem_success: Images.imgRedeemCouponSuccess,
  swap_success: Images.imgSwapCouponSuccess,
  error: Images.imgCouponError,
};

/** How redeeming or swapping a coupon ended. */
const LoyaltyShopkeeperResultScreen = () => {
  // The title is optional; without one its text element stays in the layout, empty.
  const { image, title } = useScreenParams<'LoyaltyShopkeeperResult'>();
  const text = useText();
  const { top, bottom } = useSafeAreaInsets();

  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={[styles.content, { paddingTop: top + gaps.wide, paddingBottom: bottom + gaps.wide }]}
      style={styles.screen}
    >
      <ScreenStatusBar />
      <AppImage source={pictures[image]} style={styles.picture} />
      <AppText accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      <LoyaltyActionButton
        label={text('loyalty_shopkeeper_result_screen_button')}
        onPress={navigateLoyaltyShopkeeperArea}
        style={styles.button}
      />
    </ScrollView>
  );
};

export default LoyaltyShopkeeperResultScreen;

/**
 * With flexGrow the content fills at least the whole screen, which gives space-evenly room to
 * spread the parts, and it can still grow beyond that and scroll. The content centres its
 * children, so the button needs alignSelf to get the full width.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', paddingHorizontal: SIDE_MARGIN },
  picture: { width: 240, height: 240 },
  title: { ...textStyles.heading, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
