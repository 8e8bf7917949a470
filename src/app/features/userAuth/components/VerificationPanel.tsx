/*
 * Connects the state and handlers of a verification gate to the general code form, adding only the
 * texts. It holds no state: the typed code lives in the gate, going back closes the gate, and the
 * title props pass straight through to the form.
 */
import { CodeForm } from '@/components/form/CodeForm';
import type { FormScreenProps } from '@/components/form/FormScreen';
import { useText } from '@/services/useText';

import type { useVerificationGate } from './useVerificationGate';

interface VerificationPanelProps extends Pick<FormScreenProps, 'title' | 'miniTitle'> {
  /**
   * Must be the same gate object whose `isAskingForCode` the screen reads; a second call of the
   * hook would have its own code and status.
   */
  gate: ReturnType<typeof useVerificationGate>;
}

/** Takes the place of a screen while its visitor types the code that opens the gate. */
export const VerificationPanel = ({ gate, ...header }: VerificationPanelProps) => {
  const text = useText();
  return (
    <CodeForm
      {...header}
      buttonLabel={text('mobile_register_screen_login_button_label')}
      code={gate.code}
      description={text('mobile_verification_code_screen_description')}
      hasHighButton
      heading={text('mobile_verification_code_screen_title')}
      onBackPress={gate.close}
      onCodeChange={gate.setCode}
      onConfirm={gate.onMobileVerificationPress}
      onResendPress={gate.onResendCodePress}
    />
  );
};
