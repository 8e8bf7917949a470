import type { Country } from '@/constants/Countries';
import type {
  ParkingSessionState,
  PaymentMethodState,
  PaymentMethodType,
  PaymentState,
  ProfileType,
} from '@/store/quva/paymentTypes';

export interface VisitorLicensePlate {
  uuid: string;
  plateNumber: string;
  countryCode?: string;
  name?: string;
}

export interface VisitorBillingProfile {
  id?: string | number;
  uuid?: string;
  profileType?: `${ProfileType}`;
  default?: boolean;
  name?: string;
  vatNumber?: string;
  address?: string;
  locality?: string;
  postalCode?: string;
  countryCode?: string;
  email?: string;
  phoneNumber?: string;
  createdAt?: string;
  updatedAt?: string;
}

/** Kept exactly as the back end sends it. */
export interface VisitorPaymentMethod {
  uuid: string;
  payment_method_type: `${PaymentMethodType}`;
  state: `${PaymentMethodState}`;
  default?: boolean;
  params?: { phone_number?: string; country_code?: string };
  display_hints?: { display_name?: string };
  /** Only in the answer that creates a card. */
  authorization_info?: { form_context: string; transaction_id: string };
}

export interface ParkingSession {
  uuid: string;
  state: `${ParkingSessionState}`;
  licensePlate?: string;
  licensePlateCountryCode?: string;
  startedAt?: string;
  endedAt?: string;
  /** Euros */
  amount?: number | string;
  amountNet?: number | string;
  amountTaxes?: number | string;
  rovantaDiscountAmount?: number | string;
  payment?: { state: `${PaymentState}`; payment_method?: VisitorPaymentMethod };
  paymentMethod?: VisitorPaymentMethod;
  billingProfile?: VisitorBillingProfile;
  invoice?: unknown;
  visitor?: unknown;
  isSuccessful?: unknown;
  createdAt?: string;
  updatedAt?: string;
}

export interface RovantaCard {
  uuid: string;
  [field: string]: unknown;
}

export interface SmartParkingRegisterState {
  userEmail: string;
  isRegistered: boolean;
}

/** A first registration whose payment method waits for its approval, with whole countries as the form holds them. */
export interface UserSmartParkingDataRegister {
  licensePlate?: { name?: string; plateNumber?: string; countryCode?: Country };
  billingData?: {
    isChecked?: boolean;
    profileType?: `${ProfileType}`;
    name?: string;
    vatNumber?: string;
    countryCode?: Country;
    email?: string;
  };
  paymentMethodData?: { type?: `${PaymentMethodType}`; phoneNumber?: string; countryPrefix?: Country };
  /** Whose it is; records of former versions do not tell. */
  userEmail?: string;
}
