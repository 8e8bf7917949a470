/*
 * Draws a service as a tile with an icon above a title of at most two lines. It reads nothing from
 * the store: the parent supplies the service and the press handler. The work flag changes
 * background, icon tint and title colour together, and the caller's style is laid on last, so it
 * can override either form.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

interface ShoppingServiceCardListItemNewProps {
  /**
   * The tile prefers serviceTitle and falls back to title when that is missing or empty. Without
   * an icon the whole icon box is left out.
   */
  item: ShoppingService;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** The dark form. */
  work?: boolean;
}

/**
 * Sizes box, image and SVG alike; half of it, 16, is the corner radius that makes the box round.
 */
const ICON_SIZE = 32;

/** A service as a small tile. */
export const ShoppingServiceCardListItemNew = ({
  item,
  onPress,
  style,
  work = false,
}: ShoppingServiceCardListItemNewProps) => (
  <PressArea onPress={onPress} style={[styles.tile, work && styles.workTile, style]}>
    {!!item.icon && (
      <View style={styles.icon}>
        <ImageOrSvg
          imageStyle={styles.icon}
          svgHeight={ICON_SIZE}
          svgWidth={ICON_SIZE}
          tintColor={work ? Colors.yellow50 : Colors.gray100}
          url={item.icon}
        />
      </View>
    )}
    <AppText ellipsizeMode="tail" numberOfLines={2} style={[styles.title, work && styles.workTitle]}>
      {item.serviceTitle || item.title}
    </AppText>
  </PressArea>
);

/**
 * Of the 90 in height, the padding leaves 78. The icon takes 32 and a two-line title 6 + 2 × 16 =
 * 38, so 8 remain to be spread. Larger text needs a taller tile.
 */
const styles = StyleSheet.create({
  tile: {
    height: 90,
    paddingVertical: 6,
    paddingHorizontal: 4,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: Colors.yellow50,
  },
  workTile: { backgroundColor: Colors.gray100 },
  icon: { width: ICON_SIZE, height: ICON_SIZE, borderRadius: ICON_SIZE / 2 },
  title: {
    ...fonts.lato.semiBold,
    marginTop: 6,
    fontSize: 14,
    lineHeight: 16,
    textAlign: 'center',
    color: Colors.gray100,
  },
  workTitle: { color: Colors.gray0 },
});
