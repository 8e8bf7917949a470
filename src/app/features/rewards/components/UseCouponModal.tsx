/*
 * Builds the panel content that asks for a last confirmation before a coupon is used. It shows a
 * warning with two paragraphs, a button to go ahead and, for a promotion that can still be saved,
 * a second button for the wallet. Nothing is activated or saved here: both presses go straight to
 * the callbacks of the caller.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { PanelButton } from '@/components/baseModals/PanelButton';
import { PanelContent } from '@/components/baseModals/PanelContent';
import { PanelMessage, PanelText } from '@/components/baseModals/PanelMessage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';

/**
 * The component is memoized, so callbacks that keep their identity spare it a new rendering when
 * its parent renders.
 */
interface UseCouponModalProps {
  /** The promotion is not in the wallet yet and can be put there instead. */
  addWallet: boolean;
  /**
   * Reached only while addWallet is true, because the button is left out otherwise.
   */
  onWalletSavePress: () => void;
  onUseBenefitPress: () => void;
  /**
   * Goes into the text as it is, in place of the `minutes` placeholder: "20" is shown as 20, with
   * no rounding or unit added.
   */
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

  return (
    <PanelContent>
      <PanelMessage
        picture={Images.icErrorOutline}
        tintColor={Colors.pink50}
        title={text('deals_and_rewards_promotion_details_screen_instruction_warning')}
      >
        <PanelText isStrong>{text('deals_and_rewards_promotion_details_screen_instruction_1_description')}</PanelText>
        <PanelText>
          {fillPlaceholders(text('deals_and_rewards_promotion_details_screen_instruction_2_description'), {
            minutes: minutesToExpire,
          })}
        </PanelText>
      </PanelMessage>
      <PanelButton label={text('deals_and_rewards_activate_promotion_form_slide_text')} onPress={onUseBenefitPress} />
      {addWallet && (
        <PanelButton
          label={text('deals_and_rewards_promotion_details_screen_save_wallet_button_label')}
          look="outlined"
          onPress={onWalletSavePress}
          style={styles.second}
        />
      )}
    </PanelContent>
  );
});

/**
 * Keeps the outlined button apart from the one above it.
 */
const styles = StyleSheet.create({ second: { marginTop: gaps.near } });
