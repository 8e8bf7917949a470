import { defineService } from './service.mjs';

/** Calls that have their address already but that nothing answers yet. */
export const notBuiltCalls = (key, endpoints) =>
  Object.fromEntries(
    endpoints.map((endpoint) => [
      endpoint,
      { answer: () => ({ status: 501, body: { error: `${key} ${endpoint} is not built yet.` } }) },
    ]),
  );

const notBuilt = (key, endpoints, service) => defineService({ key, calls: notBuiltCalls(key, endpoints), ...service });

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
  notBuilt('automated_locks', ['check_pin', 'confirm_pin', 'decode_qr_code', 'get_state', 'request_unlock']),
  notBuilt('zel', ['change_status', 'fetch_info', 'fetch_user_receipts', 'scan'], {
    entry: { shopping_center_id: 'ribeira' },
  }),
  notBuilt('loyal', ['fetch_accumulator_type', 'fetch_user_accumulator'], {
    entry: { shopping_center_id: 'ribeira', accumulator_type: 'visits' },
  }),
  notBuilt('sms_pro', ['send_sms'], { entry: { sender: 'Ribeira' } }),
  notBuilt('gift_card', ['create_new_order'], { entry: { shopping_center_id: 'ribeira' } }),
  notBuilt(
    'kupora',
    [
      'confirm_loyalty_shopkeeper_login_pin',
      'fetch_user_loyalty_coupons',
      'redeem_user_loyalty_coupon',
      'send_loyalty_shopkeeper_login_pin',
      'send_user_loyalty_coupon_code_to_email',
      'swap_user_loyalty_coupon',
      'validate_loyalty_shopkeeper',
      'validate_user_loyalty_coupon',
    ],
    {
      addressInConfiguration: true,
      entry: { api_key: 'demo-kupora-key', share_link_url: '{origin}/site/vantagens/{deal_id}' },
    },
  ),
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
  // Its own kit and web page draw the indoor map: the app only hands the credentials on.
  notBuilt('mappedin', [], {
    entry: {
      client_id: 'demo-map-client',
      client_secret: 'demo-map-secret',
      search_key: 'demo-map-search-key',
      search_secret: 'demo-map-search-secret',
      language: 'pt',
      venue_slug: 'centro-da-ribeira',
      script_url: '{origin}/services/mappedin/map.js',
    },
  }),
];
