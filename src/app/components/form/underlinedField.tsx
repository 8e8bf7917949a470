import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { FloatingLabelInput, type FloatingLabelInputProps } from '@/components/form/FloatingLabelInput';
import { FormErrorHint } from '@/components/form/FormErrorHint';
import { usePasswordEye } from '@/components/form/usePasswordEye';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

export interface FormInputProps extends FloatingLabelInputProps {
  /** Lets the error text show; this field's colours stay as they are. */
  isInvalid?: boolean;
  /** Stands inside the box, under the text. */
  errorText?: string | null;
}

/** The bordered field with a light hint that turns bold when it floats. */
export const FormInput = memo(function FormInput({
  isPasswordField,
  isInvalid,
  errorText,
  ...rest
}: FormInputProps) {
  const selectionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  const passwordEye = usePasswordEye(isPasswordField);

  return (
    <FloatingLabelInput
      HelpTextComponent={
        isInvalid && !!errorText && <FormErrorHint style={FormInputStyles.errorHint}>{errorText}</FormErrorHint>
      }
      focusHintStyle={FormInputStyles.focusHintStyle}
      hintStyle={FormInputStyles.hintStyle}
      inputStyle={FormInputStyles.inputStyle}
      selectionColor={selectionColor}
      {...passwordEye}
      {...rest}
    />
  );
});

export const FormInputStyles = StyleSheet.create({
  hintStyle: { ...fonts.lato.light, lineHeight: 23 },
  focusHintStyle: { ...fonts.lato.bold, lineHeight: 30 },
  inputStyle: { ...fonts.lato.regular, fontSize: 18, lineHeight: 23, height: 30, color: Colors.mineShaft1 },
  showPasswordButtonContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 16,
  },
  errorHint: { marginTop: 8, marginLeft: 10 },
});
