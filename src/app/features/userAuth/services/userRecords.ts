import type { User } from '@/store/user/userRecords';

/** The visitor's account as the user-account service sends and takes it; what the app keeps is in `@/store/records`. */

export const UserGender = { MALE: 'Male', FEMALE: 'Female', NOT_INFORMED: 'NotInformed' } as const;

export const UserMaritalStatus = {
  SINGLE: 'Single',
  MARRIED: 'Married',
  DIVORCED: 'Divorced',
  WIDOWED: 'Widowed',
} as const;

export const CouponStatus = { VALID: 'Valid', USED: 'Used', REDEEMED: 'Redeemed', REFUNDED: 'Refunded' } as const;

/** The account record as it is sent: genders and civil statuses are numbers, and 0 is one of them. */
export interface UserDTO extends Omit<User, 'gender' | 'maritalStatus' | 'fullName'> {
  gender?: number;
  maritalStatus?: number;
}

export interface LoginUserResponseDTO {
  id: string;
  tokenUser: string;
  countryCode?: string;
  phoneNumber?: string;
  isPlazanetUser?: boolean;
  phoneAlreadyExists?: boolean;
}

export interface LoginMobileResponseDTO {
  unlock_time?: string;
  token?: string;
}

/** The answer of a step that sends a code by SMS. */
export interface LoginMobileResponseModel {
  /** Date-time from which another code can be asked for. */
  unlockTime?: string;
  otpInput?: string;
}

export interface SignUpConfirmationUserResponseDTO {
  id: string;
  tokenUser: string;
}

export interface SignUpConfirmationUserResponse {
  id: string;
  token: string;
}

/** The edited account and the visitor's own token. Fields that the service does not take are left out. */
export type EditUser = Partial<User> & { tokenUser: string };

type EditableField =
  | 'name'
  | 'surname'
  | 'gender'
  | 'maritalStatus'
  | 'phoneNumber'
  | 'postalCode'
  | 'locality'
  | 'dateOfBirth'
  | 'newsletter'
  | 'smsUnsubscribe';

export interface EditUserDTO extends Pick<UserDTO, EditableField> {
  email?: string;
  tokenUser: string;
}

export interface SignUpUser extends Partial<Omit<User, 'id' | 'email' | 'fullName'>> {
  email: string;
  password: string;
  /** Link that the confirmation mail opens; empty when the mail carries a code. */
  uri: string;
  useTwoFactorToken: boolean;
}

export interface SignUpUserDTO extends Omit<EditUserDTO, 'tokenUser' | 'email'> {
  email: string;
  password: string;
  uri: string;
  useTwoFactorToken: boolean;
}

/** Where a visitor without an account agreed to be written to. */
export interface SimpleRegistration {
  email?: string;
  countryCode?: string;
  phoneNumber?: string;
  source?: string;
}
