/*
 * Gives the masked floating-label input the look of the underlined form fields, with colours that
 * follow the error state.
 */
import { memo } from 'react';

import {
  MaskedFloatingLabelInput,
  type MaskedFloatingLabelInputProps,
} from '@/components/form/MaskedFloatingLabelInput';
import { useUnderlinedFieldLook, type UnderlinedFieldProps } from '@/components/form/underlinedField';
import { Colors } from '@/constants/Colors';

/**
 * Partial, since the sizes that the inner input requires are filled in below.
 */
export type FormMaskedInputProps = Partial<MaskedFloatingLabelInputProps> & UnderlinedFieldProps;

/** The underlined field of forms, for amounts and other masked texts. */
export const FormMaskedInput = memo(function FormMaskedInput({
  isPasswordField,
  isInvalid,
  errorText,
  ...rest
}: FormMaskedInputProps) {
  // The three props taken out above reach the input only through this look; the remaining ones are
  // spread last and so override it.
  const look = useUnderlinedFieldLook({ isPasswordField, isInvalid, errorText });

  return (
    <MaskedFloatingLabelInput
      {...look}
      focusHintColor={isInvalid ? Colors.monza2 : look.selectionColor}
      focusHintFontSize={12}
      focusHintHeight={20}
      focusUnderlineColor={Colors.alto4}
      hintColor={Colors.doveGray1}
      hintFontSize={18}
      underlineColor={Colors.alto4}
      {...rest}
    />
  );
});
