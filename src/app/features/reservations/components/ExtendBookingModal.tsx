import { PaymentModal, type PaymentModalProps } from '@/features/booking/components/PaymentModal';
import { QUVAPaymentType } from '@/features/booking/services/quvaRecords';
import { getBookingSection } from '@/features/booking/store/bookingSections';
import { useAppSelector } from '@/store/hooks';
import type { QUVABooking } from '@/store/quva/bookingRecords';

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
  const end = Date.parse(booking.endDate);
  const isFree = booking.unit.zone.service.paymentType === QUVAPaymentType.FREE;

  return (
    <PaymentModal
      {...rest}
      address={booking.invoiceAddress ?? ''}
      city={booking.invoiceLocality ?? ''}
      email={booking.visitor.email}
      endTime={end + minutes * 60_000}
      isExtension
      isFormFilled={isFree || rest.mbWayPhone !== ''}
      name={booking.invoiceName ?? ''}
      postalCode={booking.invoicePostalCode ?? ''}
      price={booking.amount}
      selectedUnit={booking.unit}
      showInvoiceFields={false}
      startTime={end}
      vat={booking.invoiceVat ?? ''}
    />
  );
};
