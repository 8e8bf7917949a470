/*
 * Holds back the button for a new code until the countdown to unlockTime has ended. The panel
 * sends nothing itself: it calls the callback from the notice props and closes.
 */
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { useCodeCountdown } from '@/components/timer/useCodeCountdown';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import type { LoginMobileErrorModalProps } from '@/notices/baseModalProps';
import { hideBaseModal } from '@/notices/baseModals';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { PanelButton } from './PanelButton';
import { PanelContent } from './PanelContent';
import { PanelMessage } from './PanelMessage';

/** Tells that no SMS code is sent to this number for a while, counts down and then offers a new one. */
export const LoginMobileErrorModal = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { unlockTime, onResendCodePress } = useNoticeProps<LoginMobileErrorModalProps>();
  // Both values come from one countdown, so the button's state and its label change together.
  const { isWaiting: isLocked, secondsLeft } = useCodeCountdown(unlockTime);

  // The callback runs first and is not awaited, so the panel closes without waiting for the new
  // code. Without a callback the press only closes it.
  const handlePress = () => {
    onResendCodePress?.();
    dispatch(hideBaseModal());
  };

  // While locked, the label is filled in again on each render: with 42 seconds left, 42 replaces
  // the duration placeholder.
  return (
    <PanelContent bottomSpace={15}>
      <PanelMessage
        picture={Images.icInfo}
        tintColor={Colors.pink50}
        title={text('login_mobile_error_modal_title')}
        description={text('login_mobile_error_modal_description')}
      />
      <PanelButton
        isEnabled={!isLocked}
        label={
          isLocked
            ? fillPlaceholders(text('login_mobile_error_modal_button_disable_label'), { duration: secondsLeft })
            : text('login_mobile_error_modal_button_enable_label')
        }
        onPress={handlePress}
      />
    </PanelContent>
  );
};
