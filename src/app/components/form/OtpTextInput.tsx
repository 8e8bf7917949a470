import { useEffect, useState } from 'react';
import {
  Keyboard,
  Platform,
  StyleSheet,
  View,
  type KeyboardTypeOptions,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { OtpBox } from '@/components/form/OtpBox';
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
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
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
  style,
  accessibilityLabel,
}: OtpTextInputProps) => {
  const [isFocused, setIsFocused] = useState(false);
  const [width, setWidth] = useState(0);

  useEffect(() => {
    if (otp.length === inputCount) {
      Keyboard.dismiss();
    }
  }, [otp, inputCount]);

  const handleChange = (typed: string) => {
    const code = typed.replace(/\s/g, '').slice(0, inputCount);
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
        accessibilityLabel={accessibilityLabel}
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
