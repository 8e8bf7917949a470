/*
 * Shows MB WAY as the means of payment and, behind a check box, the fields for an invoice. The
 * card holds no state: the tick and the texts come in as props, and each edit goes out through its
 * own callback. Most fields are made by one small helper that derives the hint's text key from the
 * field's name, while the tax number has an input of its own.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormInput } from '@/components/form/borderedField';
import { FormCheckBox } from '@/components/form/FormCheckBox';
import { TaxNumberInput } from '@/components/form/TaxNumberInput';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { IS_IOS } from '@/constants/platform';
import { useText } from '@/services/useText';

import { QUVABookingFormCard } from './QUVABookingFormCard';

interface QUVABookingFormPaymentMethodCardProps {
  /**
   * Both ticks the box and mounts the fields. Hiding them only unmounts the inputs; the texts stay
   * with the owner, and reappear if it has kept them.
   */
  showInvoiceFields: boolean;
  /**
   * Carries no new value, so the owner has to flip showInvoiceFields itself.
   */
  onInvoiceFieldsCheckBoxPress: () => void;
  /**
   * Marked as required together with the tax number; the other invoice fields are not. The card
   * only passes the mark on to the inputs, so holding back an incomplete form is up to the owner.
   */
  name: string;
  vat: string;
  address: string;
  /**
   * A text rather than a number, so that leading zeros and a hyphen survive, as in 1000-205. On
   * iOS the keyboard with punctuation is chosen because the plain number pad there has no hyphen.
   */
  postalCode: string;
  city: string;
  country: string;
  onNameChange: (text: string) => void;
  onVatChange: (text: string) => void;
  onAddressChange: (text: string) => void;
  onPostalCodeChange: (text: string) => void;
  onCityChange: (text: string) => void;
  onCountryChange: (text: string) => void;
}

/** Pays by MB WAY, with an invoice for who wants one. */
export const QUVABookingFormPaymentMethodCard = (props: QUVABookingFormPaymentMethodCardProps) => {
  const text = useText();
  // Builds the text key from the part: "postal_code" gives
  // quva_booking_form_screen_payment_method_postal_code_input_hint, so a new part needs a
  // translation under that pattern. inputProps come last and may replace the defaults. It is
  // called as a plain function; used as a component it would be a new type on every render, and
  // the input would remount and lose the focus while typing.
  const field = (part: string, inputProps: ComponentProps<typeof FormInput>) => (
    <FormInput
      hint={text(`quva_booking_form_screen_payment_method_${part}_input_hint`)}
      returnKeyType="next"
      {...inputProps}
    />
  );

  return (
    <QUVABookingFormCard style={styles.card}>
      <AppText style={styles.heading}>{text('quva_booking_form_screen_payment_method_section_label')}</AppText>
      <AppImage source={Images.imgMBWay} style={styles.logo} />
      <FormCheckBox
        checkbox={{
          id: 'invoice_fields',
          string: text('quva_booking_form_screen_payment_method_invoice_data_check_box_label'),
        }}
        id="invoice_fields"
        onPress={props.onInvoiceFieldsCheckBoxPress}
        value={props.showInvoiceFields}
      />
      {props.showInvoiceFields && (
        <>
          {field('name', { value: props.name, onChangeText: props.onNameChange, isRequired: true, maxLength: 35 })}
          <TaxNumberInput
            hint={text('quva_booking_form_screen_payment_method_vat_input_hint')}
            isRequired
            maxLength={16}
            onChangeText={props.onVatChange}
            returnKeyType="next"
            value={props.vat}
          />
          {field('address', { value: props.address, onChangeText: props.onAddressChange, maxLength: 35 })}
          <View style={styles.row}>
            {field('postal_code', {
              value: props.postalCode,
              onChangeText: props.onPostalCodeChange,
              keyboardType: IS_IOS ? 'numbers-and-punctuation' : 'number-pad',
              autoCorrect: false,
              maxLength: 10,
              style: styles.half,
            })}
            {field('city', {
              value: props.city,
              onChangeText: props.onCityChange,
              autoCorrect: false,
              style: styles.half,
            })}
          </View>
          {field('country', { value: props.country, onChangeText: props.onCountryChange, maxLength: 35 })}
          <AppText style={styles.note}>{text('quva_booking_form_screen_payment_method_required_field_label')}</AppText>
        </>
      )}
    </QUVABookingFormCard>
  );
};

/**
 * The two halves share the row equally, whatever its width, after the gap of 10 is taken off.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  heading: { ...fonts.lato.medium, fontSize: 18, color: Colors.gray100, textAlign: 'center' },
  logo: { width: 56, height: 67, alignSelf: 'center', marginVertical: 4 },
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
  note: { ...fonts.lato.regular, fontSize: 10, color: Colors.gray80 },
});
