import { memo } from 'react';

import { FormErrorHint } from '@/components/form/FormErrorHint';
import {
  MaskedFloatingLabelInput,
  type MaskedFloatingLabelInputProps,
} from '@/components/form/MaskedFloatingLabelInput';
import { FormInputStyles } from '@/components/form/underlinedField';
import { usePasswordEye } from '@/components/form/usePasswordEye';
import { Colors } from '@/constants/Colors';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

export interface FormMaskedInputProps extends Partial<MaskedFloatingLabelInputProps> {
  isPasswordField?: boolean;
  isInvalid?: boolean;
  /** Shown under the line while the field is invalid. */
  errorText?: string | null;
}

/** The underlined field of forms, for amounts and other masked texts. */
export const FormMaskedInput = memo(function FormMaskedInput({
  isPasswordField,
  isInvalid,
  errorText,
  ...rest
}: FormMaskedInputProps) {
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  const passwordEye = usePasswordEye(isPasswordField);

  return (
    <MaskedFloatingLabelInput
      HelpTextComponent={
        isInvalid && !!errorText && <FormErrorHint style={FormInputStyles.errorHint}>{errorText}</FormErrorHint>
      }
      focusHintColor={isInvalid ? Colors.monza2 : actionColor}
      focusHintFontSize={12}
      focusHintHeight={20}
      focusHintStyle={FormInputStyles.focusHintStyle}
      focusUnderlineColor={Colors.alto4}
      hintColor={Colors.doveGray1}
      hintFontSize={18}
      hintStyle={FormInputStyles.hintStyle}
      inputStyle={FormInputStyles.inputStyle}
      selectionColor={actionColor}
      underlineColor={Colors.alto4}
      {...passwordEye}
      {...rest}
    />
  );
});
