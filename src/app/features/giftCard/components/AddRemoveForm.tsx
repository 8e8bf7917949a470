/*
 * Shows a count between a minus and a plus button. It keeps no state: the parent passes the count,
 * changes it in the press handlers and renders again with the new one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { ownWords } from '@/constants/ownWords';
import { textStyles } from '@/constants/textStyles';

interface AddRemoveFormProps {
  /** Which cards they are, for a screen reader. */
  order: string;
  /**
   * Expected to be 0 or more, as only exactly 0 switches the minus button off.
   */
  numCards: number;
  /**
   * Receives no number; the parent works out the new count itself.
   */
  onAddPress: () => void;
  onRemovePress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** How many cards: one more, one less. */
export const AddRemoveForm = ({ order, numCards, onAddPress, onRemovePress, style }: AddRemoveFormProps) => {
  // Stops the count at zero: from 1, one press on minus leads to 0, and the next does nothing.
  // There is no upper limit here.
  const isEmpty = numCards === 0;

  return (
    <View style={[styles.row, style]}>
      <PressArea
        accessibilityLabel={ownWords.oneLess(order)}
        disabled={isEmpty}
        onPress={onRemovePress}
        style={[styles.button, isEmpty && styles.disabledButton]}
      >
        <AppText style={[styles.sign, isEmpty && styles.disabledSign]}>-</AppText>
      </PressArea>
      <AppText style={styles.count}>{numCards}</AppText>
      <PressArea accessibilityLabel={ownWords.oneMore(order)} onPress={onAddPress} style={styles.button}>
        <AppText style={styles.sign}>+</AppText>
      </PressArea>
    </View>
  );
};

/**
 * The disabled styles change colours only, so the layout stays the same at zero.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.gray80,
  },
  disabledButton: { borderColor: Colors.gray20 },
  sign: { ...textStyles.subject, fontSize: 20 },
  disabledSign: { color: Colors.gray20 },
  count: { ...textStyles.subject, minWidth: 32, textAlign: 'center' },
});
