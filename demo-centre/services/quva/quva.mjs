import { defineService } from '../service.mjs';
import { bookingCalls, createBookings } from './bookings.mjs';
import { checkKeys, key } from './envelope.mjs';
import { createParking, parkingCalls } from './parking.mjs';
import { createPayments, paymentCalls } from './payments.mjs';
import { createVisitors, visitorCalls } from './visitors.mjs';

/** The reservable services, smart parking among them. */
export const reservableServices = defineService({
  key,
  entry: { shopping_center_id: 'ribeira' },
  refuse: checkKeys,
  /** Each part of the back end keeps its own field. */
  createState: (centre) => {
    const visitors = createVisitors();
    return {
      visitors,
      bookings: createBookings(centre, visitors),
      parking: createParking(centre, visitors),
      payments: createPayments(),
    };
  },
  calls: { ...visitorCalls, ...bookingCalls, ...parkingCalls, ...paymentCalls },
});
