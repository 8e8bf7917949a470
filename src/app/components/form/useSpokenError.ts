import { useId } from 'react';

/**
 * Makes the error under a field part of what a screen reader says of the field. Phones read the hint, browsers follow
 * the reference.
 */
export const useSpokenError = (isInvalid?: boolean, errorText?: string | null) => {
  const errorId = useId();
  const text = isInvalid && errorText ? errorText : undefined;

  return {
    /** Of the text under the field. */
    errorId,
    /** Go to the text input. */
    spokenError: {
      accessibilityHint: text,
      'aria-invalid': isInvalid ? true : undefined,
      'aria-describedby': text && errorId,
    },
  };
};
