/*
 * Shows an outcome on a ResultScreen, choosing the animation from `isSuccess` and passing the
 * texts through untouched. Of its two buttons, the first hands control to the caller through
 * `onContinuePress`, while the second leaves by calling navigateMain(true) itself.
 */
import type { ReactNode } from 'react';

import { MainButton } from '@/components/buttons/MainButton';
import { ResultScreen } from '@/components/screen/ResultScreen';
import { Animations } from '@/constants/Animations';
import { Colors } from '@/constants/Colors';
import { navigateMain } from '@/navigation/navigate';
import { useText } from '@/services/useText';

interface ResultFrameProps {
  /** Absent while nobody can tell. */
  isSuccess?: boolean;
  /** A few words above the title. */
  label?: string;
  title: string;
  description: ReactNode;
  onContinuePress: () => void;
}

/** How a way through smart parking ended, with the two ways on. */
export const ResultFrame = ({ isSuccess, onContinuePress, ...texts }: ResultFrameProps) => {
  const text = useText();
  // Undefined counts as falsy and gives the error animation here, so the animation prop tests for
  // undefined first: true shows the check, false the error, undefined the clock.
  const known = isSuccess ? Animations.check : Animations.error;

  return (
    <ResultScreen
      {...texts}
      animation={isSuccess === undefined ? Animations.clock : known}
      backgroundColor={Colors.alabaster}
    >
      <MainButton
        label={text('smart_parking_register_data_success_screen_primary_continue_label')}
        onPress={onContinuePress}
      />
      <MainButton
        label={text('smart_parking_register_data_success_screen_secundary_continue_label')}
        look="plain"
        onPress={() => navigateMain(true)}
      />
    </ResultScreen>
  );
};
