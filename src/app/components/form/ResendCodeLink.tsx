import type { StyleProp, ViewStyle } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import type { useCodeCountdown } from '@/components/timer/useCodeCountdown';
import { Colors } from '@/constants/Colors';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';

export interface ResendCodeProps {
  /** Until it has run out there is no other code; without one, another can be asked for at any time. */
  countdown?: Pick<ReturnType<typeof useCodeCountdown>, 'isWaiting' | 'secondsLeft'>;
  /** Stands there in any case, in place of the usual words that also tell the seconds left. */
  resendLabel?: string;
  onResendPress: () => void;
}

interface ResendCodeLinkProps extends ResendCodeProps {
  style?: StyleProp<ViewStyle>;
}

/** Asks for another code, and tells how long that has to wait. */
export const ResendCodeLink = ({ countdown, resendLabel, onResendPress, style }: ResendCodeLinkProps) => {
  const text = useText();
  const isWaiting = countdown?.isWaiting === true;
  const usualLabel = isWaiting
    ? fillPlaceholders(text('mobile_verification_code_screen_resend_code_missing_seconds_label'), {
        duration: countdown.secondsLeft,
      })
    : text('mobile_verification_code_screen_resend_code_label');

  return (
    <TextLink
      disabledColor={resendLabel === undefined ? undefined : Colors.gray20}
      isEnabled={!isWaiting}
      label={resendLabel ?? usualLabel}
      onPress={onResendPress}
      style={style}
    />
  );
};
