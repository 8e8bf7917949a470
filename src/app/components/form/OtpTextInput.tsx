import { useCallback, useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  Platform,
  StyleSheet,
  View,
  type TextInput,
  type KeyboardTypeOptions,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { OtpBox } from '@/components/form/OtpBox';
import { useOpeningFocus } from '@/components/form/useOpeningFocus';
import { AppTextInput } from '@/components/text/AppTextInput';
import { Colors } from '@/constants/Colors';

interface OtpTextInputProps {
  /** The code typed so far. */
  otp: string;
  setOtp: (otp: string) => void;
  /** Number of boxes and the code's full length. */
  inputCount: number;
  /** Filled boxes show "*". */
  secureTextEntry?: boolean;
  error?: boolean;
  /** "default" for codes that may hold letters. */
  keyboardType?: KeyboardTypeOptions;
  /** Runs when the entry gains focus and before a tap shortens the code; forms scroll to their end with it. */
  handleFocus?: () => void;
  /** Opens with the cursor in the first box, and takes it back when the code is emptied for another try. */
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** What is wrong with the code. */
  errorText?: string | null;
}

/**
 * The entry of a short code in separate boxes. One unseen text input lies over all of them, so that the system can offer
 * a received code and pasting works; the code is handed on as typed, only the boxes show capitals.
 */
export const OtpTextInput = ({
  otp,
  setOtp,
  inputCount,
  secureTextEntry = false,
  error = false,
  keyboardType = 'number-pad',
  handleFocus,
  autoFocus = false,
  style,
  accessibilityLabel,
  errorText,
}: OtpTextInputProps) => {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [width, setWidth] = useState(0);

  const focus = useCallback(() => input.current?.focus(), []);
  useOpeningFocus(focus, autoFocus && otp === '');

  useEffect(() => {
    if (otp.length === inputCount) {
      Keyboard.dismiss();
    }
  }, [otp, inputCount]);

  const handleChange = (typed: string) => {
    const characters = typed.replace(/\s/g, '');
    // Pasted behind a former code, a whole new one takes its place.
    const isNewCode = characters.startsWith(otp) && characters.length === otp.length + inputCount;
    const code = isNewCode ? characters.slice(otp.length) : characters.slice(0, inputCount);
    if (code !== otp) {
      setOtp(code);
    }
  };

  /** Clears the code from the tapped box on. */
  const handlePress = (left: number) => {
    const index = Math.floor((left / width) * inputCount);
    if (width > 0 && index < otp.length) {
      handleFocus?.();
      setOtp(otp.slice(0, Math.max(index, 0)));
    }
  };

  // The browser's text input knows clicks, the phone's presses.
  const pressHandler =
    Platform.OS === 'web'
      ? { onClick: (click: { nativeEvent: MouseEvent }) => handlePress(click.nativeEvent.offsetX) }
      : { onPress: (press: { nativeEvent: { locationX: number } }) => handlePress(press.nativeEvent.locationX) };

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={[styles.container, style]}>
      {Array.from({ length: inputCount }, (_, index) => (
        <OtpBox
          character={otp.charAt(index).toUpperCase()}
          hasError={error}
          isLastFilled={index === otp.length - 1}
          isMasked={secureTextEntry}
          isNext={isFocused && index === otp.length}
          key={index}
        />
      ))}
      <AppTextInput
        accessibilityLabel={[accessibilityLabel, errorText].filter(Boolean).join(', ')}
        autoCapitalize="none"
        autoComplete="one-time-code"
        autoCorrect={false}
        caretHidden
        keyboardType={keyboardType}
        onBlur={() => setIsFocused(false)}
        onChangeText={handleChange}
        onFocus={() => {
          setIsFocused(true);
          handleFocus?.();
        }}
        ref={input}
        // What the boxes hide is not read aloud either.
        secureTextEntry={secureTextEntry}
        style={styles.input}
        testID="otp-input"
        textContentType="oneTimeCode"
        value={otp}
        {...pressHandler}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flexDirection: 'row', backgroundColor: Colors.gray10, borderRadius: 8 },
  input: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    // A fully transparent view takes no touches on iOS.
    opacity: 0.02,
    color: Colors.transparent,
    fontSize: Platform.OS === 'web' ? 16 : 1,
  },
});
