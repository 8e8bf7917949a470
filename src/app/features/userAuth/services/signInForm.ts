import { DEFAULT_COUNTRY_CODE } from '@/constants/Countries';

import { validateEmailField } from './formValidators';

/** The step of a sign-in screen. */
export const LoginStatus = {
  EMAIL_OR_MOBILE: 'email_or_mobile',
  EMAIL_PASSWORD: 'email_password',
  FORGOT_PASSWORD: 'forgot_password',
} as const;

export type LoginStatusValue = (typeof LoginStatus)[keyof typeof LoginStatus];

/** Key of the text under a wrong field; an empty one marks the field without a text, null means that it is right. */
export type Hint = string | null;

export interface SignInHints {
  email: Hint;
  /** Of the second field, which is the mobile number in the first step. */
  password: Hint;
}

const INVALID_EMAIL = 'quva_auth_login_screen_email_input_invalid_error';

const isPortugueseMobile = (mobileNumber: string) => /^9.{8}$/.test(mobileNumber);

/** The first step wants an e-mail or a mobile number, not both. All checks take e-mails without blanks around them. */
export const validateEmailOrMobileForm = (email: string, typedNumber: string, countryCode: string): SignInHints => {
  const mobileNumber = typedNumber.trim();
  if (!email && !mobileNumber) return { email: '', password: 'login_screen_fill_one_field' };
  if (email && mobileNumber) return { email: '', password: 'login_screen_fill_only_one_field' };
  if (email && !validateEmailField(email)) return { email: INVALID_EMAIL, password: null };
  if (mobileNumber && countryCode === DEFAULT_COUNTRY_CODE && !isPortugueseMobile(mobileNumber)) {
    return { email: null, password: 'quva_auth_login_screen_mobile_number_input_invalid_error' };
  }
  return { email: null, password: null };
};

/** Text keys of a sign-in screen begin with its name. */
export type SignInTexts = 'login_screen' | 'quva_auth_login_screen';

/**
 * The second step; without a password for the visitor who asks for a link. A field that the answer does not name stays
 * as it was.
 */
export const validateForm = (email: string, password: string | undefined, texts: SignInTexts): Partial<SignInHints> => {
  if (!email) return { email: `${texts}_email_input_empty_error` };
  if (password === '') return { password: `${texts}_password_input_empty_error` };
  return { email: validateEmailField(email) ? null : `${texts}_email_input_invalid_error` };
};

/** A new password can also be asked for with the address still to be typed. */
export const forgotPasswordValidateForm = (email: string): Partial<SignInHints> => ({
  email: !email || validateEmailField(email) ? null : INVALID_EMAIL,
});
