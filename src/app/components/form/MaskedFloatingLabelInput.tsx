/*
 * Lays a hint over an empty masked input and floats it above the text once the field is active.
 * The floating-field hook supplies the state, the animated values and the handlers; the handlers
 * and the ref go to the input, and the animated values move and resize the hint.
 */
import { StyleSheet, View, type ColorValue } from 'react-native';

import { FloatingHint, useFloatingField, type FloatingFieldProps } from '@/components/form/floatingField';
import { MaskedTextInput, type MaskedTextInputProps } from '@/components/form/MaskedTextInput';
import { Colors } from '@/constants/Colors';

/**
 * The input's own `style` and `ref` are left out because `inputStyle` and the hook's `attachInput`
 * take their place.
 */
export interface MaskedFloatingLabelInputProps extends FloatingFieldProps, Omit<MaskedTextInputProps, 'style' | 'ref'> {
  hintColor?: ColorValue;
  focusHintColor?: ColorValue;
  hintFontSize: number;
  focusHintFontSize: number;
  /** Room above the input for the floated hint; the hint of an empty field lies as much lower. */
  focusHintHeight: number;
  underlineColor?: ColorValue;
  focusUnderlineColor?: ColorValue;
}

/** An underlined field with a floating hint over a masked text. */
export const MaskedFloatingLabelInput = ({
  hint,
  value,
  isRequired,
  requiredMarkColor,
  hintStyle,
  focusHintStyle,
  hintColor,
  focusHintColor,
  hintFontSize,
  focusHintFontSize,
  focusHintHeight,
  underlineColor,
  focusUnderlineColor,
  inputStyle,
  style,
  LeftComponent,
  RightComponent,
  HelpTextComponent,
  refKey,
  onRef,
  onFocus,
  onBlur,
  ...rest
}: MaskedFloatingLabelInputProps) => {
  // The caller's focus and blur callbacks go through the hook, and its handlers stand after the
  // spread props on the input, so that nothing replaces them. The hint goes by `isActive`, the
  // underline by `isFocused`.
  const { isActive, isFocused, between, attachInput, handleFocus, handleBlur } = useFloatingField({
    value,
    refKey,
    onRef,
    onFocus,
    onBlur,
  });

  // The padding keeps room for the floated hint, so the input does not jump. With a
  // `focusHintHeight` of 20 the idle hint is moved down by 20, onto the input's row, and the
  // active one by 0, into the padding. The hint is drawn before the row, so the input lies on top
  // of it.
  return (
    <View style={[{ paddingTop: focusHintHeight }, style]}>
      <FloatingHint
        hint={hint}
        isRequired={isRequired}
        requiredMarkColor={requiredMarkColor}
        style={[
          styles.hint,
          isActive ? focusHintStyle : hintStyle,
          {
            color: isActive ? focusHintColor : hintColor,
            fontSize: between(hintFontSize, focusHintFontSize),
            transform: [{ translateY: between(focusHintHeight, 0) }],
          },
        ]}
      />
      <View style={[styles.row, { borderBottomColor: isFocused ? focusUnderlineColor : underlineColor }]}>
        {LeftComponent}
        <MaskedTextInput
          accessibilityLabel={hint}
          {...rest}
          onBlur={handleBlur}
          onFocus={handleFocus}
          ref={attachInput}
          style={[inputStyle, styles.input]}
          underlineColorAndroid={Colors.transparent}
          value={value}
        />
        {RightComponent}
      </View>
      {HelpTextComponent}
    </View>
  );
};

/**
 * A `minWidth` of 0 lets a long text shrink beside the side components. These input styles come
 * after `inputStyle`, so a caller cannot change flex or padding there.
 */
const styles = StyleSheet.create({
  hint: { position: 'absolute', top: 0, left: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  input: { flex: 1, minWidth: 0, padding: 0 },
});
