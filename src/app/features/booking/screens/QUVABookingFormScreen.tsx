/*
 * Shows the chosen unit and span, collects email, phone, coupon and invoice data, and books on one
 * press. The price is fetched for the span, and a usable coupon copies it into the discount, which
 * in turn hides the payment card and changes what is required and sent. Pressing the button runs
 * pay: it checks the form, posts through bookUnit, and sorts the outcome into unconfirmed, refused
 * or made. Only a booking that was made reaches leave, which goes on to the MB WAY wait or
 * straight to the result.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { ConsentCheckBox } from '@/components/form/ConsentCheckBox';
import { FormScreen } from '@/components/form/FormScreen';
import { useConsents } from '@/components/form/useConsents';
import { Colors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { navigateQUVABookingMBWay, navigateQUVABookingResult } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showErrorDialog, showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { keyboard } from '@/platform/keyboard';
import { isSameEmail } from '@/services/texts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { QUVABooking, QUVAInvoiceData } from '@/store/quva/bookingRecords';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import { QUVABookingFormDetailsCard } from '../components/QUVABookingFormDetailsCard';
import { QUVABookingFormIdentificationCard } from '../components/QUVABookingFormIdentificationCard';
import { QUVABookingFormPaymentMethodCard } from '../components/QUVABookingFormPaymentMethodCard';
import { QUVABookingFormPriceCard } from '../components/QUVABookingFormPriceCard';
import { QUVAHeaderLabel } from '../components/QUVAHeaderLabel';
import { QUVAPaymentType } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';
import { getServiceKind } from '../services/serviceKinds';
import { scheduleQUVABookingNotifications } from '../store/bookingReminders';
import { getBookingSection } from '../store/bookingSections';
import { bookUnit, defaultValueToStringOrUndefined, storeInvoiceData } from '../store/bookUnit';
import { quvaThunks } from '../store/quvaThunks';

/**
 * Each field is a string here, so that stored data with gaps can be laid over it without leaving a
 * field undefined.
 */
const noInvoiceData: Required<QUVAInvoiceData> = {
  name: '',
  vat: '',
  address: '',
  postalCode: '',
  city: '',
  country: '',
};

/**
 * Answers of the back end that get a dialog of their own. The whole text must match, capitals
 * included; undefined is in the type so that a missing message can be looked up too, and is not
 * found.
 */
const closedMessages: (string | undefined)[] = ['outside of working hours', 'outside of working hours exception'];

