import { defineService } from '../service.mjs';
import { bookingCalls } from './bookings.mjs';
import { parkingCalls } from './parking.mjs';
import { paymentCalls } from './payments.mjs';

/** The reservable services, smart parking among them. */
export const reservableServices = defineService({
  key: 'quva',
  entry: { shopping_center_id: 'ribeira' },
  calls: { ...bookingCalls, ...parkingCalls, ...paymentCalls },
});
