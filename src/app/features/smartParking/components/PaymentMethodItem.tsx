/*
 * Draws a payment method as a row: a picture, a masked label and one control at the end. The
 * control is a bin while `edit` is true, else a link to reactivate when `reactivate` is true, else
 * a round mark that shows the default method. The row changes nothing itself; it reports the
 * method's uuid, and the caller's next `item` brings the new look.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { getIconName } from '@/constants/iconNames';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { PaymentMethodType } from '@/store/quva/paymentTypes';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';

import { maskCard, maskMobile } from '../services/paymentMethods';

interface PaymentMethodItemProps {
  item: VisitorPaymentMethod;
  /**
   * Serves both the round mark and the reactivate link. The state goes along unchanged, so the
   * caller can tell the two cases apart.
   */
  onCheckBoxPress: (uuid: string, state: VisitorPaymentMethod['state']) => void;
  onTrashIconPress: (uuid: string) => void;
  /** True while methods can be taken out. */
  edit: boolean;
  /** True for a method that the bank has suspended. */
  reactivate: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One way to pay, with what can be done about it. */
export const PaymentMethodItem = ({
  item,
  onCheckBoxPress,
  onTrashIconPress,
  edit,
  reactivate,
  style,
}: PaymentMethodItemProps) => {
  const text = useText();
  // Whatever isn't MB WAY is treated as a card, in the picture as well as in the label.
  const isMobile = item.payment_method_type === PaymentMethodType.MBWAY;
  // The two kinds keep their text in different places: a mobile number in `params`, a card's name
  // in `display_hints`. Both may be missing, so the masking functions must accept undefined.
  const label = isMobile ? maskMobile(item.params?.phone_number) : maskCard(item.display_hints?.display_name);

  // `edit` is tested first, so a suspended method can be taken out too, though its label stays
  // grey. The bin's spoken name includes the label, as several bins in a list would otherwise
  // sound alike. `default` may be undefined, and `=== true` turns that into a plain false for
  // `aria-checked`.
  return (
    <View style={[styles.row, style]}>
      <View style={styles.pictureBox}>
        {isMobile ? (
          <AppImage source={Images.imgMBWayAuthorized} style={styles.logo} />
        ) : (
          <AppImage source={Images.icCreditCard} style={styles.icon} tintColor={Colors.gray100} />
        )}
      </View>
      <AppText numberOfLines={1} style={[styles.label, reactivate && { color: Colors.gray50 }]}>
        {label}
      </AppText>
      {edit ? (
        <PressArea
          accessibilityLabel={`${getIconName(Images.icTrash) ?? ''} ${label}`}
          onPress={() => onTrashIconPress(item.uuid)}
        >
          <AppImage source={Images.icTrash} style={styles.icon} tintColor={Colors.pink60} />
        </PressArea>
      ) : reactivate ? (
        <PressArea onPress={() => onCheckBoxPress(item.uuid, item.state)}>
          <AppText style={textStyles.link}>{text('smart_parking_reactivate_button')}</AppText>
        </PressArea>
      ) : (
        <PressArea
          accessibilityLabel={label}
          accessibilityRole="radio"
          aria-checked={item.default === true}
          onPress={() => onCheckBoxPress(item.uuid, item.state)}
          style={[styles.check, item.default && styles.checked]}
        >
          {item.default && <AppImage source={Images.icCheck} style={styles.checkIcon} tintColor={Colors.gray0} />}
        </PressArea>
      )}
    </View>
  );
};

/**
 * The picture box is as wide as the logo, and the icon of 24 is centred in it, so the labels of
 * both kinds start at the same place.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
  },
  pictureBox: { width: 60, alignItems: 'center' },
  logo: { width: 60, height: 30 },
  icon: { width: 24, height: 24 },
  label: { ...textStyles.row, flex: 1 },
  check: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.gray30,
    borderRadius: 12,
  },
  checked: { borderColor: Colors.gray100, backgroundColor: Colors.gray100 },
  checkIcon: { width: 14, height: 14 },
});
