import { useCallback, useState, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { MaskedTextInput, type MaskedTextInputProps } from '@/components/form/MaskedTextInput';
import { useFloatingHint } from '@/components/form/useFloatingHint';
import { AppAnimatedText } from '@/components/text/AppAnimatedText';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';

export interface MaskedFloatingLabelInputProps extends Omit<MaskedTextInputProps, 'style' | 'ref'> {
  hint?: string;
  isRequired?: boolean;
  requiredMarkColor?: ColorValue;
  /** Fonts; the colours and sizes below win over theirs. */
  hintStyle?: StyleProp<TextStyle>;
  focusHintStyle?: StyleProp<TextStyle>;
  hintColor?: ColorValue;
  focusHintColor?: ColorValue;
  hintFontSize: number;
  focusHintFontSize: number;
  /** Room above the input for the floated hint; the hint of an empty field lies as much lower. */
  focusHintHeight: number;
  underlineColor?: ColorValue;
  focusUnderlineColor?: ColorValue;
  inputStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  LeftComponent?: ReactNode;
  RightComponent?: ReactNode;
  /** Stands under the line. */
  HelpTextComponent?: ReactNode;
  refKey?: string;
  onRef?: (key: string, input: TextInput | null) => void;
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
  const [isFocused, setIsFocused] = useState(false);
  const hasValue = !!value;
  const isActive = isFocused || hasValue;
  const { between } = useFloatingHint(isActive, hasValue);

  const attachInput = useCallback(
    (input: TextInput | null) => {
      if (refKey !== undefined) {
        onRef?.(refKey, input);
      }
    },
    [refKey, onRef],
  );

  const handleFocus: TextInputProps['onFocus'] = (event) => {
    setIsFocused(true);
    onFocus?.(event);
  };

  const handleBlur: TextInputProps['onBlur'] = (event) => {
    setIsFocused(false);
    onBlur?.(event);
  };

  return (
    <View style={[{ paddingTop: focusHintHeight }, style]}>
      <AppAnimatedText
        accessible={false}
        numberOfLines={1}
        style={[
          styles.hint,
          isActive ? focusHintStyle : hintStyle,
          {
            color: isActive ? focusHintColor : hintColor,
            fontSize: between(hintFontSize, focusHintFontSize),
            transform: [{ translateY: between(focusHintHeight, 0) }],
          },
        ]}
      >
        {hint}
        {isRequired && <AppText style={requiredMarkColor != null && { color: requiredMarkColor }}> *</AppText>}
      </AppAnimatedText>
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

const styles = StyleSheet.create({
  hint: { position: 'absolute', top: 0, left: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  input: { flex: 1, minWidth: 0, padding: 0 },
});
