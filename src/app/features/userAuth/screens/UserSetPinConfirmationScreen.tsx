/*
 * Shows that the PIN was set and, on the press of the button, hands the callback key and params of
 * the route to executeCallback, so that the interrupted flow goes on.
 */
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { UserAuthEmailConfirmation } from '../components/UserAuthEmailConfirmation';
import { executeCallback } from '../store/executeCallback';

/**
 * Fills the navigate prop with a function that does nothing, which leaves the button as the one
 * way this screen continues the flow.
 */
const stay = () => undefined;

/** Tells that the new PIN counts. */
const UserSetPinConfirmationScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { navigationCallbackKey, navigationCallbackParams } = useScreenParams<'UserSetPinConfirmation'>();

  return (
    <UserAuthEmailConfirmation
      title={text('user_set_pin_confirmation_screen_title')}
      description={text('user_set_pin_confirmation_screen_subtitle')}
      goToAppButton={text('user_set_pin_confirmation_screen_button_label')}
      openEmailApp={() => dispatch(executeCallback(navigationCallbackKey, navigationCallbackParams))}
      navigate={stay}
    />
  );
};

export default UserSetPinConfirmationScreen;
