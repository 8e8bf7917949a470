/*
 * Offers either units or zones in one horizontal strip and reports the pressed one to the parent,
 * which holds the selection. Which of the two it shows is settled once near the top, and the
 * items, the selected id and the press callback all follow from that. Units get an extra entry in
 * front that stands for all of them. Item width and separator width feed layout, snapping and gaps
 * alike, so they have to stay in step.
 */
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { measureListItemLayout } from '@/components/list/measureListItemLayout';
import { SIDE_MARGIN } from '@/constants/spacing';
import { hasMouse } from '@/platform/mouse';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit, QUVAZone } from '@/store/quva/bookingRecords';

import { getQUVABookingZonesListItemWidth, QUVA_BOOKING_ZONES_LIST_SEPARATOR_WIDTH } from './bookingZonesListSizes';
import { QUVABookingZonesListItem } from './QUVABookingZonesListItem';

interface QUVABookingZonesListProps {
  quvaConfigType?: QUVAConfigType;
  data: QUVAZone[];
  /** Shown in place of the zones; none for services that are booked by the hour. */
  units: QUVAUnit[];
  selectedZone?: QUVAZone;
  selectedUnit?: QUVAUnit;
  onZonePress: (zone: QUVAZone) => void;
  /** Nothing stands for all units. */
  onUnitPress: (unit?: QUVAUnit) => void;
}

/** The strip from which a zone, a consultant or an event is chosen. One alone is no choice. */
export const QUVABookingZonesList = ({
  quvaConfigType,
  data,
  units,
  selectedZone,
  selectedUnit,
  onZonePress,
  onUnitPress,
}: QUVABookingZonesListProps) => {
  const text = useText();
  const { width: windowWidth } = useWindowDimensions();
  // Comes after the hooks, since their number may not change between renders. One zone with one
  // unit shows nothing, while one zone with three units does show the strip.
  if (data.length <= 1 && units.length <= 1) return null;

  // Undefined means that the items size themselves; fixed layout and snapping are then switched
  // off, as both need a known width.
  const width = getQUVABookingZonesListItemWidth(quvaConfigType, data.length, windowWidth);
  // The cycling hub keeps its zones even when units are passed in.
  const showsUnits = units.length > 0 && quvaConfigType !== QUVAConfigType.CYCLING_HUB;
  const items: (QUVAZone | QUVAUnit)[] = showsUnits ? units : data;
  // Stays undefined without a selection and then matches no item; for units the entry for all is
  // marked instead.
  const selectedId = showsUnits ? selectedUnit?.id : selectedZone?.id;
  // Distance from the start of one item to the next, so a swipe comes to rest at an item's start.
  // The 0 only satisfies the arithmetic, as the step is not used without a width.
  const step = (width ?? 0) + QUVA_BOOKING_ZONES_LIST_SEPARATOR_WIDTH;
  // The id is never reported: pressing this entry calls onUnitPress without a unit.
  const all = { id: 0, name: text('quva_personal_shopper_booking_zones_screen_all_label') };

  // The strip starts at the selected unit. findIndex gives -1 when there is none, which Math.max
  // lifts to 0, the first item. The casts on press hold because showsUnits also chose the list the
  // items come from.
  return (
    <FlatList
      accessibilityRole="radiogroup"
      contentContainerStyle={[styles.content, data.length > 1 && styles.spread]}
      data={items}
      decelerationRate="fast"
      getItemLayout={
        width === undefined
          ? undefined
          : (_items, index) => measureListItemLayout(width, QUVA_BOOKING_ZONES_LIST_SEPARATOR_WIDTH, index)
      }
      horizontal
      initialScrollIndex={
        showsUnits
          ? Math.max(
              units.findIndex(({ id }) => id === selectedUnit?.id),
              0,
            )
          : 0
      }
      ItemSeparatorComponent={Gap}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={
        showsUnits ? (
          <QUVABookingZonesListItem
            isSelected={selectedUnit === undefined}
            item={all}
            onPress={() => onUnitPress()}
            quvaConfigType={quvaConfigType}
          />
        ) : null
      }
      ListHeaderComponentStyle={showsUnits && styles.all}
      renderItem={({ item }) => (
        <QUVABookingZonesListItem
          isSelected={item.id === selectedId}
          item={item}
          onPress={(pressed) => (showsUnits ? onUnitPress(pressed as QUVAUnit) : onZonePress(pressed as QUVAZone))}
          quvaConfigType={quvaConfigType}
          width={width}
        />
      )}
      showsHorizontalScrollIndicator={hasMouse}
      snapToInterval={width === undefined ? undefined : step}
      style={styles.list}
    />
  );
};

/**
 * Defined outside the list component, so its type stays the same between renders and the
 * separators are not mounted anew.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  content: { paddingHorizontal: SIDE_MARGIN, paddingTop: 16 },
  spread: { flexGrow: 1, justifyContent: 'space-around' },
  gap: { width: QUVA_BOOKING_ZONES_LIST_SEPARATOR_WIDTH },
  all: { paddingRight: 14 },
});
