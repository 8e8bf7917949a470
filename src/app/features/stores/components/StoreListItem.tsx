/*
 * Shows a store as a card that leads to its details, with a map button and, where the store asks
 * for it, a status badge laid over it. Both lie outside the card's press area and are placed
 * absolutely, so their positions depend on the sizes below. Since the component is memoised, a new
 * render of the list redraws a row only when its item is another object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { navigateMap } from '@/features/indoorMap/store/navigateMap';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { MapStateActionType } from '@/store/map/mapTypes';
import type { Store } from '@/store/data/storeRecords';

import { getCategoriesLine } from '../services/storeFilter';
import { navigateStoreDetails } from '../store/navigateStoreDetails';
import { StoreOpeningStatusLabel } from './StoreOpeningStatusLabel';

interface StoreListItemProps {
  item: Store;
}

/** A store's row, with the ways to its details and to its place on the map. */
export const StoreListItem = memo(({ item }: StoreListItemProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  // When undefined, the text is left out altogether and the name stands alone, centred in the
  // card.
  const categories = getCategoriesLine(item);

  // The order matters: the map button and the badge come after the card and so are drawn above it.
  // The badge takes no presses, which lets one on it reach the card beneath.
  return (
    <View style={styles.row}>
      <PressArea onPress={() => dispatch(navigateStoreDetails(item))} style={styles.card}>
        <AppImage source={item.image} recyclingKey={String(item.id)} priority="high" style={styles.logo} />
        <View style={styles.texts}>
          <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.name}>
            {item.name}
          </AppText>
          {categories !== undefined && (
            <AppText numberOfLines={3} style={styles.categories}>
              {categories}
            </AppText>
          )}
        </View>
      </PressArea>
      {/* Beside the card and not in it: a screen reader takes a button and all that it holds as one thing. */}
      <PressArea
        accessibilityLabel={`${item.name}: ${text('store_details_screen_locate_store_button')}`}
        onPress={() => dispatch(navigateMap(item.id, MapStateActionType.SET_LOCATION))}
        style={styles.mapButton}
      >
        <AppImage source={Images.icDirections} tintColor={Colors.gray100} style={styles.mapIcon} />
      </PressArea>
      {item.showOpeningStatus && (
        <View pointerEvents="none" style={styles.badge}>
          <StoreOpeningStatusLabel motive={item.openingStatusMotive} />
        </View>
      )}
    </View>
  );
});

/**
 * Fixed, because the map button is centred by it and the badge's distance from the bottom relies
 * on it.
 */
const cardHeight = 72;
const margin = 20;
const padding = 12;
/**
 * Also added to the card's right padding, 12 + 44 = 56, so that long names end before the button.
 */
const mapButtonSize = 44;

/**
 * The button's top is (72 - 44) / 2 = 14. The badge starts 64 above the row's bottom and is 22
 * high, so it covers the card's upper 8 and stands out 14 above it. Its right offset of 40 - 20 =
 * 20 adds up with the row's margin to 40.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: margin, marginBottom: 16 },
  card: {
    height: cardHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: padding,
    paddingRight: padding + mapButtonSize,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
  },
  logo: { width: 48, height: 48, borderRadius: 4, borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.gray20 },
  texts: { flex: 1 },
  name: { ...textStyles.name, textTransform: 'capitalize' },
  // Three lines fit under the name.
  categories: { ...textStyles.caption, lineHeight: 15 },
  mapButton: {
    position: 'absolute',
    right: padding,
    top: (cardHeight - mapButtonSize) / 2,
    width: mapButtonSize,
    height: mapButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mapIcon: { width: 20, height: 20 },
  // Hangs across the top edge of the card.
  badge: { position: 'absolute', right: 40 - margin, bottom: 64 },
});
