/** What the fields of the account forms accept. Callers trim what they want trimmed. */

export const validateEmailField = (email: string): boolean => /^.+@.+\..+$/.test(email);

/** At least 8 characters, among them a small letter, a capital, a digit and one that is none of these. */
export const validatePasswordField = (password: string): boolean =>
  password.length >= 8 && [/[a-z]/, /[A-Z]/, /[0-9]/, /[^a-zA-Z0-9]/].every((kind) => kind.test(password));

export const validateConfirmPasswordField = (password: string, confirmation: string): boolean =>
  password === confirmation;
