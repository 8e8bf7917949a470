import { Images } from '@/constants/Images';
import { AuthFlowType } from '@/constants/authFlowTypes';
import { navigateMain } from '@/navigation/navigate';
import { settle } from '@/navigation/settle';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { UserAuthEmailConfirmation } from '../components/UserAuthEmailConfirmation';
import { executeCallback, executeCallbackFromMain } from '../store/executeCallback';

/** How long the main tabs take to settle before the next screen may open. */
const SETTLING_TIME = 300;

/** The end of the sign-up: the visitor is signed in and goes on with what made them ask for an account. */
const UserAuthSignUpConfirmationScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { navigationCallbackKey, navigationCallbackParams } = useScreenParams<'UserAuthSignUpConfirmation'>();

  const goOn = async () => {
    // A booking goes on from its service. All else goes on as after a sign-in: from the screen that asked for it.
    if (navigationCallbackParams?.flowType === AuthFlowType.QUVA) {
      navigateMain();
      await settle(SETTLING_TIME);
    }
    dispatch(executeCallbackFromMain(navigationCallbackKey, navigationCallbackParams));
  };

  return (
    <UserAuthEmailConfirmation
      image={Images.icCheckCircle}
      title={text('sign_up_confirmation_screen_success_title_label')}
      description={text('sign_up_confirmation_screen_success_description_label')}
      goToAppButton={text('sign_up_confirmation_screen_success_button_label')}
      openEmailApp={() => void goOn()}
      navigate={() => dispatch(executeCallback(navigationCallbackKey, navigationCallbackParams))}
    />
  );
};

export default UserAuthSignUpConfirmationScreen;
