import { useCallback, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  StyleSheet,
  TouchableOpacity,
  View,
  type ColorValue,
  type StyleProp,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { CountryChip } from '@/components/form/CountryChip';
import { useFloatingHint } from '@/components/form/useFloatingHint';
import { AppImage } from '@/components/image/AppImage';
import { AppAnimatedText } from '@/components/text/AppAnimatedText';
import { AppText } from '@/components/text/AppText';
import { AppTextInput } from '@/components/text/AppTextInput';
import { Colors } from '@/constants/Colors';
import type { Country } from '@/constants/Countries';
import { Images } from '@/constants/Images';
import { IS_IOS } from '@/constants/platform';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';

export interface FloatingLabelInputProps extends Omit<TextInputProps, 'style'> {
  hint?: string;
  /** Adds " *" behind the hint. */
  isRequired?: boolean;
  /** Colour of that mark; the hint's own without it. */
  requiredMarkColor?: ColorValue;
  hasError?: boolean;
  /** Font of the hint in the empty field, and of the floated one; their colours and sizes do not count. */
  hintStyle?: StyleProp<TextStyle>;
  focusHintStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** Of the outer box: margins and the like. */
  style?: StyleProp<ViewStyle>;
  /** Masks the entry until the eye is tapped; the eye replaces `RightComponent`. */
  isPasswordField?: boolean;
  LeftComponent?: ReactNode;
  RightComponent?: ReactNode;
  /** Stands inside the box, under the input. */
  HelpTextComponent?: ReactNode;
  /** Takes every tap on the field instead of the text input; the country chips keep theirs. */
  onPress?: () => void;
  refKey?: string;
  onRef?: (key: string, input: TextInput | null) => void;
  /** Shows a chip with flag and dialling prefix. */
  countryCode?: Country | null;
  onCountryCodePress?: () => void;
  /** Shows a chip with the flag alone. */
  countryName?: Country | null;
  /** Also runs in place of editing when the field is tapped. */
  onCountryNamePress?: () => void;
}

/** A bordered field whose hint lies in the empty box and floats above the text. */
export const FloatingLabelInput = ({
  hint,
  value,
  isRequired,
  requiredMarkColor,
  hasError = false,
  hintStyle,
  focusHintStyle,
  inputStyle,
  style,
  editable,
  isPasswordField,
  secureTextEntry,
  LeftComponent,
  RightComponent,
  HelpTextComponent,
  onPress,
  refKey,
  onRef,
  onFocus,
  onBlur,
  countryCode,
  onCountryCodePress,
  countryName,
  onCountryNamePress,
  ...rest
}: FloatingLabelInputProps) => {
  const [isFocused, setIsFocused] = useState(false);
  const [isPasswordShown, setIsPasswordShown] = useState(false);
  const input = useRef<TextInput>(null);
  const hasValue = !!value;
  const isActive = isFocused || hasValue;
  const { between } = useFloatingHint(isActive, hasValue);

  const attachInput = useCallback(
    (attached: TextInput | null) => {
      input.current = attached;
      if (refKey !== undefined) {
        onRef?.(refKey, attached);
      }
    },
    [refKey, onRef],
  );

  const handleFocus: TextInputProps['onFocus'] = (event) => {
    if (countryName && onCountryNamePress) {
      onCountryNamePress();
      // The picker took the tap; a field that kept the focus would not notice the next one.
      input.current?.blur();
      return;
    }
    setIsFocused(true);
    onFocus?.(event);
  };

  const handleBlur: TextInputProps['onBlur'] = (event) => {
    setIsFocused(false);
    onBlur?.(event);
  };

  const hintColor = hasError ? Colors.pink30 : Colors.gray50;
  const borderColor = hasError ? Colors.pink60 : isActive ? Colors.gray90 : Colors.gray20;

  return (
    <View style={[styles.box, { borderColor }, style]}>
      {countryCode && (
        <CountryChip
          accessibilityLabel={`${countryCode.name} ${countryCode.phone_prefix}`}
          hasError={hasError}
          isEnabled={editable === true}
          label={`${countryCode.emoji} ${countryCode.phone_prefix}`}
          onPress={onCountryCodePress}
        />
      )}
      {countryName && (
        <CountryChip
          accessibilityLabel={countryName.name}
          hasError={hasError}
          isEnabled={editable === true}
          label={countryName.emoji}
          onPress={onCountryNamePress}
        />
      )}
      <View style={[styles.inner, hasError && styles.innerWithError]}>
        <AppAnimatedText
          accessible={false}
          numberOfLines={1}
          style={[
            isActive ? focusHintStyle : hintStyle,
            styles.hint,
            {
              color: hintColor,
              fontSize: between(16, 12),
              top: between(0, 6),
              transform: [{ translateY: between(20, 0) }],
            },
          ]}
        >
          {hint}
          {isRequired && <AppText style={requiredMarkColor != null && { color: requiredMarkColor }}> *</AppText>}
        </AppAnimatedText>
        <Animated.View style={[styles.row, isActive && styles.activeRow, { paddingBottom: between(6, 0) }]}>
          {LeftComponent}
          <AppTextInput
            accessibilityLabel={onPress ? undefined : hint}
            tabIndex={onPress ? -1 : undefined}
            underlineColorAndroid={Colors.transparent}
            {...rest}
            editable={editable}
            onBlur={handleBlur}
            onFocus={handleFocus}
            placeholderTextColor={hintColor}
            ref={attachInput}
            secureTextEntry={isPasswordField ? !isPasswordShown : secureTextEntry === true}
            style={[styles.input, inputStyle, hasError && styles.inputWithError]}
            value={value}
          />
          {isPasswordField ? (
            <TouchableOpacity
              accessibilityRole="switch"
              aria-checked={isPasswordShown}
              activeOpacity={defaultActionButtonActiveOpacity}
              hitSlop={12}
              onPress={() => setIsPasswordShown(!isPasswordShown)}
              style={styles.eye}
              testID="password-eye"
            >
              <AppImage
                source={isPasswordShown ? Images.icEye : Images.icEyeSlashed}
                style={styles.eyeIcon}
                tintColor={Colors.gray100}
              />
            </TouchableOpacity>
          ) : (
            RightComponent
          )}
        </Animated.View>
        {HelpTextComponent && <View style={styles.help}>{HelpTextComponent}</View>}
        {onPress && (
          <TouchableOpacity
            accessibilityLabel={[hint, value].filter(Boolean).join(', ')}
            accessibilityRole="button"
            activeOpacity={1}
            onPress={() => onPress()}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    </View>
  );
};

/** Only on iOS has the box a vertical padding; elsewhere the text input itself gives it its height. */
const platformStyles = IS_IOS
  ? { inner: { paddingVertical: 16 }, input: { padding: 0 }, help: {} }
  : {
      inner: {},
      input: { minHeight: 52, padding: 0, paddingTop: 6 },
      help: { marginTop: -8, paddingBottom: 10 },
    };

const styles = StyleSheet.create({
  box: { flexDirection: 'row', borderWidth: 1, borderRadius: 8 },
  inner: { flex: 1, paddingHorizontal: 20, borderRadius: 7, ...platformStyles.inner },
  innerWithError: { backgroundColor: Colors.pink10 },
  hint: { position: 'absolute', left: 19, right: 19, lineHeight: 20 },
  row: { flexDirection: 'row', alignItems: 'center' },
  activeRow: { marginTop: 8 },
  input: { flex: 1, minWidth: 0, ...platformStyles.input },
  help: platformStyles.help,
  inputWithError: { color: Colors.pink60 },
  eye: { paddingLeft: 16 },
  eyeIcon: { width: 22, height: 22 },
});
