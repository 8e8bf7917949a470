/*
 * Shows an account error over the whole screen, with a button back to the main screen. When the
 * route carries a sign-up that still awaits confirmation, a second button sends the mail again,
 * and on success a dialog leads on to the screen where its code is typed. The callback key and
 * parameters of the waiting flow travel along, so that flow can continue after the confirmation.
 */
import { ErrorPlaceholder } from '@/components/placeholders/ErrorPlaceholder';
import { navigateMain, navigateUserAuthSignUpEmailCodeConfirmation } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { hideDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { addPushTag } from '@/services/push';
import { decodeOrKeep } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import type { UnconfirmedSignUp } from '../routeParams';
import { userService } from '../services/userService';
import { afterSignUp } from '../store/authFlow';

/** Takes the whole screen for an error of the account flows. */
const GenericErrorsScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { description, data, useTwoFactorToken } = useScreenParams<'GenericErrors'>();

  const resendEmailConfirmation = async ({
    email,
    navigationCallbackKey,
    navigationCallbackParams,
  }: UnconfirmedSignUp) => {
    // The e-mail is decoded only for this request; the navigation below passes it on as it
    // arrived.
    const { isSuccessful } = await dispatch(
      underLoading(userService.resendConfirmSignUp(decodeOrKeep(email), '', useTwoFactorToken)),
    );
    // A failed request stops here, so neither the push tag nor the success dialog follows.
    if (!isSuccessful) return;
    addPushTag('register');
    // Runs when the dialog's button is pressed. It opens the code screen first and then hides the
    // dialog, which would otherwise stay open in the store.
    const enterCode = () => {
      navigateUserAuthSignUpEmailCodeConfirmation({
        navigationCallbackKey,
        navigationCallbackParams: afterSignUp(navigationCallbackParams, email),
        email,
        unlockTime: '',
      });
      dispatch(hideDialog());
    };
    dispatch(
      showMessageDialog(
        text('sign_up_confirmation_screen_send_code_success'),
        undefined,
        text('edit_profile_success_dialog_button'),
        enterCode,
      ),
    );
  };

  return (
    <ErrorPlaceholder
      description={description}
      buttonLabel={text('quva_booking_result_screen_dismiss_button')}
      onButtonPress={() => navigateMain(true)}
      secondButtonLabel={data && text('generic_error_dialog_resend_email_button_label')}
      onSecondButtonPress={() => data && void resendEmailConfirmation(data)}
    />
  );
};

export default GenericErrorsScreen;
