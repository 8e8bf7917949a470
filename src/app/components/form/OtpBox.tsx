/*
 * Draws one box of a code entry from props alone: a border, the character if there is one, and a
 * blinking cursor in the box that is next. A masked character keeps its own short timer, so it
 * stays readable briefly after it was typed and then turns into "*". The colour of border,
 * character and cursor follows the error state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors, hexToRgbA } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';

const maskDelay = 500;
const cursorInterval = 500;

interface OtpBoxProps {
  /** Empty for an empty box. */
  character: string;
  isLastFilled: boolean;
  isMasked: boolean;
  /** The empty box that takes the next character shows a cursor. */
  isNext: boolean;
  hasError: boolean;
}

/** One box of a code entry. */
export const OtpBox = ({ character, isLastFilled, isMasked, isNext, hasError }: OtpBoxProps) => {
  const color = hasError ? Colors.alizarinCrimson : Colors.gray100;
  return (
    <View style={[styles.box, { borderColor: color }, hasError && styles.boxWithError]}>
      {character !== '' && (
        <AppText style={[styles.character, { color }]}>
          {isMasked ? <MaskedCharacter character={character} isLastFilled={isLastFilled} key={character} /> : character}
        </AppText>
      )}
      {isNext && <Cursor color={color} />}
    </View>
  );
};

/** Shows a character for a moment after it was typed. */
const MaskedCharacter = ({ character, isLastFilled }: Pick<OtpBoxProps, 'character' | 'isLastFilled'>) => {
  // The starting value counts only at mount. The box keys this component by its character, so a
  // different character starts afresh, while an unchanged one keeps its state.
  const [isFresh, setIsFresh] = useState(isLastFilled);

  useEffect(() => {
    const timer = setTimeout(() => setIsFresh(false), maskDelay);
    return () => clearTimeout(timer);
  }, []);

  // A later character masks this one at once, before the timer ends. Once it has ended, deleting
  // the later one leaves "*".
  return isFresh && isLastFilled ? character : '*';
};

const Cursor = ({ color }: { color: string }) => {
  const [isVisible, setIsVisible] = useState(true);

  useEffect(() => {
    // The effect runs once, so it flips the current value instead of the one it first saw.
    const timer = setInterval(() => setIsVisible((visible) => !visible), cursorInterval);
    return () => clearInterval(timer);
  }, []);

  return <View style={[styles.cursor, { backgroundColor: color, opacity: isVisible ? 1 : 0 }]} />;
};

const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 50,
    marginRight: 8,
    borderWidth: 1,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  boxWithError: { backgroundColor: hexToRgbA(Colors.alizarinCrimson, 0.2) },
  character: { ...textStyles.row, textAlign: 'center' },
  cursor: { width: 1.5, height: 20 },
});
