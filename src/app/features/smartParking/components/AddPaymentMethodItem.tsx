/*
 * Draws a button for adding a credit card and, if the parent allows it, a second one for MB WAY.
 * Both only pass their press on; the component holds no state and does not look up which methods
 * exist, so the parent must keep the flag up to date.
 */
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

interface AddPaymentMethodItemProps {
  /** Whether a mobile number can be added: a visitor has one at most. */
  mbwayPaymentMethod: boolean;
  /**
   * Can fire only while the flag is true, as its button is not drawn otherwise.
   */
  onAddMBWayPress: () => void;
  /**
   * Offered whatever the flag says, so a limit on cards would be the parent's to set.
   */
  onAddCreditCardPress: () => void;
}

/** The ways to add another payment method. */
export const AddPaymentMethodItem = ({
  mbwayPaymentMethod,
  onAddMBWayPress,
  onAddCreditCardPress,
}: AddPaymentMethodItemProps) => {
  const text = useText();
  return (
    <View style={styles.buttons}>
      <MainButton
        icon={Images.icAddCard}
        label={text('smart_parking_payment_method_screen_add_credit_card')}
        onPress={onAddCreditCardPress}
      />
      {mbwayPaymentMethod && (
        <PressArea onPress={onAddMBWayPress} style={styles.outlined}>
          <AppImage source={Images.imgMBWay} style={styles.logo} />
          <AppText style={textStyles.row}>{text('smart_parking_payment_method_screen_add_mbway')}</AppText>
        </PressArea>
      )}
    </View>
  );
};

/**
 * The outlined button is built by hand to carry the logo in its own colours and shape, and takes
 * its height from the shared constant, so a change there reaches it too.
 */
const styles = StyleSheet.create({
  buttons: { gap: gaps.near },
  outlined: {
    height: defaultActionButtonHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderColor: Colors.gray100,
    borderRadius: 30,
  },
  logo: { width: 24, height: 28 },
});
