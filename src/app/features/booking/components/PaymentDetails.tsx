/*
 * Lays out the form page of the payment sheet: a summary of the booking, then the payment fields,
 * the invoice fields and the total, and the button at the end. The values and their setters come
 * in as props from `PaymentModal`, and the whole set is spread on to the parts, which pick what
 * they need. What is shown depends on two things: the look of the service kind, and whether the
 * unit is free. Nothing is checked or sent here; `onPayPress` leaves that to the modal.
 */
import type { ComponentProps } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { TextLink } from '@/components/buttons/TextLink';
import { FormInput } from '@/components/form/borderedField';
import { TaxNumberInput } from '@/components/form/TaxNumberInput';
import { PhoneNumberInput } from '@/components/form/PhoneNumberInput';
import { FormErrorHint } from '@/components/form/FormErrorHint';
import { FormCheckBox } from '@/components/form/FormCheckBox';
import { AppImage } from '@/components/image/AppImage';
import { ProgressCircle } from '@/components/loading/ProgressCircle';
import { useWaitingSign } from '@/components/loading/useWaitingSign';
import { PaymentStatusStamp } from '@/components/payment/PaymentStatusStamp';
import { AppText } from '@/components/text/AppText';
import { speakPrices, SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { IS_IOS } from '@/constants/platform';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { dayjs, ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT } from '@/services/dates';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { PaymentState } from '@/store/quva/paymentTypes';

import { formatBookingTime } from '../services/bookingTimes';
import { getServiceKind, type ServiceKind } from '../services/serviceKinds';
import { DashedLine } from './DashedLine';
import type { PaymentModalProps } from './PaymentModal';
import { useCyclingHubPicture } from './useCyclingHubPicture';

interface PaymentDetailsProps extends PaymentModalProps {
  /**
   * Already resolved by the modal from the unit, the zone or a pattern.
   */
  bookingName: string;
  /**
   * Follows from the payment type of the unit's service, not from a price of 0.
   */
  isFree: boolean;
  /**
   * True only when a code is filled in and a discount is known for it.
   */
  couponApplied: boolean;
  /**
   * Turns false only when pay is pressed with a bad address, not while typing; it is judged again
   * at the next press.
   */
  isEmailValid: boolean;
  /** Why the booking could not be sent. */
  errorLine?: string;
  onPayPress: () => void;
  /**
   * Has the modal swap this page for the list of countries.
   */
  onPrefixPress: () => void;
}

/**
 * Taken from the service kinds, so a look added there has to get a title below before this
 * compiles.
 */
type Look = ServiceKind['payment']['look'];

const titleKeys: Record<Look, string> = {
  standard: 'quva_booking_form_screen_details_label',
  consultation: 'quva_booking_form_screen_payment_label',
  christmas: 'quva_christmas_booking_form_screen_payment_label',
  teddora: 'quva_christmas_booking_form_screen_payment_label',
};

/** The page of the payment sheet with what is booked and everything to fill in. */
export const PaymentDetails = (props: PaymentDetailsProps) => {
  const { quvaConfigType, selectedUnit, isFree, couponApplied, errorLine, isFormFilled, onPayPress } = props;
  // Wider than `isFree`, and used for the stamp alone. A price of 0 shows the stamp for free, yet
  // the payment fields and the total stay; an unknown price doesn't count as 0.
  const costsNothing = isFree || props.price === 0;
  // A free unit or a usable coupon makes the price irrelevant. Otherwise 'loading' and 'failed'
  // both hold the button back, while no `missingPrice` lets it through even if `price` is
  // undefined.
  const isPriceClear = isFree || couponApplied || !props.missingPrice;
  const text = useText();
  const { payment, buttonColor, buttonLabelColor } = getServiceKind(quvaConfigType);
  const { look } = payment;
  // Both event looks share the label of the confirm button, whatever the price or coupon.
  const isEvent = look === 'christmas' || look === 'teddora';
  // A ready-made text, not a number; when it is empty the consultation page leaves its box out.
  const { extraPriceValue } = selectedUnit.zone.service;

  // The event looks come first, so they never say "pay now". For the others, "pay now" appears
  // only if the unit costs something and no coupon covers it.
  const getPayLabel = () => {
    if (isEvent) return text('quva_christmas_booking_form_screen_confirm_button');
    return text(
      isFree || couponApplied ? 'quva_booking_form_screen_confirm_button' : 'quva_booking_details_screen_pay_now_label',
    );
  };

  return (
    <View style={styles.page}>
      <View style={styles.titleRow}>
        <AppText accessibilityRole="header" style={styles.title}>
          {text(titleKeys[look])}
        </AppText>
        {look === 'standard' && <PaymentStatusStamp state={costsNothing ? PaymentState.FREE : PaymentState.FAILED} />}
      </View>
      <DashedLine />
      <Summary {...props} />
      {!isFree && look !== 'consultation' && <AppText style={styles.note}>{ownWords.checkPlace}</AppText>}
      {look === 'consultation' && extraPriceValue !== '' && (
        <View style={styles.extraPrice}>
          <AppText style={textStyles.label}>{extraPriceValue}</AppText>
        </View>
      )}
      {!isFree && <PaymentFields {...props} />}
      {props.showInvoiceFields && <InvoiceFields {...props} />}
      {!isFree && <Total {...props} />}
      {!!errorLine && (
        <FormErrorHint role="alert" style={styles.error}>
          {errorLine}
        </FormErrorHint>
      )}
      <MainButton
        contentColor={buttonLabelColor}
        groundColor={buttonColor}
        isEnabled={isFormFilled && isPriceClear}
        label={getPayLabel()}
        onPress={onPayPress}
      />
    </View>
  );
};

/**
 * Shows what is booked and when. The date line is made from the start alone, so a booking that
 * runs past midnight shows the day it begins on. The one-person line is kept for paid meeting
 * pods, and the price line for consultations, where an unknown price leaves the label empty.
 */
const Summary = ({
  quvaConfigType,
  selectedUnit,
  bookingName,
  startTime,
  endTime,
  price,
  isFree,
}: PaymentDetailsProps) => {
  const text = useText();
  const { payment, accentColor } = getServiceKind(quvaConfigType);
  // Called even when the service kind has a picture of its own, since hooks have to run in the
  // same order at each render.
  const zonePicture = useCyclingHubPicture(selectedUnit.zone);
  const isTeddora = payment.look === 'teddora';
  // The picture of the service kind wins over that of the zone; with neither, the name stands
  // alone.
  const picture = payment.picture ?? zonePicture;

  return (
    <View style={styles.summary}>
      <View style={styles.subject}>
        {isTeddora && <AppImage fit="cover" source={Images.imgHospitalBackground} style={StyleSheet.absoluteFill} />}
        {picture && (
          <AppImage source={picture} style={isTeddora ? styles.largePicture : styles.picture} tintColor={accentColor} />
        )}
        <AppText numberOfLines={3} style={[styles.subjectName, { color: accentColor }]}>
          {bookingName}
        </AppText>
      </View>
      <View style={styles.facts}>
        <Fact
          color={accentColor}
          icon={Images.icCalendar}
          label={dayjs(startTime).format(ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT)}
        />
        <Fact
          color={accentColor}
          icon={Images.icClock}
          label={`${formatBookingTime(startTime)} : ${formatBookingTime(endTime)}`}
        />
        {quvaConfigType === QUVAConfigType.MEETING_PODS && !isFree && (
          <Fact color={accentColor} icon={Images.icUser} label={ownWords.onePerson} />
        )}
        {payment.look === 'consultation' && (
          <Fact
            color={accentColor}
            icon={Images.icEuro}
            label={isFree ? text('quva_workshop_free_label') : String(price ?? '')}
          />
        )}
      </View>
    </View>
  );
};

/**
 * `factLabel` may shrink, so a long date wraps beside its icon instead of running out of the row.
 */
const Fact = ({ icon, label, color }: { icon: ImageRequireSource; label: string; color: string }) => (
  <View style={styles.fact}>
    <AppImage source={icon} style={styles.factIcon} tintColor={color} />
    <AppText style={styles.factLabel}>{label}</AppText>
  </View>
);

/**
 * Returns a fragment, so the line and the title become children of the block itself and its `gap`
 * falls between them.
 */
const BlockTitle = ({ titleKey }: { titleKey: string }) => {
  const text = useText();
  return (
    <>
      <View style={styles.rule} />
      <AppText accessibilityRole="header" style={textStyles.subject}>
        {text(titleKey)}
      </AppText>
    </>
  );
};

/**
 * Asks for the phone number and, only where `setCouponCode` is given, for a coupon; an extended
 * booking passes no setter and so shows no coupon field. Any hint marks the coupon as invalid,
 * even an empty one, so a good code needs `undefined`.
 */
const PaymentFields = ({
  mbWayPhone,
  setMBWayPhone,
  selectedCountry,
  chooseCountry,
  onPrefixPress,
  couponCode,
  setCouponCode,
  couponCodeErrorHint,
}: PaymentDetailsProps) => {
  const text = useText();
  return (
    <View style={styles.block}>
      <BlockTitle titleKey="main_menu_screen_my_account_sub_item_payment_methods_label" />
      <PhoneNumberInput
        onChangeText={setMBWayPhone}
        phoneCountry={{ country: selectedCountry, chooseCountry, showCountriesPrefixDialog: onPrefixPress }}
        value={mbWayPhone}
      />
      {setCouponCode && (
        <FormInput
          autoCapitalize="none"
          autoCorrect={false}
          errorText={couponCodeErrorHint}
          hint={text('quva_booking_details_screen_insert_cupon_label')}
          isInvalid={couponCodeErrorHint !== undefined}
          onChangeText={setCouponCode}
          value={couponCode}
        />
      )}
    </View>
  );
};

/**
 * Shown while `showInvoiceFields` is set. Only the name is marked as required here; whether the
 * form counts as filled is decided outside, in `isFormFilled`.
 */
const InvoiceFields = ({
  name,
  email,
  vat,
  address,
  postalCode,
  city,
  onNameChange,
  onEmailChange,
  onVatChange,
  onAddressChange,
  onPostalCodeChange,
  onCityChange,
  isEmailValid,
}: PaymentDetailsProps) => {
  const text = useText();
  // `part` goes into the text key: 'city' gives
  // 'quva_booking_form_screen_payment_method_city_input_hint'. The given props are spread last and
  // so win over the defaults. It is called as a plain function on purpose of identity: a component
  // defined in here would be a new type at each render, and its input would be mounted afresh and
  // lose the focus.
  const field = (part: string, props: ComponentProps<typeof FormInput>) => (
    <FormInput
      autoCorrect={false}
      hint={text(`quva_booking_form_screen_payment_method_${part}_input_hint`)}
      {...props}
    />
  );
  return (
    <View style={styles.block}>
      <BlockTitle titleKey="main_menu_screen_my_account_sub_item_billing_data_label" />
      {field('name', { value: name, onChangeText: onNameChange, isRequired: true })}
      <FormInput
        autoCapitalize="none"
        errorText={text('login_screen_email_input_invalid_error')}
        hint={text('booking_confirm_screen_email_input_hint')}
        isInvalid={!isEmailValid}
        keyboardType="email-address"
        onChangeText={onEmailChange}
        value={email}
      />
      <TaxNumberInput
        hint={text('quva_booking_form_screen_payment_method_vat_input_hint')}
        maxLength={16}
        onChangeText={onVatChange}
        value={vat}
      />
      {field('address', { value: address, onChangeText: onAddressChange })}
      {field('postal_code', {
        value: postalCode,
        onChangeText: onPostalCodeChange,
        keyboardType: IS_IOS ? 'numbers-and-punctuation' : 'number-pad',
        maxLength: 10,
      })}
      {field('city', { value: city, onChangeText: onCityChange })}
    </View>
  );
};

/**
 * Shows the amount to pay, or what stands in for it. With a price of 20 and a discount of 5 the
 * total reads €15; without a discount 0 is taken off, and without a price the text stays empty.
 * The invoice check box needs its handler, so an extended booking, which has none, shows no box.
 */
const Total = ({
  price,
  missingPrice,
  onPriceRetry,
  discount,
  couponApplied,
  showInvoiceFields,
  onInvoiceFieldsCheckBoxPress,
}: PaymentDetailsProps) => {
  const text = useText();
  // The waiting sign comes before all else. Then a failed price offers another try, but only if
  // there is a handler and no coupon, since a coupon lets the booking go on without a price. The
  // amount is shown in all other cases.
  const hasWaitingSign = useWaitingSign(missingPrice === 'loading');
  return (
    <View style={styles.block}>
      <View style={styles.rule} />
      <View style={styles.totalRow}>
        <AppText style={styles.totalLabel}>{text('quva_booking_details_screen_total_label')}</AppText>
        <AppImage source={Images.imgMBWay} style={styles.logo} />
        {hasWaitingSign ? (
          <View style={styles.waiting}>
            <ProgressCircle size={24} />
          </View>
        ) : missingPrice === 'failed' && onPriceRetry && !couponApplied ? (
          <TextLink isBold label={text('quva_booking_result_screen_try_again_button')} onPress={onPriceRetry} />
        ) : (
          <SpokenAsOne
            label={
              price !== undefined && discount !== undefined
                ? speakPrices(`${discount}€`, `€${price - discount}`)
                : undefined
            }
            style={styles.prices}
          >
            {price !== undefined && discount !== undefined && (
              <AppText style={styles.discount}>{`${discount}€`}</AppText>
            )}
            <AppText style={styles.total}>{price !== undefined && `€${price - (discount ?? 0)}`}</AppText>
          </SpokenAsOne>
        )}
      </View>
      {onInvoiceFieldsCheckBoxPress && (
        <FormCheckBox
          checkbox={{
            id: 'invoice_fields',
            string: text('quva_booking_form_screen_payment_method_invoice_data_check_box_label'),
          }}
          id="invoice_fields"
          onPress={onInvoiceFieldsCheckBoxPress}
          value={showInvoiceFields}
        />
      )}
    </View>
  );
};

/**
 * The spacing comes from `gap` on `page` and `block`, so a part that is left out leaves no hole.
 * New parts should bring no outer margins, or they would add to it.
 */
const styles = StyleSheet.create({
  page: { gap: gaps.normal },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gaps.near },
  title: { ...textStyles.heading, flexShrink: 1 },
  summary: { flexDirection: 'row', alignItems: 'center', gap: gaps.normal },
  subject: {
    width: 128,
    minHeight: 112,
    alignItems: 'center',
    justifyContent: 'center',
    gap: gaps.tight,
    padding: gaps.near,
    borderRadius: 8,
    backgroundColor: Colors.gray10,
    overflow: 'hidden',
  },
  picture: { width: 36, height: 36 },
  largePicture: { width: 56, height: 56 },
  subjectName: { ...textStyles.name, textAlign: 'center' },
  facts: { flex: 1, gap: gaps.near },
  fact: { flexDirection: 'row', alignItems: 'center', gap: gaps.tight },
  factIcon: { width: 20, height: 20 },
  factLabel: { ...textStyles.label, flexShrink: 1 },
  note: { ...textStyles.caption, color: Colors.gray70 },
  extraPrice: { padding: gaps.near, borderRadius: 8, backgroundColor: Colors.gray10 },
  block: { gap: gaps.normal },
  rule: { height: 1, backgroundColor: Colors.gray20 },
  totalRow: { flexDirection: 'row', alignItems: 'center', gap: gaps.near },
  totalLabel: { ...textStyles.subject, flex: 1 },
  logo: { width: 32, height: 38 },
  prices: { flexDirection: 'row', alignItems: 'center', gap: gaps.near },
  discount: { ...textStyles.label, color: Colors.gray60, textDecorationLine: 'line-through' },
  waiting: { minWidth: 56, alignItems: 'flex-end' },
  // Wide enough that nothing moves when the price arrives.
  total: { ...fonts.lato.bold, minWidth: 56, fontSize: 20, lineHeight: 26, color: Colors.gray100, textAlign: 'right' },
  error: { ...textStyles.label, color: Colors.pink60 },
});
