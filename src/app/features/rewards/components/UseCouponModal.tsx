import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';

interface UseCouponModalProps {
  /** The promotion is not in the wallet yet and can be put there instead. */
  addWallet: boolean;
  onWalletSavePress: () => void;
  onUseBenefitPress: () => void;
  minutesToExpire: string;
}

/** Warns that the minutes start to run. */
export const UseCouponModal = memo(function UseCouponModal({
  addWallet,
  onWalletSavePress,
  onUseBenefitPress,
  minutesToExpire,
}: UseCouponModalProps) {
  const text = useText();
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.content, { paddingBottom: bottom + gaps.normal }]}>
      <AppImage source={Images.icErrorOutline} style={styles.icon} tintColor={Colors.pink50} />
      <AppText accessibilityRole="header" style={styles.title}>
        {text('deals_and_rewards_promotion_details_screen_instruction_warning')}
      </AppText>
      <AppText style={[styles.text, styles.strong]}>
        {text('deals_and_rewards_promotion_details_screen_instruction_1_description')}
      </AppText>
      <AppText style={styles.text}>
        {fillPlaceholders(text('deals_and_rewards_promotion_details_screen_instruction_2_description'), {
          minutes: minutesToExpire,
        })}
      </AppText>
      <View style={styles.buttons}>
        <MainButton label={text('deals_and_rewards_activate_promotion_form_slide_text')} onPress={onUseBenefitPress} />
        {addWallet && (
          <MainButton
            label={text('deals_and_rewards_promotion_details_screen_save_wallet_button_label')}
            look="outlined"
            onPress={onWalletSavePress}
          />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingTop: gaps.wide,
    paddingHorizontal: SIDE_MARGIN,
    backgroundColor: ScreenColors.main,
  },
  icon: { width: 64, height: 64 },
  title: { ...textStyles.heading, marginTop: gaps.normal, textAlign: 'center' },
  text: { ...textStyles.lead, marginTop: gaps.tight, textAlign: 'center' },
  strong: { ...textStyles.subject },
  buttons: { alignSelf: 'stretch', gap: gaps.near, marginTop: gaps.wide },
});
