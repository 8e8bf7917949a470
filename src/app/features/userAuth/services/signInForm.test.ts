/*
 * Pins, by the text keys they return, the checks of both sign-in steps and of the request for a
 * new password.
 */
import { forgotPasswordValidateForm, validateEmailOrMobileForm, validateForm } from './signInForm';

const right = { email: null, password: null };
const invalidEmail = 'quva_auth_login_screen_email_input_invalid_error';
const invalidMobile = { email: null, password: 'quva_auth_login_screen_mobile_number_input_invalid_error' };

// A Portuguese number needs nine characters, the first a 9, once blanks around it are trimmed. So
// a leading 8, eight digits and ten digits fail, while a lone 8 passes for ES, where no format is
// checked.
it.each([
  ['', '', 'PT', { email: '', password: 'login_screen_fill_one_field' }],
  ['', '  ', 'PT', { email: '', password: 'login_screen_fill_one_field' }],
  ['a@b.pt', '912345678', 'PT', { email: '', password: 'login_screen_fill_only_one_field' }],
  ['a@b', '', 'PT', { email: invalidEmail, password: null }],
  ['a@b.pt', '', 'PT', right],
  ['', ' 912345678 ', 'PT', right],
  ['', '812345678', 'PT', invalidMobile],
  ['', '91234567', 'PT', invalidMobile],
  ['', '9123456789', 'PT', invalidMobile],
  ['', '8', 'ES', right],
])('the first step finds in "%s" and "%s" (%s): %j', (email, mobileNumber, country, found) => {
  expect(validateEmailOrMobileForm(email, mobileNumber, country)).toEqual(found);
});

it('asks for a password unless a link will do, and for an e-mail unless it is forgotten with the password', () => {
  // Both fields are empty, yet only the e-mail is named: the first fault found ends the check.
  expect(validateForm('', '', 'login_screen')).toEqual({ email: 'login_screen_email_input_empty_error' });
  expect(validateForm('a@b.pt', '', 'login_screen')).toEqual({ password: 'login_screen_password_input_empty_error' });
  // A blank counts as a password, since only the empty text is taken as missing; undefined skips
  // that check.
  expect(validateForm('a@b.pt', ' ', 'login_screen')).toEqual({ email: null });
  expect(validateForm('a@b.pt', undefined, 'login_screen')).toEqual({ email: null });
  expect(validateForm('a@b', undefined, 'quva_auth_login_screen')).toEqual({ email: invalidEmail });
  expect(forgotPasswordValidateForm('')).toEqual({ email: null });
  expect(forgotPasswordValidateForm('a@b')).toEqual({ email: invalidEmail });
});
