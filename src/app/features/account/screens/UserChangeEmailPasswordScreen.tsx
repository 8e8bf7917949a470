/*
 * Picks the form by the isEmail parameter; the strict comparison means that a missing value leads
 * to the password form.
 */
import { useScreenParams } from '@/navigation/useScreenParams';

import { ChangeEmailForm } from '../components/ChangeEmailForm';
import { ChangePasswordForm } from '../components/ChangePasswordForm';

/** What the visitor signs in with. */
const UserChangeEmailPasswordScreen = () =>
  useScreenParams<'UserChangeEmailPassword'>().isEmail === true ? <ChangeEmailForm /> : <ChangePasswordForm />;

export default UserChangeEmailPasswordScreen;
