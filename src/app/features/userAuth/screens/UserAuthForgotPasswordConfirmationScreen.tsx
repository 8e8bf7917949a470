/*
 * Tells the visitor that the mail for a new password is on its way, by filling the shared e-mail
 * confirmation view with the texts of this case. The address comes from the route, one handler
 * opens the mail app and the other leaves for the main screen.
 */
import { navigateMain } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { UserAuthEmailConfirmation } from '../components/UserAuthEmailConfirmation';
import { openEmailApp } from '../store/openEmailApp';

/** Sends the visitor to the mailbox, where the link for the new password waits. */
const UserAuthForgotPasswordConfirmationScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Optional in the route, so the view has to cope without an address.
  const { email } = useScreenParams<'UserAuthForgotPasswordConfirmation'>();

  return (
    <UserAuthEmailConfirmation
      forgotPassword
      email={email}
      title={text('forgot_password_confirmation_screen_title_label')}
      description={text('forgot_password_confirmation_screen_description_label')}
      goToAppButton={text('forgot_password_confirmation_screen_go_to_app_button')}
      openEmailApp={() => void dispatch(openEmailApp())}
      navigate={() => navigateMain()}
    />
  );
};

export default UserAuthForgotPasswordConfirmationScreen;
