/*
 * Shows the number of the current mission on a tab and, if there are several, arrows to its
 * neighbours. It keeps no position itself: an arrow reports only its direction, and the parent
 * works out the new index and passes it back in. Disabling the arrows at the ends is what keeps
 * that index in range.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface MissionPagerProps {
  /** Position of the shown mission, from 0. */
  index: number;
  /**
   * With 0 or 1 the arrows are left out altogether.
   */
  count: number;
  /**
   * Gets the direction, not an index; the parent must add or subtract 1 itself.
   */
  onArrowPress: (direction: 'left' | 'right') => void;
}

/** Heads the box of a mission like a tab, and leads to the others. */
export const MissionPager = ({ index, count, onArrowPress }: MissionPagerProps) => (
  <View style={styles.row}>
    <View style={styles.tab}>
      <AppImage source={Images.icAdsClick} style={styles.icon} tintColor={Colors.gray100} />
      <AppText accessibilityRole="header" style={styles.name}>
        {ownWords.mission(index + 1)}
      </AppText>
    </View>
    {count > 1 && (
      <View style={styles.arrows}>
        <Arrow direction="left" isEnabled={index > 0} onPress={onArrowPress} />
        <Arrow direction="right" isEnabled={index < count - 1} onPress={onArrowPress} />
      </View>
    )}
  </View>
);

interface ArrowProps {
  direction: 'left' | 'right';
  isEnabled: boolean;
  onPress: MissionPagerProps['onArrowPress'];
}

/**
 * Being a constant, it can stand below MissionPager only because that one uses it when rendering,
 * after the module has loaded. With 3 missions and index 0, the left arrow is grey and disabled,
 * and the right one stays enabled up to index 1.
 */
const Arrow = ({ direction, isEnabled, onPress }: ArrowProps) => (
  <PressArea
    accessibilityLabel={direction === 'left' ? ownWords.previousMission : ownWords.nextMission}
    disabled={!isEnabled}
    onPress={() => onPress(direction)}
  >
    <AppImage
      source={direction === 'left' ? Images.icChevronLeft : Images.icChevronRight}
      style={styles.arrow}
      tintColor={isEnabled ? Colors.gray80 : Colors.gray30}
    />
  </PressArea>
);

/**
 * The tab has no lower border, and its margin of -1 matches the border width of 1 around the box
 * in MissionBox. A change of one needs the other, or a line shows between tab and box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  // Lies over the upper edge of the box, which it opens.
  tab: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginBottom: -1,
    paddingHorizontal: gaps.normal,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: Colors.gray20,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Colors.white1,
  },
  icon: { width: 18, height: 18, marginRight: 6 },
  name: textStyles.name,
  arrow: { width: 24, height: 24 },
  arrows: { flexDirection: 'row', gap: 20, marginBottom: gaps.tight, marginRight: 4 },
});
