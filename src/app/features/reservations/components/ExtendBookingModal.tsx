/*
 * Turns an existing booking into the input of the payment dialog for an extension. The new period,
 * the unit, the email and the invoice data come from the booking, the price from an estimate for
 * that period, and the phone and country handling from the screen that shows the dialog.
 */
import { PaymentModal, type PaymentModalProps } from '@/features/booking/components/PaymentModal';
import { useCostEstimate } from '@/features/booking/components/useCostEstimate';
import { QUVAPaymentType } from '@/features/booking/services/quvaRecords';
import { getBookingSection } from '@/features/booking/store/bookingSections';
import { useAppSelector } from '@/store/hooks';
import type { QUVABooking } from '@/store/quva/bookingRecords';

/**
 * What the screen has to supply. These props go through to the payment dialog untouched, and the
 * rest is worked out here.
 */
type FromScreen =
  | 'quvaConfigType'
  | 'navigationCallbackParams'
  | 'onCancelPress'
  | 'onMbwayPageChange'
  | 'showSnackbarError'
  | 'mbWayPhone'
  | 'setMBWayPhone'
  | 'selectedCountry'
  | 'countriesPrefixOptions'
  | 'selectedPhoneCountryOption'
  | 'onOptionPress'
  | 'chooseCountry';

interface ExtendBookingModalProps extends Pick<PaymentModalProps, FromScreen> {
  booking: QUVABooking;
}

/** Books the same unit once more, from the end of a booking for the shortest time that there is. */
export const ExtendBookingModal = ({ booking, ...rest }: ExtendBookingModalProps) => {
  const minutes = useAppSelector(
    (state) => getBookingSection(state, rest.quvaConfigType)?.booking_zones?.end_time_input_interval_minutes ?? 0,
  );
  // A booking that ends at 11:00 with an interval of 30 minutes gives 11:00 to 11:30, the 30
  // becoming 1,800,000 milliseconds. The interval is 0 if the section does not name one.
  const startTime = Date.parse(booking.endDate);
  const endTime = startTime + minutes * 60_000;
  const isFree = booking.unit.zone.service.paymentType === QUVAPaymentType.FREE;

  // A free service passes no period, as there is no price to estimate.
  const { price, missingPrice, retryPrice } = useCostEstimate(
    isFree ? undefined : { unit: booking.unit, startTime, endTime },
  );

  // The invoice fields are hidden, so their values are carried over from the booking. That leaves
  // the phone number as the only thing to fill in, and only if the service is paid.
  return (
    <PaymentModal
      {...rest}
      address={booking.invoiceAddress ?? ''}
      city={booking.invoiceLocality ?? ''}
      email={booking.visitor.email}
      endTime={endTime}
      isExtension
      isFormFilled={isFree || rest.mbWayPhone !== ''}
      missingPrice={missingPrice}
      name={booking.invoiceName ?? ''}
      onPriceRetry={retryPrice}
      postalCode={booking.invoicePostalCode ?? ''}
      price={price}
      selectedUnit={booking.unit}
      showInvoiceFields={false}
      startTime={startTime}
      vat={booking.invoiceVat ?? ''}
    />
  );
};
