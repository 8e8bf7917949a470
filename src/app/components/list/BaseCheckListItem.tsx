/*
 * Draws a check box with a label, where the whole row takes the press. The row keeps no checked
 * state: it reports its `id`, and the box changes when the parent passes a new `value`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';

/**
 * Outer size, border included; it sets both the width and the height of the box.
 */
export const BASE_CHECK_LIST_ITEM_CHECKBOX_SIZE = 20;
export const BASE_CHECK_LIST_ITEM_LABEL_LEFT_MARGIN = 10;

interface BaseCheckListItemProps {
  style?: StyleProp<ViewStyle>;
  id: string;
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  value: boolean;
  /**
   * Gets the `id`, so one function can serve all rows. Passing the same function each time lets
   * `memo` skip rows whose other inputs did not change.
   */
  onItemPress: (id: string) => void;
}

/** Row with a check box. */
export const BaseCheckListItem = memo(
  ({ style, id, label, labelStyle, value, onItemPress }: BaseCheckListItemProps) => (
    <PressArea
      accessibilityRole="checkbox"
      aria-checked={value}
      onPress={() => onItemPress(id)}
      style={[styles.row, style]}
    >
      <View style={[styles.checkBox, value && styles.checkedBox]}>
        {value && <AppImage source={Images.icCheck} style={styles.check} tintColor={Colors.gray0} />}
      </View>
      <AppText style={[styles.label, labelStyle]}>{label}</AppText>
    </PressArea>
  ),
);

/**
 * The check mark of 18 fills the box exactly inside its border: 20 less 1 on either side.
 * `flexShrink` makes a long label wrap within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  checkBox: {
    width: BASE_CHECK_LIST_ITEM_CHECKBOX_SIZE,
    height: BASE_CHECK_LIST_ITEM_CHECKBOX_SIZE,
    borderWidth: 1,
    borderColor: Colors.gray100,
    borderRadius: 2,
    justifyContent: 'center',
    alignItems: 'center',
  },
  checkedBox: { backgroundColor: Colors.gray100 },
  check: { width: 18, height: 18 },
  label: { ...textStyles.label, lineHeight: 21, marginLeft: 18, flexShrink: 1 },
});
