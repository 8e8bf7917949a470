import { Images } from '@/constants/Images';
import { navigateMain, navigateShoppingServicesListDetails } from '@/navigation/navigate';
import type { navigateUserAuthSignUpConfirmation } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { UserAuthEmailConfirmation } from '../components/UserAuthEmailConfirmation';
import { useScreenParams } from '@/navigation/useScreenParams';
import { AuthFlowResultType, AuthFlowType, getExtraData } from '../store/authFlow';
import { executeCallback } from '../store/executeCallback';

/** How long the main tabs take to settle before the next screen may open. */
const SETTLING_TIME = 300;

/** The end of the sign-up: the visitor is signed in and goes on with what made them ask for an account. */
const UserAuthSignUpConfirmationScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { navigationCallbackKey, navigationCallbackParams } = useScreenParams<typeof navigateUserAuthSignUpConfirmation>();

  const goOn = () => {
    const { data } = getExtraData(navigationCallbackParams);
    navigateMain();
    setTimeout(() => {
      if (navigationCallbackParams?.flowType === AuthFlowType.QUVA && data) {
        dispatch(navigateShoppingServicesListDetails({ data }));
      } else {
        dispatch(
          executeCallback(navigationCallbackKey, {
            ...navigationCallbackParams,
            flowResultType: AuthFlowResultType.LOGIN,
          }),
        );
      }
    }, SETTLING_TIME);
  };

  return (
    <UserAuthEmailConfirmation
      image={Images.icCheckCircle}
      title={text('sign_up_confirmation_screen_success_title_label')}
      description={text('sign_up_confirmation_screen_success_description_label')}
      goToAppButton={text('sign_up_confirmation_screen_success_button_label')}
      openEmailApp={goOn}
      navigate={() => dispatch(executeCallback(navigationCallbackKey, navigationCallbackParams))}
    />
  );
};

export default UserAuthSignUpConfirmationScreen;
