import type { StyleProp, ViewStyle } from 'react-native';

import { useText } from '@/services/useText';

import { UserAuthLink } from './UserAuthLink';
import type { useCodeCountdown } from './useCodeCountdown';

interface ResendCodeLinkProps {
  countdown: ReturnType<typeof useCodeCountdown>;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Asks for another code, and tells how long that has to wait. */
export const ResendCodeLink = ({ countdown: { isWaiting, secondsLeft }, onPress, style }: ResendCodeLinkProps) => {
  const text = useText();
  const waitingLabel = text('mobile_verification_code_screen_resend_code_missing_seconds_label');
  const label = isWaiting
    ? waitingLabel.replace('{duration}', String(secondsLeft))
    : text('mobile_verification_code_screen_resend_code_label');

  return <UserAuthLink isEnabled={!isWaiting} label={label} onPress={onPress} style={style} />;
};
