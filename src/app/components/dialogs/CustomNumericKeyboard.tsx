import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors, hexToRgbA } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { ownWords } from '@/constants/ownWords';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';

const KEY_WIDTH = 106;
const KEY_SIDE_GAP = 5;
const ROW_WIDTH = 3 * (KEY_WIDTH + 2 * KEY_SIDE_GAP);
/** What the dialog's box leaves free beside itself, and its border. */
const WINDOW_MARGINS = 42;

/** On lower windows the keys move together, or the code above them would have no room. */
const ROOMY_WINDOW_HEIGHT = 700;

const digitRows = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
];

interface CustomNumericKeyboardProps {
  /** Called with the digit pressed, 0 to 9. */
  onPress: (digit: number) => void;
  onDelete: () => void;
}

interface KeyProps {
  label: string;
  /** What a screen reader says in place of a sign. */
  spokenLabel?: string;
  isDigit?: boolean;
  onPress: () => void;
}

const Key = ({ label, spokenLabel, isDigit, onPress }: KeyProps) => (
  <PressArea
    style={[styles.key, isDigit && styles.digitKey]}
    activeOpacity={isDigit ? defaultActionButtonActiveOpacity : 0.5}
    onPress={onPress}
    accessibilityLabel={spokenLabel}
  >
    <AppText style={styles.label}>{label}</AppText>
  </PressArea>
);

/** The app's own keypad for short codes; the system keyboard stays away. */
export const CustomNumericKeyboard = ({ onPress, onDelete }: CustomNumericKeyboardProps) => {
  const { width, height } = useWindowDimensions();
  const isLow = height < ROOMY_WINDOW_HEIGHT;

  const drawDigit = (digit: number) => <Key key={digit} label={String(digit)} onPress={() => onPress(digit)} isDigit />;

  return (
    <View
      style={[styles.keyboard, { width: Math.min(ROW_WIDTH, width - WINDOW_MARGINS) }, isLow && styles.lowKeyboard]}
    >
      {digitRows.map((digits) => (
        <View key={digits[0]} style={styles.row}>
          {digits.map(drawDigit)}
        </View>
      ))}
      <View style={styles.row}>
        <View style={styles.key} />
        {drawDigit(0)}
        <Key label="⌫" spokenLabel={ownWords.deleteDigit} onPress={onDelete} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  keyboard: {
    alignSelf: 'center',
    gap: 14,
    marginTop: 47,
    marginBottom: 7,
  },
  lowKeyboard: {
    gap: 4,
    marginTop: 16,
    marginBottom: 0,
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
  },
  key: {
    flex: 1,
    maxWidth: KEY_WIDTH,
    height: 52,
    marginHorizontal: KEY_SIDE_GAP,
    justifyContent: 'center',
    alignItems: 'center',
  },
  digitKey: {
    borderRadius: 10,
    backgroundColor: hexToRgbA(Colors.white1, 0.3),
  },
  label: {
    ...fonts.lato.bold,
    fontSize: 24,
    color: Colors.gray100,
  },
});
