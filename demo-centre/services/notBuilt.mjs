import { defineService } from './service.mjs';

/** Calls that have their address already but that nothing answers yet. */
export const notBuiltCalls = (key, endpoints) =>
  Object.fromEntries(
    endpoints.map((endpoint) => [
      endpoint,
      { answer: () => ({ status: 501, body: { error: `${key} ${endpoint} is not built yet.` } }) },
    ]),
  );

/** What a registration with the deals says of the service that it was made from. */
const registrationSources = {
  quva_parking_spot: 'app-parking-spot',
  quva_meeting_pods: 'app-meeting-pods',
  co_working: 'app-co-working',
  quva_cycling_hub: 'app-cycling-hub',
  personal_shopper: 'app-personal-shopper',
  book_baby_stroller: 'app-baby-stroller',
};

/** A back end leaves this list for a file of its own when its feature is built. */
export const notBuiltServices = [
  defineService({
    key: 'vantor_hub',
    addressInConfiguration: true,
    calls: {
      ...notBuiltCalls('vantor_hub', ['apply_coupon', 'fetch_deal_details', 'fetch_deals']),
      simple_register: {
        ...notBuiltCalls('vantor_hub', ['simple_register']).simple_register,
        more: { source: registrationSources },
      },
    },
  }),
];
