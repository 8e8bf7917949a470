import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormScreen } from '@/components/form/FormScreen';
import { AppImage } from '@/components/image/AppImage';
import { usePaymentUnderWay } from '@/components/payment/usePaymentUnderWay';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateGiftCardSuccess } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';

const texts = 'gift_card_payment_screen';

/** "912345678" as "912 345 678". */
const groupFigures = (phoneNumber: string) => phoneNumber.replace(/\s/g, '').replace(/\d{3}(?=\d)/g, '$& ');

/** How to pay for the order that was just made. */
const GiftCardPaymentScreen = () => {
  const { data, mbWayPaymentMethod, mbWayPhoneNumber, mbWayPrefixPhoneNumber, giftCardCost } =
    useScreenParams<'GiftCardPayment'>();
  const text = useText();
  usePaymentUnderWay();
  const kind = mbWayPaymentMethod ? 'mb_way' : 'multibanco';
  const rows = [
    [`${texts}_entity_label`, data?.entityMultiBanco],
    [`${texts}_reference_label`, data?.referenceMultiBanco],
    [`${texts}_amount_label`, `${giftCardCost}€`],
  ] as const;

  return (
    <FormScreen
      title=""
      footer={<MainButton label={text(`${texts}_button_label`)} onPress={navigateGiftCardSuccess} />}
    >
      <AppImage
        source={mbWayPaymentMethod ? Images.imgMBWay : Images.icMultibanco}
        style={mbWayPaymentMethod ? styles.mbWay : styles.multibanco}
      />
      <AppText accessibilityRole="header" style={styles.title}>
        {text(`${texts}_title`)}
      </AppText>
      <View style={styles.box}>
        <AppText style={styles.boxTitle}>{text(`${texts}_${kind}_box_title`)}</AppText>
        {mbWayPaymentMethod ? (
          <AppText style={styles.number}>{`${mbWayPrefixPhoneNumber} ${groupFigures(mbWayPhoneNumber)}`}</AppText>
        ) : (
          rows.map(([label, value]) => (
            <View key={label} style={styles.row}>
              <AppText style={textStyles.subject}>{text(label)}</AppText>
              <AppText selectable style={textStyles.row}>
                {value}
              </AppText>
            </View>
          ))
        )}
      </View>
      <AppText style={styles.message}>{text(`${texts}_${kind}_message`)}</AppText>
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  mbWay: { alignSelf: 'center', width: 100, height: 100 },
  multibanco: { alignSelf: 'center', width: 120, height: 120 },
  title: { ...textStyles.heading, marginTop: gaps.normal, textAlign: 'center' },
  box: {
    gap: gaps.near,
    marginTop: gaps.wide,
    padding: gaps.wide,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.gray20,
  },
  boxTitle: { ...textStyles.lead, textAlign: 'center' },
  number: { ...textStyles.notice, textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: gaps.normal },
  message: { ...textStyles.body, marginTop: gaps.wide, textAlign: 'center' },
});

export default GiftCardPaymentScreen;
