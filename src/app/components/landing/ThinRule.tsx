import { StyleSheet, View } from 'react-native';

import { Colors, hexToRgbA } from '@/constants/Colors';

/** Divides the items of a landing page's lists. */
export const ThinRule = () => <View style={styles.rule} testID="thin-rule" />;

const styles = StyleSheet.create({
  rule: { marginVertical: 24, borderBottomWidth: 0.5, borderBottomColor: hexToRgbA(Colors.mineShaft, 0.2) },
});
