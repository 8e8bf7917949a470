/*
 * Shows one link in two states, led by the countdown it is given: locked with the seconds left
 * while that runs, open to taps afterwards. It neither keeps the time nor starts the countdown
 * again on a press.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { useCodeCountdown } from '@/components/timer/useCodeCountdown';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';

import { UserAuthLink } from './UserAuthLink';

interface ResendCodeLinkProps {
  countdown: ReturnType<typeof useCodeCountdown>;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Asks for another code, and tells how long that has to wait. */
export const ResendCodeLink = ({ countdown: { isWaiting, secondsLeft }, onPress, style }: ResendCodeLinkProps) => {
  const text = useText();
  // The placeholder `duration` in the waiting text takes the seconds left.
  const label = isWaiting
    ? fillPlaceholders(text('mobile_verification_code_screen_resend_code_missing_seconds_label'), {
        duration: secondsLeft,
      })
    : text('mobile_verification_code_screen_resend_code_label');

  return <UserAuthLink isEnabled={!isWaiting} label={label} onPress={onPress} style={style} />;
};
