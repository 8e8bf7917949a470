/*
 * Leads a booking through its last pages: 'details' for the form, 'prefix' for the country list
 * and 'wait' for the payment. Pressing pay goes through the network check to `onPayPress`, which
 * checks the form, builds the request and dispatches `bookUnit`; the result decides between the
 * wait, an error message and the result screen. The form values belong to the caller and arrive as
 * props, so changing pages loses none of them. Only the page, the error line, the email check and
 * the booking's id are kept here.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PhoneSelect } from '@/components/form/PhoneSelect';
import { useFocusedFieldInSight } from '@/components/form/useFocusedFieldInSight';
import { usePaymentUnderWay } from '@/components/payment/usePaymentUnderWay';
import { ScreenColors } from '@/constants/Colors';
import { DEFAULT_COUNTRY_PREFIX } from '@/constants/Countries';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { validateEmailField } from '@/features/userAuth/services/formValidators';
import { navigateQUVABookingResult } from '@/navigation/navigate';
import type { NavigationCallbackParams } from '@/navigation/navigationCallback';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import type { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { QUVAUnit } from '@/store/quva/bookingRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { QUVAPaymentType, type QUVABookingRequest } from '../services/quvaRecords';
import { getServiceKind } from '../services/serviceKinds';
import { bookUnit, defaultValueToStringOrUndefined, storeInvoiceData } from '../store/bookUnit';
import { PaymentDetails } from './PaymentDetails';
import { QUVABookingMBWayForm } from './QUVABookingMBWayForm';
import type { usePhonePrefix } from './usePhonePrefix';
import { useServicePattern } from './useServicePattern';

/** What is filled in; `usePaymentForm` gives all of it. A booking that is extended has neither coupon nor new invoice. */
export interface PaymentFormValues extends ReturnType<typeof usePhonePrefix> {
  couponCode?: string;
  /**
   * Its absence is what hides the coupon field.
   */
  setCouponCode?: (code: string) => void;
  couponCodeErrorHint?: string;
  /** Of a usable coupon. */
  discount?: number;
  /**
   * Together with a known price, coupon or free unit, this enables the pay button.
   */
  isFormFilled: boolean;
  showInvoiceFields: boolean;
  /**
   * Without it there is no check box, but `showInvoiceFields` still decides whether the fields
   * appear.
   */
  onInvoiceFieldsCheckBoxPress?: () => void;
  name: string;
  email: string;
  vat: string;
  address: string;
  postalCode: string;
  city: string;
  onNameChange?: (text: string) => void;
  onEmailChange?: (text: string) => void;
  onVatChange?: (text: string) => void;
  onAddressChange?: (text: string) => void;
  onPostalCodeChange?: (text: string) => void;
  onCityChange?: (text: string) => void;
}

export interface PaymentModalProps extends PaymentFormValues {
  selectedUnit: QUVAUnit;
  quvaConfigType?: QUVAConfigType;
  /**
   * Both times are in milliseconds, since they are compared with `Date.now()` and turned into ISO
   * dates for the request.
   */
  startTime: number;
  endTime: number;
  /** Nothing as long as it is not known. */
  price?: number;
  /** Why there is no price yet. Nobody pays before it; without a reason the centre asks for none. */
  missingPrice?: 'loading' | 'failed';
  /** Asks for the price once more. */
  onPriceRetry?: () => void;
  /** Goes on where a booking ends, also when that happens while the visitor pays. */
  isExtension?: boolean;
  /** Closes the sheet. */
  onCancelPress: () => void;
  /**
   * Handed on unchanged to the wait page or to the result screen.
   */
  navigationCallbackParams: NavigationCallbackParams;
  /** From then on the sheet has no close icon. */
  onMbwayPageChange: (isShown: boolean) => void;
  /** Tells the visitor that nothing was booked, and why. */
  showSnackbarError: (text: string) => void;
}

