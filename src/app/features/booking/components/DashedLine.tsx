import { StyleSheet, View } from 'react-native';

import { Colors } from '@/constants/Colors';

/** Divides the parts of a ticket or of a list of cards. */
export const DashedLine = () => (
  <View style={styles.clip}>
    <View style={styles.frame} />
  </View>
);

const styles = StyleSheet.create({
  // iOS dashes whole frames only: all but the upper side lies outside.
  clip: { height: 1, overflow: 'hidden' },
  frame: { height: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: Colors.gray30 },
});
