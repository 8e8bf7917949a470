/*
 * Draws the square box of the filter's rows; the press, the role and the checked state belong to
 * the PressArea around it.
 */
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';

export const FilterCheckBox = ({ isChecked }: { isChecked: boolean }) => (
  <View style={[styles.box, isChecked && styles.checkedBox]}>
    {isChecked && <AppImage source={Images.icCheck} tintColor={Colors.gray0} style={styles.check} />}
  </View>
);

/**
 * The border takes 1 on each side, so 18 - 2 = 16 is left inside, just the size of the tick.
 */
const styles = StyleSheet.create({
  box: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.gray70,
    borderRadius: 2,
  },
  checkedBox: { borderColor: Colors.gray100, backgroundColor: Colors.gray100 },
  check: { width: 16, height: 16 },
});
