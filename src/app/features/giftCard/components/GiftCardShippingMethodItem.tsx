/*
 * Draws one selectable tile with an image, an optional label and a check mark when chosen. The
 * parent holds the selection and passes it to each tile; sizes follow the window width, so they
 * adapt when it changes.
 */
import { type ImageRequireSource, StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface GiftCardShippingMethodItemProps {
  /**
   * An empty label counts as none, both for the text and for the image size.
   */
  label?: string;
  image: ImageRequireSource;
  /** Said in place of a label. */
  accessibilityLabel?: string;
  /**
   * Called only while the tile is not selected, so pressing the chosen one again does nothing.
   */
  onPress: () => void;
  isSelected: boolean;
}

/** One of two choices side by side. */
export const GiftCardShippingMethodItem = ({
  label,
  image,
  accessibilityLabel,
  onPress,
  isSelected,
}: GiftCardShippingMethodItemProps) => {
  const { width: windowWidth } = useWindowDimensions();
  // On a window 390 wide, each tile is (390 - 48) / 2 = 171 wide and about 96 high.
  const width = (windowWidth - 48) / 2;
  // Images without a label get more room: at 390 the side is about 23 with a label, 55 without,
  // and 70 for the one image singled out.
  const side = windowWidth * (label ? 0.06 : image === Images.icMultibanco ? 0.18 : 0.14);

  return (
    <PressArea
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="radio"
      aria-checked={isSelected}
      // To be disabled would mean that this choice cannot be had.
      onPress={isSelected ? undefined : onPress}
      style={[styles.tile, { width, height: width * 0.56 }, isSelected ? styles.selected : Shadows.dp25]}
    >
      <AppImage source={image} style={{ width: side, height: side }} />
      {!!label && <AppText style={styles.label}>{label}</AppText>}
      {isSelected && (
        <View style={styles.badge}>
          <AppImage source={Images.icCheck} style={styles.check} tintColor={Colors.white1} />
        </View>
      )}
    </PressArea>
  );
};

/**
 * The selected tile takes a thicker border in place of the shadow; its size is fixed, so it does
 * not grow.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: gaps.tight,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.gray20,
    backgroundColor: Colors.white1,
  },
  selected: { borderWidth: 2, borderColor: Colors.pink50 },
  label: { ...textStyles.label, textAlign: 'center' },
  badge: {
    position: 'absolute',
    top: -10,
    right: -6,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.pink50,
  },
  check: { width: 14, height: 14 },
});
