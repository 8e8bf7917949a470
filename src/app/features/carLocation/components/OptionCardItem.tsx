/*
 * Draws a picture card that acts as a radio button. The card keeps no state: the parent passes the
 * chosen id to each card and learns of a press through `onPress`, which gets the card's own id.
 * Being chosen swaps the shadow for a thicker frame and adds a check badge on the corner.
 */
import type { ImageSourcePropType } from 'react-native';
import { Dimensions, StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { textStyles } from '@/constants/textStyles';

interface OptionCardItemProps<Id extends string> {
  id: Id;
  image: ImageSourcePropType;
  /**
   * Left out, no text is drawn; an empty string still puts a text element below the picture.
   */
  label?: string;
  /** Id of the chosen card. */
  itemSelected?: string;
  onPress: (id: Id) => void;
}

/**
 * Read once when the module loads, so sizes derived from it do not follow a later rotation or
 * resize.
 */
const window = Dimensions.get('window');

/** One of a few ways to choose from, with its picture. */
export const OptionCardItem = <Id extends string>({
  id,
  image,
  label,
  itemSelected,
  onPress,
}: OptionCardItemProps<Id>) => {
  const isSelected = itemSelected === id;
  return (
    <PressArea
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onPress(id)}
      style={[styles.card, isSelected ? styles.selected : Shadows.dp3]}
    >
      <AppImage source={image} style={styles.picture} />
      {label !== undefined && <AppText style={styles.label}>{label}</AppText>}
      {isSelected && (
        <View style={styles.badge}>
          <AppImage source={Images.icCheck} style={styles.check} tintColor={Colors.gray100} />
        </View>
      )}
    </PressArea>
  );
};

const BADGE_SIZE = 24;

/**
 * On a window 400 wide a card measures 400 / 2 - 48 = 152. Frame and padding add up to 9 either
 * way, 1 + 8 or 3 + 6, so choosing a card does not shift its content. The badge's offset of -24 /
 * 2 - 1 = -13 centres it on the corner.
 */
const styles = StyleSheet.create({
  card: {
    width: window.width / 2 - 48,
    minHeight: window.height / 10,
    gap: 4,
    padding: 8,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white1,
  },
  // The thicker frame takes its room from the inside.
  selected: { padding: 6, borderWidth: 3, borderColor: Colors.yellow50 },
  picture: { width: window.width * 0.06, height: window.width * 0.06 },
  label: textStyles.label,
  badge: {
    position: 'absolute',
    top: -BADGE_SIZE / 2 - 1,
    right: -BADGE_SIZE / 2 - 1,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.yellow50,
  },
  check: { width: 14, height: 14 },
});
