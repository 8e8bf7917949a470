import type { ComponentProps } from 'react';
import {
  Animated,
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
} from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { CountryChip } from '@/components/form/CountryChip';
import { FloatingHint, useFloatingField, type FloatingFieldProps } from '@/components/form/floatingField';
import { usePasswordEye } from '@/components/form/usePasswordEye';
import { AppTextInput } from '@/components/text/AppTextInput';
import { Colors } from '@/constants/Colors';
import type { Country } from '@/constants/Countries';
import { Images } from '@/constants/Images';
import { IS_IOS } from '@/constants/platform';
import { unreachable } from '@/platform/unreachable';

export interface FloatingLabelInputProps extends FloatingFieldProps, Omit<TextInputProps, 'style'> {
  hasError?: boolean;
  /** Masks the entry until the eye is tapped; the eye replaces `RightComponent`. */
  isPasswordField?: boolean;
  /** Takes every tap on the field instead of the text input; the country chips keep theirs. */
  onPress?: () => void;
  /** Shows a chip with flag and dialling prefix. */
  countryCode?: Country | null;
  onCountryCodePress?: () => void;
  /** Shows a chip with the flag alone. */
  countryName?: Country | null;
  /** Also runs in place of editing when the field is tapped. */
  onCountryNamePress?: () => void;
}

const eyeIcons = { masked: Images.icEyeSlashed, shown: Images.icEye };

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
  const { isActive, between, attachInput, handleFocus, handleBlur, giveUpFocus } = useFloatingField({
    value,
    refKey,
    onRef,
    onFocus,
    onBlur,
  });
  const passwordEye = usePasswordEye(isPasswordField, eyeIcons);

  const openPicker = () => {
    onCountryNamePress?.();
    // The picker took the tap; a field that kept the focus would not notice the next one.
    giveUpFocus();
  };

  const hintColor = hasError ? Colors.pink30 : Colors.gray50;
  const borderColor = hasError ? Colors.pink60 : isActive ? Colors.gray90 : Colors.gray20;
  const endComponent = passwordEye.RightComponent ?? RightComponent;
  const room = IS_IOS ? (isActive ? iosRoom.active : iosRoom.idle) : undefined;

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
          isStop={!onPress}
          label={countryName.emoji}
          onPress={onCountryNamePress}
        />
      )}
      <Inner
        accessibilityLabel={onPress && [hint, value, rest.accessibilityHint].filter(Boolean).join(', ')}
        onPress={onPress}
        style={[styles.inner, hasError && styles.innerWithError]}
      >
        <FloatingHint
          hint={hint}
          isRequired={isRequired}
          requiredMarkColor={requiredMarkColor}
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
        />
        <Animated.View
          {...(onPress && covered)}
          style={[styles.row, !IS_IOS && [isActive && styles.activeRow, { paddingBottom: between(6, 0) }]]}
        >
          {LeftComponent && <View style={room}>{LeftComponent}</View>}
          <AppTextInput
            accessibilityLabel={onPress ? undefined : hint}
            importantForAccessibility={onPress ? 'no' : undefined}
            tabIndex={onPress ? -1 : undefined}
            underlineColorAndroid={Colors.transparent}
            {...rest}
            editable={editable}
            onBlur={handleBlur}
            onFocus={countryName && onCountryNamePress ? openPicker : handleFocus}
            placeholderTextColor={hintColor}
            ref={attachInput}
            secureTextEntry={passwordEye.secureTextEntry ?? secureTextEntry === true}
            style={[styles.input, inputStyle, hasError && styles.inputWithError, room && withRoom(inputStyle, room)]}
            value={value}
          />
          {endComponent && (
            // The text makes room for the hint; what stands beside it keeps to the middle of the box.
            <Animated.View style={!IS_IOS && { transform: [{ translateY: between(3, -4) }] }}>
              {endComponent}
            </Animated.View>
          )}
        </Animated.View>
        {HelpTextComponent && <View style={styles.help}>{HelpTextComponent}</View>}
      </Inner>
    </View>
  );
};

const covered = Platform.OS === 'web' ? unreachable(true) : ({ pointerEvents: 'none' } as const);

/** With an action of its own the field is one thing to press, also for a screen reader. */
const Inner = (props: ComponentProps<typeof PressArea>) =>
  props.onPress ? <PressArea activeOpacity={1} {...props} /> : <View style={props.style}>{props.children}</View>;

/** What iOS has above and below the text. It lies in the text input: only there does a tap begin the typing. */
const iosRoom = {
  idle: { paddingTop: 16, paddingBottom: 22 },
  active: { paddingTop: 24, paddingBottom: 16 },
};

/** A height counts for the text alone. */
const withRoom = (inputStyle: StyleProp<TextStyle>, room: (typeof iosRoom)['idle']) => {
  const { height } = StyleSheet.flatten(inputStyle) ?? {};
  return typeof height === 'number' ? { ...room, height: height + room.paddingTop + room.paddingBottom } : room;
};

const platformStyles = IS_IOS
  ? { input: { padding: 0 }, help: { marginTop: -16, paddingBottom: 16 } }
  : { input: { minHeight: 52, padding: 0, paddingTop: 6 }, help: { marginTop: -8, paddingBottom: 10 } };

const styles = StyleSheet.create({
  box: { flexDirection: 'row', borderWidth: 1, borderRadius: 8 },
  inner: { flex: 1, paddingHorizontal: 20, borderRadius: 7 },
  innerWithError: { backgroundColor: Colors.pink10 },
  hint: { position: 'absolute', left: 19, right: 8, lineHeight: 20 },
  row: { flexDirection: 'row', alignItems: 'center' },
  activeRow: { marginTop: 8 },
  input: { flex: 1, minWidth: 0, ...platformStyles.input },
  help: platformStyles.help,
  inputWithError: { color: Colors.pink60 },
});