/** The older form that books what the older calendar has chosen. */
const QUVABookingFormScreen = () => {
  const params = useScreenParams<'QUVABookingForm'>();
  const { quvaConfigType, startTime = '', endTime = '', unit, extendBookingData } = params;
  const { navigationCallbackKey, navigationCallbackParams } = params;
  const dispatch = useAppDispatch();
  const text = useText();
  const form = useAppSelector((state) => getBookingSection(state, quvaConfigType)?.booking_form);
  const phonePrefix = useAppSelector((state) => ConfigSelectors.generalConfig(state)?.phone_prefix) ?? '';
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  const visitor = useAppSelector(QUVASelectors.visitor);
  const user = useAppSelector(UserSelectors.user);
  const token = useAppSelector((state) => UserSelectors.auth(state)?.token) ?? '';
  const consents = useConsents();

  const [price, setPrice] = useState<number>();
  const [discount, setDiscount] = useState<number>();
  const [couponCode, setCouponCode] = useState('');
  const [couponCodeErrorHint, setCouponCodeErrorHint] = useState<string>();
  const [email, setEmail] = useState(params.email ?? '');
  // Two numbers are kept: this one identifies the visitor, the next one pays. When a booking is
  // extended they may start out different.
  const [phone, setPhone] = useState(extendBookingData?.userPhone ?? '');
  const [mbWayPhone, setMBWayPhone] = useState(extendBookingData?.mbWayPhone ?? '');
  const [showInvoiceFields, setShowInvoiceFields] = useState(false);
  const [invoice, setInvoice] = useState(noInvoiceData);
  const [storedInvoiceData, setStoredInvoiceData] = useState<QUVAInvoiceData | null>(null);
  // A ref changes at once, while state would show only after the next render and let a quick
  // second press through.
  const isBooking = useRef(false);

  // Emptying the field ends the coupon immediately, before the blur clears the discount. The
  // comparison is with undefined, so a discount of 0 still counts as applied.
  const couponApplied = discount !== undefined && couponCode !== '';
  const isFree = unit?.zone.service.paymentType === QUVAPaymentType.FREE;
  // Holds the consent item itself or something falsy, which is why it can stand in the list of
  // check boxes below. It is offered to somebody who is not signed in, unless the known visitor
  // already has the newsletter under the very email typed here.
  const isNewsletterOffered =
    !user && (!visitor || !visitor.newsletter || !isSameEmail(visitor.email, email)) && form?.newsletter_consent_item;

  // Read once on opening and kept aside; the fields take it over only when the invoice box is
  // ticked.
  useEffect(() => {
    void LocalStorage.getQUVAInvoiceData().then(setStoredInvoiceData);
  }, []);

  // As an effect event it sees the unit and times of the latest render, while the effect below
  // decides when to ask. Without data in the answer the price stays as it was.
  const fetchPrice = useEffectEvent(async (isCurrent: () => boolean) => {
    if (!unit) return;
    const { data } = await quvaService.fetchCostEstimate(unit.id, startTime, endTime);
    if (isCurrent() && data) setPrice(data.amount);
  });
  // Depends on the id and not on the unit object, so an equal unit in a new object asks nothing. A
  // late answer for an earlier span is dropped, because its cleanup has set isOpen to false.
  useEffect(() => {
    let isOpen = true;
    void fetchPrice(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, [startTime, endTime, unit?.id]);

  // Called when the coupon field loses focus. An empty code only takes back the hint and the
  // discount, without a request.
  const validateCoupon = async () => {
    if (couponCode === '') {
      setCouponCodeErrorHint(undefined);
      setDiscount(undefined);
      return;
    }
    const { isSuccessful, data } = await dispatch(underLoading(() => quvaService.validateCoupon(couponCode)));
    if (!isSuccessful || data?.usable !== true) {
      setCouponCodeErrorHint(text('quva_booking_form_screen_price_coupon_code_input_invalid_error'));
      setDiscount(undefined);
      return;
    }
    setCouponCodeErrorHint(undefined);
    // The coupon covers the whole price: with a price of 3 the discount becomes 3.
    setDiscount(price);
    // With the coupon applied the payment card disappears, so what belongs to it is reset. Invoice
    // fields left switched on would make isFormFilled demand a VAT number that can no longer be
    // typed, and would be sent along with the booking.
    setMBWayPhone('');
    setShowInvoiceFields(false);
    setInvoice(noInvoiceData);
  };

  // Spaces alone do not count as an email or a phone. The visitor's phone matters only where the
  // configuration requires it, the paying phone only without a coupon, and of the invoice fields
  // just the VAT number is demanded. With a coupon applied, an email alone is therefore enough
  // where no phone is required.
  const isFormFilled = () =>
    email.trim() !== '' &&
    (!form?.inputs?.user_phone?.required || phone.trim() !== '') &&
    (couponApplied || mbWayPhone.trim() !== '') &&
    (!showInvoiceFields || invoice.vat !== '');

  // A booking that is still to be paid goes to the screen that waits for MB WAY; one that is free
  // or covered by a coupon is confirmed right away. Both get the callback, so that the following
  // screens can lead back to where the booking started.
  const leave = (booking: QUVABooking) => {
    const callback = { navigationCallbackKey, navigationCallbackParams, quvaConfigType, bookingId: booking.uuid };
    if (!couponApplied && !isFree) {
      // Put together just as in payment_params, so the screen names the number that was asked to
      // pay.
      navigateQUVABookingMBWay({ ...callback, phone: `${phonePrefix}${mbWayPhone.trim()}` });
      return;
    }
    // Nobody waits for the reminders: the result opens whether or not they are scheduled by then.
    if (couponApplied && quvaConfigType) void dispatch(scheduleQUVABookingNotifications(quvaConfigType, booking));
    navigateQUVABookingResult({ ...callback, type: 'success', reason: 'booking_confirmed' });
  };

  // The order matters: the form is checked before the lock is taken, so an incomplete form never
  // leaves it closed, and the lock is taken before the first await.
  const pay = async () => {
    keyboard.dismiss();
    if (!isFormFilled() || !unit) {
      dispatch(showErrorDialog(null, text('quva_booking_form_screen_invalid_form_dialog_description_label')));
      return;
    }
    if (isBooking.current) return;
    isBooking.current = true;
    // Is false while the invoice box is not ticked. Spreading false adds nothing to the request,
    // and the same value tells further down whether there is anything to store.
    const invoiceMembers = showInvoiceFields && {
      invoice_name: defaultValueToStringOrUndefined(invoice.name),
      invoice_vat_number: defaultValueToStringOrUndefined(invoice.vat),
      invoice_address: defaultValueToStringOrUndefined(invoice.address),
      invoice_postal_code: defaultValueToStringOrUndefined(invoice.postalCode),
      invoice_locality: defaultValueToStringOrUndefined(invoice.city),
      invoice_country_code: defaultValueToStringOrUndefined(invoice.country),
      invoice_email: defaultValueToStringOrUndefined(email),
    };
    // False also when the configuration has no newsletter item, whose id could not be looked up
    // then.
    const wantsNewsletter = Boolean(form?.newsletter_consent_item && consents.ticked[form.newsletter_consent_item.id]);
    const { booking, isUnconfirmed, message } = await dispatch(
      bookUnit(
        {
          unit_id: unit.id,
          start_date: startTime,
          end_date: endTime,
          payment_method: couponApplied ? 'coupon' : 'mbway',
          payment_params: couponApplied
            ? { coupon_code: couponCode }
            : { phone_number: `${phonePrefix}${mbWayPhone.trim()}` },
          ...invoiceMembers,
        },
        wantsNewsletter,
      ),
    );
    // Released before the outcome is sorted, so that the visitor can correct something and press
    // again after a dialog.
    isBooking.current = false;

    // Looked at before the missing booking: here nobody knows whether one was made, and a plain
    // error would invite a second booking of the same span.
    if (isUnconfirmed) {
      navigateQUVABookingResult({
        navigationCallbackKey,
        navigationCallbackParams,
        quvaConfigType,
        type: 'error',
        reason: 'booking_unconfirmed',
      });
      return;
    }
    // The visitor stays on the form with everything filled in, and can try again or go back for
    // another time.
    if (!booking) {
      const closedKey = 'quva_booking_outside_working_hours_error_dialog_description_label';
      dispatch(closedMessages.includes(message) ? showErrorDialog(null, text(closedKey)) : showGenericErrorDialog());
      return;
    }
    // Sent only after a booking was made, and also when the box was left unticked: wantsNewsletter
    // is then false.
    if (isNewsletterOffered && quvaConfigType) {
      void dispatch(quvaThunks.setUserNewsletter(quvaConfigType, token, wantsNewsletter));
    }
    // Kept for the next time only once the booking exists, so a refused attempt does not replace
    // what was stored. Without a ticked box the stored data stay untouched.
    if (invoiceMembers) storeInvoiceData(invoiceMembers);
    leave(booking);
  };

  // Makes one handler per field: changeInvoice('city') takes the typed value and replaces city
  // alone, copying the others from the current render.
  const changeInvoice = (field: keyof QUVAInvoiceData) => (value: string) => setInvoice({ ...invoice, [field]: value });

  return (
    <FormScreen
      footer={
        <ActionButton
          color={actionColor}
          label={text(isFree ? 'quva_booking_form_screen_confirm_button' : 'quva_booking_form_screen_pay_button')}
          onPress={() => dispatch(checkNetworkConnection(() => void pay()))}
          style={{ height: defaultActionButtonHeight }}
        />
      }
      title={text(getServiceKind(quvaConfigType).older?.formTitleKey ?? '')}
    >
      <QUVAHeaderLabel style={styles.heading}>{text('quva_booking_form_screen_header_label')}</QUVAHeaderLabel>
      <QUVABookingFormDetailsCard endTime={endTime} quvaConfigType={quvaConfigType} startTime={startTime} unit={unit} />
      {!isFree && (
        <QUVABookingFormPriceCard
          couponCode={couponCode}
          couponCodeErrorHint={couponCodeErrorHint}
          discount={discount}
          onCouponCodeChange={setCouponCode}
          onCouponCodeInputBlur={() => void validateCoupon()}
          price={price}
        />
      )}
      <QUVABookingFormIdentificationCard
        email={email}
        onEmailChange={setEmail}
        onPhoneChange={(value) => {
          setPhone(value);
          // The form has a single phone input, so typing there sets the paying number too and
          // replaces one that came with an extension.
          setMBWayPhone(value);
        }}
        phone={phone}
        quvaConfigType={quvaConfigType}
      />
      {!isFree && !couponApplied && (
        <QUVABookingFormPaymentMethodCard
          {...invoice}
          onAddressChange={changeInvoice('address')}
          onCityChange={changeInvoice('city')}
          onCountryChange={changeInvoice('country')}
          onInvoiceFieldsCheckBoxPress={() => {
            // Unticking empties the fields. Ticking lays the stored data over blanks: with only a
            // vat stored, city stays ''. Nothing stored is null, which spreads to nothing.
            setInvoice(showInvoiceFields ? noInvoiceData : { ...noInvoiceData, ...storedInvoiceData });
            setShowInvoiceFields(!showInvoiceFields);
          }}
          onNameChange={changeInvoice('name')}
          onPostalCodeChange={changeInvoice('postalCode')}
          onVatChange={changeInvoice('vat')}
          showInvoiceFields={showInvoiceFields}
        />
      )}
      {[form?.consent_item, isNewsletterOffered].map(
        (item) =>
          item && (
            <ConsentCheckBox isTicked={consents.ticked[item.id]} item={item} key={item.id} onPress={consents.toggle} />
          ),
      )}
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  // The form has its own space at the sides and above.
  heading: { marginTop: 0, marginHorizontal: 0, color: Colors.gray100 },
});

export default QUVABookingFormScreen;
