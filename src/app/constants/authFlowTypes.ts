/** Which feature waits for a sign-in: the `flowType` of a navigation callback. Mailed links carry these words. */
export const AuthFlowType = {
  STANDARD: 'standard',
  APPLY_COUPON: 'apply_coupon',
  ONBOARDING: 'onboarding',
  MAIN: 'main',
  DEAL_AND_REWARDS: 'deal_and_rewards',
  SMART_PARKING: 'smart_parking',
  ROVANTA: 'rovanta',
  ROVANTA_ASSOCIATE_CARD: 'rovanta_associate_card',
  CHRISTMAS: 'christmas',
  HOSPITAL_TEDDORA: 'hospital_teddora',
  CHRISTMAS_QUEUE: 'christmas_queue',
  HOSPITAL_TEDDORA_QUEUE: 'hospital_teddora_queue',
  TARZIO: 'tarzio',
  GIFT_CARD: 'gift_card',
  SCAN_RECEIPTS: 'scan_receipts',
  BABY_STROLLER: 'baby_stroller',
  QUVA: 'quva',
} as const;

export type AuthFlow = (typeof AuthFlowType)[keyof typeof AuthFlowType];

/** How a flow ended: the `flowResultType` of a navigation callback. */
export const AuthFlowResultType = {
  LOGIN: 'login',
  FORGOT_PASSWORD: 'forgot_password',
  SIGN_UP_CONFIRMATION: 'sign_up_confirmation',
  /** A payment was given up to book anew. */
  NEW_BOOKING: 'new_booking',
} as const;

export type AuthFlowResult = (typeof AuthFlowResultType)[keyof typeof AuthFlowResultType];
