/*
 * Draws two gift card boxes side by side, each with a title, a subtitle and a square picture. The
 * content is a fixed table, and the size of the pictures follows the window's width.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

import { PanelContent } from './PanelContent';

const COLUMN_GAP = 16;
/**
 * The width that the pictures cannot use: the side padding of 20 that PanelContent sets, twice,
 * plus one gap, so 40 + 16 = 56. It has to change along with that padding.
 */
const WINDOW_MARGINS = 2 * 20 + COLUMN_GAP;

/**
 * The table's order is the order on screen. The size calculation divides by two, so it counts on
 * two entries, and each titleKey must be unique because it is also the React key.
 */
const boxes = [
  {
    titleKey: 'gift_card_box_modal_traditional_title',
    subtitleKey: 'gift_card_box_modal_traditional_subtitle',
    picture: Images.imgTraditionalBox,
  },
  {
    titleKey: 'gift_card_box_modal_premium_title',
    subtitleKey: 'gift_card_box_modal_premium_subtitle',
    picture: Images.imgPremiumBox,
  },
];

/** Shows the two boxes that a gift card can come in. */
export const GiftCardBoxModal = () => {
  const text = useText();
  const { width } = useWindowDimensions();
  // A window 376 wide gives (376 - 56) / 2 = 160. The hook renders again when the window changes,
  // so the pictures follow a rotation.
  const side = (width - WINDOW_MARGINS) / 2;

  return (
    <PanelContent bottomSpace={15} style={styles.columns}>
      {boxes.map(({ titleKey, subtitleKey, picture }) => (
        <View key={titleKey} style={styles.column}>
          <View>
            <AppText accessibilityRole="header" style={styles.title}>
              {text(titleKey)}
            </AppText>
            <AppText style={styles.subtitle}>{text(subtitleKey)}</AppText>
          </View>
          <AppImage source={picture} style={{ width: side, height: side }} />
        </View>
      ))}
    </PanelContent>
  );
};

/**
 * Both columns are as high as the taller one, and space-between pushes each picture to the foot,
 * so the pictures line up even if one title wraps.
 */
const styles = StyleSheet.create({
  columns: {
    flexDirection: 'row',
    gap: COLUMN_GAP,
  },
  column: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 12,
  },
  title: {
    ...textStyles.sectionTitle,
  },
  subtitle: {
    ...textStyles.label,
    marginTop: 4,
    color: Colors.gray80,
  },
});