/** The last step of a booking: what it is, how it is paid, and the wait for the payment. It stands in a bottom sheet. */
export const PaymentModal = (props: PaymentModalProps) => {
  const {
    selectedUnit,
    quvaConfigType,
    startTime,
    endTime,
    mbWayPhone,
    selectedCountry,
    countriesPrefixOptions,
    selectedPhoneCountryOption,
    onOptionPress,
    couponCode = '',
    discount,
    showInvoiceFields,
    onCancelPress,
    navigationCallbackParams,
    onMbwayPageChange,
    showSnackbarError,
  } = props;
  const dispatch = useAppDispatch();
  const text = useText();
  const readPattern = useServicePattern();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const user = useAppSelector(UserSelectors.user);
  const scroller = useRef<ScrollView>(null);
  // The hook and the `ScrollView` share `scroller`; the layout and scroll handlers below have to
  // stay attached for the hook to know where the view stands.
  const { frame, handleLayout, handleScroll } = useFocusedFieldInSight(scroller);

  const [page, setPage] = useState<'details' | 'prefix' | 'wait'>('details');
  const [errorLine, setErrorLine] = useState<string>();
  const [bookingId, setBookingId] = useState('');
  const [isEmailValid, setIsEmailValid] = useState(true);
  // A ref and not state, because it changes at once: a second press that comes before the next
  // render already sees it and is dropped.
  const isBooking = useRef(false);
  usePaymentUnderWay();

  const isFree = selectedUnit.zone.service.paymentType === QUVAPaymentType.FREE;
  // Compared with `undefined`, so a discount of 0 still counts as a coupon.
  const couponApplied = discount !== undefined && couponCode !== '';
  const { payment } = getServiceKind(quvaConfigType);
  // 'unit' and 'zone' name the source directly; any other value is taken as a pattern, into which
  // the unit's name is filled.
  const bookingName =
    payment.name === 'unit'
      ? selectedUnit.name
      : payment.name === 'zone'
        ? selectedUnit.zone.name
        : readPattern(payment.name, { unit: selectedUnit.name });

  // Builds the request without `visitor_uuid`, which the type leaves out here. The payment method
  // and its parameters hang on the same condition, so a coupon always goes with its trimmed code
  // and 'mbway' with the phone number.
  const makeRequest = (): Omit<QUVABookingRequest, 'visitor_uuid'> => {
    const mbWayNumber = `${selectedCountry?.phone_prefix ?? DEFAULT_COUNTRY_PREFIX}${mbWayPhone}`;
    // Is `false` when no invoice is wanted; spreading `false` adds no keys, so the request then
    // has none of these fields.
    const invoice = showInvoiceFields && {
      invoice_name: defaultValueToStringOrUndefined(props.name),
      invoice_vat_number: defaultValueToStringOrUndefined(props.vat),
      invoice_address: defaultValueToStringOrUndefined(props.address),
      invoice_postal_code: defaultValueToStringOrUndefined(props.postalCode),
      invoice_locality: defaultValueToStringOrUndefined(props.city),
      invoice_country_code: defaultValueToStringOrUndefined(selectedCountry?.code ?? ''),
      invoice_email: defaultValueToStringOrUndefined(props.email),
    };
    // The dates are sent in UTC. `invoice_phone_number` is sent even without invoice fields: an
    // empty payment number falls back to the one of the account, and a missing account to an empty
    // string.
    return {
      unit_id: selectedUnit.id,
      start_date: new Date(startTime).toISOString(),
      end_date: new Date(endTime).toISOString(),
      payment_method: couponApplied ? 'coupon' : 'mbway',
      payment_params: couponApplied ? { coupon_code: couponCode.trim() } : { phone_number: mbWayNumber },
      ...invoice,
      invoice_phone_number: mbWayPhone === '' ? `${user?.countryCode ?? ''}${user?.phoneNumber ?? ''}` : mbWayNumber,
    };
  };

  // The cheap checks come first, and nothing is awaited between the guard and the moment it is
  // set, so two quick presses can't both reach `bookUnit`.
  const onPayPress = async () => {
    if (isBooking.current) return;
    keyboard.dismiss();
    // The email matters only for an invoice; with the fields hidden, a bad address stops nobody.
    const canReceiveInvoice = !showInvoiceFields || validateEmailField(props.email);
    setIsEmailValid(canReceiveInvoice);
    if (!canReceiveInvoice) return;
    // An extension begins where the running booking ends, and that moment may pass while the
    // visitor fills in the form, so it is let through.
    if (!props.isExtension && startTime < Date.now()) {
      // A start "now" that the visitor took too long over.
      setErrorLine(text('quva_booking_after_hours_error_dialog_description_label'));
      return;
    }

    isBooking.current = true;
    const request = makeRequest();
    const { booking, isUnconfirmed, errorText = '' } = await dispatch(bookUnit(request));
    isBooking.current = false;
    // Has to come before the check for a missing booking: here it isn't known whether the booking
    // exists, and the message below would say that nothing was booked. The sheet is closed before
    // the result screen opens.
    if (isUnconfirmed) {
      onCancelPress();
      navigateQUVABookingResult({
        navigationCallbackKey: 'QUVA',
        navigationCallbackParams,
        quvaConfigType,
        type: 'error',
        reason: 'booking_unconfirmed',
      });
      return;
    }
    // The sheet stays open with all that was filled in, so the visitor can try again.
    if (!booking) {
      showSnackbarError(errorText);
      return;
    }
    // Reached only with a booking in hand, so the data of a failed attempt isn't kept.
    if (showInvoiceFields) storeInvoiceData(request);
    // Set before the page changes, so the wait page is never rendered with an empty id.
    setBookingId(booking.uuid);
    setPage('wait');
  };

  // Takes the place of the whole sheet, with a fixed height: in a window 800 high it is 600, while
  // the other pages may grow up to 680. Picking an option stores it first and then goes back to
  // the form.
  if (page === 'prefix') {
    return (
      <View style={[styles.sheet, { height: height * 0.75 }]}>
        <PhoneSelect
          onModal
          onOptionPress={(option) => {
            onOptionPress(option);
            setPage('details');
          }}
          options={countriesPrefixOptions}
          selectedOption={selectedPhoneCountryOption}
        />
      </View>
    );
  }

  return (
    <View ref={frame} onLayout={handleLayout} style={[styles.sheet, { maxHeight: height * 0.85 }]}>
      <ScrollView
        // However far the form was scrolled, the wait begins at its top.
        key={page}
        bounces={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + gaps.normal }]}
        keyboardShouldPersistTaps="handled"
        onScroll={handleScroll}
        ref={scroller}
        scrollEventThrottle={16}
      >
        {page === 'wait' ? (
          <QUVABookingMBWayForm
            bookingId={bookingId}
            bookingName={bookingName}
            isFree={isFree || couponApplied}
            mbWayPhone={mbWayPhone}
            navigationCallbackParams={navigationCallbackParams}
            onCancelPress={onCancelPress}
            onShow={() => onMbwayPageChange(true)}
            quvaConfigType={quvaConfigType}
            selectedCountry={selectedCountry}
          />
        ) : (
          <PaymentDetails
            {...props}
            bookingName={bookingName}
            couponApplied={couponApplied}
            errorLine={errorLine}
            isEmailValid={isEmailValid}
            isFree={isFree}
            onPayPress={() => dispatch(checkNetworkConnection(() => void onPayPress()))}
            onPrefixPress={() => setPage('prefix')}
          />
        )}
      </ScrollView>
    </View>
  );
};

/**
 * `flexShrink` lets the sheet give way when there is less room than its content asks for; the rest
 * is then reached by scrolling.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, backgroundColor: ScreenColors.main },
  content: { paddingTop: gaps.normal, paddingHorizontal: SIDE_MARGIN },
});
