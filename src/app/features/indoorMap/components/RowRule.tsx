/*
 * Draws a line one point high that keeps the common side margin at both ends.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/constants/Colors';
import { SIDE_MARGIN } from '@/constants/spacing';

/** Separates the rows of the sheets. */
export const RowRule = () => <View style={styles.rule} />;

const styles = StyleSheet.create({
  rule: { height: 1, marginHorizontal: SIDE_MARGIN, backgroundColor: Colors.gallery },
});
