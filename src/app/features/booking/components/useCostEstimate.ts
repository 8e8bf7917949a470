import { useLatestAnswer } from '@/services/useLatestAnswer';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { quvaService } from '../services/quvaService';

/** What would be booked now. */
export interface ChosenBooking {
  unit: QUVAUnit;
  startTime: number;
  endTime: number;
}

const fetchPrice = async ({ unit, startTime, endTime }: ChosenBooking) => {
  const [start, end] = [startTime, endTime].map((time) => new Date(time).toISOString());
  const { isSuccessful, data } = await quvaService.fetchCostEstimate(unit.id, start!, end!);
  return { isSuccessful, data: data?.amount };
};

/** Asks what a booking would cost; nothing is asked without one. The price always belongs to what is chosen. */
export const useCostEstimate = (booking?: ChosenBooking) => {
  const question = booking && `${booking.unit.id} ${booking.startTime} ${booking.endTime}`;
  const { data: price, isLoading, askAgain } = useLatestAnswer(question, () => fetchPrice(booking!));
  const isMissing = question !== undefined && price === undefined;

  return {
    price,
    missingPrice: isMissing ? (isLoading ? ('loading' as const) : ('failed' as const)) : undefined,
    /** Asks once more for a price that could not be had. */
    retryPrice: () => {
      if (isMissing && !isLoading) askAgain();
    },
  };
};
