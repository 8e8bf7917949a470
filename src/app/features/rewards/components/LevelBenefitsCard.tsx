/*
 * Draws a small pressable pill with an icon and a title on one line. It holds no state: the press
 * goes straight to the handler of the parent, and memo skips a render while title, icon and
 * handler stay the same.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';

interface LevelBenefitsCardProps {
  title: string;
  /**
   * A key of Images, not a source; the card looks the picture up itself and tints it like the
   * title.
   */
  icon: keyof typeof Images;
  onPress: () => void;
}

/** A pill that leads from the visitor's card to something of theirs. */
export const LevelBenefitsCard = memo(function LevelBenefitsCard({ title, icon, onPress }: LevelBenefitsCardProps) {
  return (
    <PressArea onPress={onPress} style={styles.pill}>
      <AppImage source={Images[icon]} style={styles.icon} tintColor={Colors.gray100} />
      <AppText numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
    </PressArea>
  );
});

/**
 * The radius of 18 is half the height of 36, which makes the ends round; change both together.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: Colors.gray10,
  },
  icon: { width: 18, height: 18, marginRight: 6 },
  title: { ...textStyles.caption, flexShrink: 1, color: Colors.gray100 },
});
