import { useEffect, useState } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { isRefused } from '@/services/apiResponse';
import { useText } from '@/services/useText';
import type { QUVAConfigType } from '@/store/config/configTypes';
import { useAppSelector } from '@/store/hooks';
import type { QUVAInvoiceData, QUVAUnit } from '@/store/quva/bookingRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import { QUVAPaymentType } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';
import { getBookingSection } from '../store/bookingSections';
import { usePhonePrefix } from './usePhonePrefix';

/** A code is checked when the visitor pauses: half of it is never right. */
const TYPING_PAUSE = 400;
/** Between two questions about a code while nobody answers. */
const RETRY_PAUSE = 3000;

type CouponState = 'none' | 'checking' | 'unanswered' | 'usable' | 'unusable';

const couponHintKeys: Partial<Record<CouponState, string>> = {
  unanswered: 'generic_error_dialog_description_label',
  unusable: 'quva_booking_form_screen_price_coupon_code_input_invalid_error',
};

interface PaymentFormInput {
  quvaConfigType?: QUVAConfigType;
  unit?: QUVAUnit;
  price?: number;
  /** Whether the payment sheet shows: nothing is asked for one that is closed. */
  isOpen: boolean;
  /** The visitor's, where a receipt goes. */
  initialEmail?: string;
}

/** What a visitor fills in to pay a booking. It outlives the payment sheet, so that a second try starts where it ended. */
export const usePaymentForm = ({ quvaConfigType, unit, price, isOpen, initialEmail }: PaymentFormInput) => {
  const text = useText();
  const phone = usePhonePrefix();
  const user = useAppSelector(UserSelectors.user);
  const isPhoneRequired = useAppSelector(
    (state) => getBookingSection(state, quvaConfigType)?.booking_form?.inputs?.user_phone?.required === true,
  );

  // Coupon
  const [couponCode, setCouponCode] = useState('');
  const [couponState, setCouponState] = useState<CouponState>('none');
  const couponHintKey = couponHintKeys[couponState];
  const isUndecided = couponState === 'checking' || couponState === 'unanswered';
  const hasFocus = useHasFocus();
  const isAsking = isUndecided && isOpen && hasFocus;

  useEffect(() => {
    if (!isAsking) return undefined;
    let isCurrent = true;
    const validateCoupon = async () => {
      const answer = await quvaService.validateCoupon(couponCode.trim());
      if (!isCurrent) return;
      if (answer.isSuccessful || isRefused(answer)) {
        setCouponState(answer.isSuccessful && answer.data?.usable === true ? 'usable' : 'unusable');
        return;
      }
      // Of a lost answer nobody knows what it said: the visitor would pay what the coupon covers.
      setCouponState('unanswered');
      timer = setTimeout(() => void validateCoupon(), RETRY_PAUSE);
    };
    let timer = setTimeout(() => void validateCoupon(), TYPING_PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [couponCode, isAsking]);

  const onSetCouponChanged = (code: string) => {
    setCouponCode(code);
    setCouponState(code.trim() === '' ? 'none' : 'checking');
  };

  // A usable coupon pays everything, whatever the choice costs by now and also when nobody could tell the price.
  const discount = couponState === 'usable' ? (price ?? 0) : undefined;
  const couponApplied = discount !== undefined;

  // Invoice
  const [showInvoiceFields, setShowInvoiceFields] = useState(false);
  const [storedInvoiceData, setStoredInvoiceData] = useState<QUVAInvoiceData | null>(null);
  const [name, setName] = useState(user?.fullName ?? '');
  const [email, setEmail] = useState(initialEmail ?? user?.email ?? '');
  const [vat, setVat] = useState('');
  const [address, setAddress] = useState('');
  const [postalCode, setPostalCode] = useState('');
  const [city, setCity] = useState('');

  useEffect(() => {
    let isOpen = true;
    void LocalStorage.getQUVAInvoiceData().then((data) => isOpen && setStoredInvoiceData(data));
    return () => {
      isOpen = false;
    };
  }, []);

  const setInvoiceFields = (data?: QUVAInvoiceData | null) => {
    if (data) setName(data.name ?? '');
    setVat(data?.vat ?? '');
    setAddress(data?.address ?? '');
    setPostalCode(data?.postalCode ?? '');
    setCity(data?.city ?? '');
  };

  const isFormFilled = () => {
    if (unit?.zone.service.paymentType === QUVAPaymentType.FREE) return true;
    const hasPhone = phone.mbWayPhone.trim() !== '';
    return (
      !isUndecided &&
      (hasPhone || (couponApplied && !isPhoneRequired)) &&
      (!showInvoiceFields || (vat !== '' && email.trim() !== ''))
    );
  };

  return {
    ...phone,
    couponCode,
    setCouponCode: onSetCouponChanged,
    couponCodeErrorHint: couponHintKey && text(couponHintKey),
    discount,
    isFormFilled: isFormFilled(),
    showInvoiceFields,
    onInvoiceFieldsCheckBoxPress: () => {
      setInvoiceFields(showInvoiceFields ? undefined : storedInvoiceData);
      setShowInvoiceFields(!showInvoiceFields);
    },
    name,
    email: email.trim(),
    vat,
    address,
    postalCode,
    city,
    onNameChange: setName,
    onEmailChange: setEmail,
    onVatChange: setVat,
    onAddressChange: setAddress,
    onPostalCodeChange: setPostalCode,
    onCityChange: setCity,
  };
};
