import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';

interface CountryChipProps {
  label: string;
  /** What a screen reader says in place of the flag. */
  accessibilityLabel: string;
  isEnabled: boolean;
  hasError: boolean;
  /** False where the whole field does the same: then only a finger finds the chip. */
  isStop?: boolean;
  onPress?: () => void;
}

/** The flag, with or without a dialling prefix, at the left end of a field. */
export const CountryChip = ({
  label,
  accessibilityLabel,
  isEnabled,
  hasError,
  isStop = true,
  onPress,
}: CountryChipProps) => (
  <PressArea
    accessibilityLabel={accessibilityLabel}
    disabled={!isEnabled}
    onPress={onPress}
    focusable={isStop}
    aria-hidden={!isStop}
    style={[styles.chip, { backgroundColor: hasError ? Colors.pink20 : Colors.gray10 }]}
  >
    <AppText style={styles.label}>{label}</AppText>
    {isEnabled && <AppImage source={Images.icArrowDown} style={styles.arrow} tintColor={Colors.gray90} />}
  </PressArea>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderTopLeftRadius: 7,
    borderBottomLeftRadius: 7,
  },
  label: { ...textStyles.row, color: Colors.gray80 },
  arrow: { width: 12, height: 12, marginLeft: 6 },
});
