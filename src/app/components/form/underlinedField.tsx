/*
 * Dresses the shared text input in a second set of fonts, with the theme's action colour for the
 * selection. A hook gathers the styles, the error line, its spoken counterpart and the password
 * eye into one object of props. The component spreads that object onto the input, followed by the
 * caller's own props.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { FloatingLabelInput, type FloatingLabelInputProps } from '@/components/form/FloatingLabelInput';
import { FormErrorHint } from '@/components/form/FormErrorHint';
import { showPasswordButtonContainer, usePasswordEye } from '@/components/form/usePasswordEye';
import { useSpokenError } from '@/components/form/useSpokenError';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

export interface UnderlinedFieldProps {
  isPasswordField?: boolean;
  /** Lets the error text show. */
  isInvalid?: boolean;
  /**
   * Stays unseen until `isInvalid` is set too; `isInvalid` without a text marks the field for
   * screen readers but adds no line.
   */
  errorText?: string | null;
}

/** What gives a field the look of this family. */
export const useUnderlinedFieldLook = ({ isPasswordField, isInvalid, errorText }: UnderlinedFieldProps) => {
  const selectionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  const passwordEye = usePasswordEye(isPasswordField);
  const { errorId, spokenError } = useSpokenError(isInvalid, errorText);

  // The eye's part is an empty object for other fields, so it adds neither `secureTextEntry` nor a
  // `RightComponent` there.
  return {
    hintStyle: FormInputStyles.hintStyle,
    focusHintStyle: FormInputStyles.focusHintStyle,
    inputStyle: FormInputStyles.inputStyle,
    selectionColor,
    HelpTextComponent: isInvalid && !!errorText && (
      <FormErrorHint id={errorId} style={FormInputStyles.errorHint}>
        {errorText}
      </FormErrorHint>
    ),
    ...spokenError,
    ...passwordEye,
  };
};

export type FormInputProps = FloatingLabelInputProps & UnderlinedFieldProps;

/** The bordered field with a light hint that turns bold when it floats. Its colours stay while it is invalid. */
export const FormInput = memo(function FormInput({ isPasswordField, isInvalid, errorText, ...rest }: FormInputProps) {
  // These three are taken out of the props first, so they shape the look without reaching the
  // input themselves.
  const look = useUnderlinedFieldLook({ isPasswordField, isInvalid, errorText });
  // The caller's props come last and win: a `RightComponent` of its own replaces the eye, a
  // `HelpTextComponent` the error line.
  return <FloatingLabelInput {...look} {...rest} />;
});

export const FormInputStyles = StyleSheet.create({
  hintStyle: { ...fonts.lato.light, lineHeight: 23 },
  focusHintStyle: { ...fonts.lato.bold, lineHeight: 30 },
  inputStyle: { ...fonts.lato.regular, fontSize: 18, lineHeight: 23, height: 30, color: Colors.mineShaft1 },
  showPasswordButtonContainer,
  errorHint: { marginTop: 8, marginLeft: 10 },
});
