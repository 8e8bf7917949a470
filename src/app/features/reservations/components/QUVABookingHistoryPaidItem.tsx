/*
 * Wraps the booking row so that a press handler is mandatory: `onManagePress` becomes the row's
 * `onPress`, and the other props go through unchanged.
 */
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';

import { QUVABookingHistoryItemDetails } from './QUVABookingHistoryItemDetails';

interface QUVABookingHistoryPaidItemProps {
  quvaConfigType?: QUVAConfigType;
  item: QUVABooking;
  onManagePress: (booking: QUVABooking) => void;
}

/** A row of the list of bookings, whatever its state. */
export const QUVABookingHistoryPaidItem = ({ onManagePress, ...row }: QUVABookingHistoryPaidItemProps) => (
  <QUVABookingHistoryItemDetails {...row} onPress={onManagePress} />
);
