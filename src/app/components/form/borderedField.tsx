/*
 * Renders a labelled text input inside a wrapper that also holds its error line, and offers a
 * button to empty it. The caller's style is split: its layout part goes on the wrapper, the rest
 * on the input. The value is not kept here; typing and clearing both go out through the caller's
 * `onChangeText`, and the new text returns as `value`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { FloatingLabelInput, type FloatingLabelInputProps } from '@/components/form/FloatingLabelInput';
import { FormErrorHint } from '@/components/form/FormErrorHint';
import { splitLayoutStyle } from '@/components/form/layoutStyle';
import { showPasswordButtonContainer } from '@/components/form/usePasswordEye';
import { useSpokenError } from '@/components/form/useSpokenError';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';

export interface FormInputProps extends FloatingLabelInputProps {
  isInvalid?: boolean;
  /** Shown under the box while the field is invalid. */
  errorText?: string | null;
  /** Lets a field that says whether it is editable show the clear button too. */
  showClearButton?: boolean | null;
}

/** The field of most forms. */
export const FormInput = memo(function FormInput({
  isInvalid,
  errorText,
  showClearButton,
  editable,
  RightComponent,
  style,
  ...rest
}: FormInputProps) {
  // Read without being taken out of `rest`, so the input below still receives all three.
  const { value, countryName, onChangeText } = rest;
  const { layout, look } = splitLayoutStyle(style);
  const { errorId, spokenError } = useSpokenError(isInvalid, errorText);
  // Without `editable`, having no `countryName` is enough. Once `editable` is given, even as true,
  // `showClearButton` has to come with it.
  const isClearable = editable == null ? !countryName : showClearButton != null;

  const clearButton = !!value && isClearable && (
    <IconButton
      // Which field it clears: a form has several of them.
      accessibilityHint={rest.hint}
      icon={Images.icErrorCircle}
      size={20}
      color={Colors.gray80}
      onPress={() => onChangeText?.('')}
      style={FormInputStyles.showPasswordButtonContainer}
      testID="clear-button"
    />
  );

  // Props before `{...rest}` give way to the caller's of the same name; those after it are settled
  // here. A null `RightComponent` lets the clear button in, while `false` keeps the place empty.
  return (
    <View style={layout}>
      <FloatingLabelInput
        focusHintStyle={FormInputStyles.focusHintStyle}
        hasError={isInvalid}
        hintStyle={FormInputStyles.hintStyle}
        inputStyle={FormInputStyles.inputStyle}
        selectionColor={Colors.gray90}
        {...spokenError}
        {...rest}
        RightComponent={RightComponent ?? clearButton}
        editable={editable ?? true}
        style={look}
      />
      {isInvalid && !!errorText && (
        <FormErrorHint id={errorId} style={FormInputStyles.errorHint}>
          {errorText}
        </FormErrorHint>
      )}
    </View>
  );
});

/**
 * `FormInput` reads these only while rendering, so they can stand below it.
 */
export const FormInputStyles = StyleSheet.create({
  hintStyle: { ...fonts.lato.regular },
  focusHintStyle: { ...fonts.lato.medium, fontSize: 11, color: Colors.gray90 },
  inputStyle: { ...fonts.lato.medium, fontSize: 16, lineHeight: 20, color: Colors.gray90 },
  showPasswordButtonContainer,
  errorHint: { marginTop: 8 },
});
