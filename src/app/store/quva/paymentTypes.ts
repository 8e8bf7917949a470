/** Vocabulary of the payment and parking back ends; the odd spellings of two members are known everywhere. */

export enum ProfileType {
  PERSONAL = 'personal',
  BUSINESS = 'business',
}

export enum PaymentMethodType {
  MBWAY = 'mbway',
  CREDIT_CARD = 'cc',
}

export enum PaymentMethodState {
  PENDING = 'pending',
  ACTIVE = 'active',
  CANCELED = 'canceled',
  DELETED = 'deleted',
  SUSPENDED = 'suspended',
}

export enum PaymentState {
  INITIAL = 'initial',
  PENDING = 'pending',
  PAID = 'paid',
  REFUNDED = 'refunded',
  CANCELED = 'canceled',
  FAILED = 'failed',
  PENDING_REFOUND = 'pending_refund',
  FREE = 'free',
}

export enum ParkingSessionState {
  ONGOING = 'ongoing',
  FINNISHED = 'finished',
  WAITING_PAYMENT = 'waiting_payment',
  PAYMENT_FAILED = 'payment_failed',
  ENDED = 'ended',
}

export enum DeviceType {
  ONE_SIGNAL = 'onesignal',
}
