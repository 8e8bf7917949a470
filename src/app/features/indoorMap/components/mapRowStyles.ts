import { StyleSheet } from 'react-native';

import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

/** Side of a large picture of a place. */
export const SDK_V4_MAP_LOCATION_SVG_IMAGE_SIZE = 56;

/** Covers the map behind an open sheet. */
export const SDK_V4_MAP_BASE_SHEET_BACKGROUND_COLOR = Colors.mineShaft1_80Pct;

/** What the rows of the map's sheets, cards and searches share. */
export const sdkV4MapBaseSheetCommonStyles = StyleSheet.create({
  itemName: { ...fonts.lato.semiBold, fontSize: 14, lineHeight: 16, color: Colors.gray90 },
  itemInfo: {
    ...fonts.lato.regular,
    fontSize: 12,
    lineHeight: 16,
    letterSpacing: 0.16,
    color: Colors.dustyGray2,
  },
  locationItemImage: {
    width: SDK_V4_MAP_LOCATION_SVG_IMAGE_SIZE,
    height: SDK_V4_MAP_LOCATION_SVG_IMAGE_SIZE,
    borderRadius: 6,
  },
  locationItemImagePlaceholder: { width: 24, height: 24 },
  centerImage: { alignItems: 'center', justifyContent: 'center' },
});

/** Height of a row of the amenity and tenant sheets. */
export const SDK_V4_MAP_AMENITY_SHEET_LIST_ITEM_HEIGHT = 68;
export const SDK_V4_MAP_FLOOR_SHEET_LIST_ITEM_HEIGHT = 52;
export const SDK_V4_MAP_SEARCH_VIEW_LIST_ITEM_HEIGHT = 70;

/** Height of the lists in the sheets, as a part of the window's width. */
export const SHEET_LIST_RATIO = 256 / 375;
