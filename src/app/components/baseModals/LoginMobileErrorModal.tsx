import { useEffect, useState } from 'react';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import type { LoginMobileErrorModalProps } from '@/notices/baseModalProps';
import { hideBaseModal } from '@/notices/baseModals';
import { dayjs } from '@/services/dates';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { PanelContent } from './PanelContent';
import { PanelMessage } from './PanelMessage';
import { panelStyles } from './panelStyles';
import { useBaseModalProps } from './useBaseModalProps';

const STEP_MS = 1000;
const DEFAULT_LOCK_MS = 60000;

/** Milliseconds until codes can be asked for again; not a number when the time cannot be read. */
const readLock = (unlockTime?: string | null): number =>
  unlockTime ? dayjs(unlockTime).valueOf() - Date.now() : DEFAULT_LOCK_MS;

/** Tells that no SMS code is sent to this number for a while, counts down and then offers a new one. */
export const LoginMobileErrorModal = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { unlockTime, onResendCodePress } = useBaseModalProps<LoginMobileErrorModalProps>();
  const [remaining, setRemaining] = useState(() => readLock(unlockTime));
  const isLocked = remaining > 0;

  useEffect(() => {
    if (!isLocked) {
      return undefined;
    }
    const timer = setTimeout(() => setRemaining(remaining - STEP_MS), STEP_MS);
    return () => clearTimeout(timer);
  }, [isLocked, remaining]);

  const handlePress = () => {
    onResendCodePress?.();
    dispatch(hideBaseModal());
  };

  return (
    <PanelContent bottomSpace={15}>
      <PanelMessage
        picture={Images.icInfo}
        tintColor={Colors.pink50}
        title={text('login_mobile_error_modal_title')}
        description={text('login_mobile_error_modal_description')}
      />
      <ActionButton
        style={panelStyles.button}
        disabled={isLocked}
        color={isLocked ? Colors.gray20 : Colors.gray100}
        labelStyle={{ color: isLocked ? Colors.gray50 : Colors.gray0 }}
        label={
          isLocked
            ? text('login_mobile_error_modal_button_disable_label').replace(
              '{duration}',
              String(Math.floor(remaining / 1000)),
            )
            : text('login_mobile_error_modal_button_enable_label')
        }
        onPress={handlePress}
      />
    </PanelContent>
  );
};
