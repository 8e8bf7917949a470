/*
 * Renders one found place as a card with its logo, name, categories and a directions icon. The
 * whole card is a single press target that hands the location back; the icon at its end has no
 * handler of its own.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import type { MapFloor, MapLocation } from '@/platform/indoorMap/mapRecords';

import {
  SDK_V4_MAP_LOCATION_SVG_IMAGE_SIZE,
  SDK_V4_MAP_SEARCH_VIEW_LIST_ITEM_HEIGHT,
  sdkV4MapBaseSheetCommonStyles as commonStyles,
} from './mapRowStyles';

interface SdkV4MapSearchViewListItemProps {
  /**
   * Its `logo` and `categories` may be missing. A logo ending in `.svg`, in small letters, goes to
   * `ImageOrSvg` with a fixed size; any other, such as `a.png`, goes to `AppImage` and covers the
   * box. With no logo the second way is taken without a source, and the bordered box stays.
   * Category names are joined by a space, so Shoes and Sport read "Shoes Sport".
   */
  item: MapLocation;
  maps: MapFloor[];
  onItemPress: (location: MapLocation) => void;
}

/** A place that was found. */
export const SdkV4MapSearchViewListItem = ({ item, onItemPress }: SdkV4MapSearchViewListItemProps) => (
  <PressArea onPress={() => onItemPress(item)} style={styles.row}>
    <View style={styles.picture}>
      {item.logo?.original?.endsWith('.svg') ? (
        <ImageOrSvg
          svgHeight={SDK_V4_MAP_LOCATION_SVG_IMAGE_SIZE}
          svgWidth={SDK_V4_MAP_LOCATION_SVG_IMAGE_SIZE}
          url={item.logo.original}
        />
      ) : (
        <AppImage fit="cover" recyclingKey={item.id} source={item.logo?.original} style={StyleSheet.absoluteFill} />
      )}
    </View>
    <View style={styles.texts}>
      <AppText numberOfLines={1} ellipsizeMode="tail" style={commonStyles.itemName}>
        {item.name}
      </AppText>
      {item.categories && (
        <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.categories}>
          {item.categories.map(({ name }) => name).join(' ')}
        </AppText>
      )}
    </View>
    <AppImage source={Images.icDirections} style={styles.directions} tintColor={Colors.gray100} />
  </PressArea>
);

/**
 * `marginTop` alone keeps the cards apart, as the list has no separator. In `picture`, `overflow:
 * 'hidden'` clips the logo to the rounded corners; the box keeps its 62 by 62 with or without a
 * logo, so the texts line up from card to card.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: SDK_V4_MAP_SEARCH_VIEW_LIST_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 10,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.gray20,
  },
  picture: {
    width: 62,
    height: 62,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.gray20,
  },
  texts: { flex: 1, marginHorizontal: 15 },
  categories: { ...fonts.lato.regular, marginTop: 4, fontSize: 12, lineHeight: 16, color: Colors.gray70 },
  directions: { width: 18, height: 18 },
});
