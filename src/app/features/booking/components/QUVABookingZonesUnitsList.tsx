/*
 * Chooses between three ways to show what can be booked: hour blocks for Christmas, rows of slots
 * for personal shoppers and Hospital Teddora, and rows of units for the rest. The three flags from
 * the parent decide which of the lists passed in is read. Selection lives in the parent, and
 * presses go straight to its callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/constants/Colors';
import { readRecords } from '@/services/outsideData';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { QUVAConfigType } from '@/store/config/configTypes';
import { useAppSelector } from '@/store/hooks';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import type { QUVAUnitSlotOfUnit } from '../services/quvaRecords';
import { getServiceKind } from '../services/serviceKinds';
import { isSameSlot } from '../services/slots';
import { type HourBlock, QUVABookingChristmasZonesSlotsListItem } from './QUVABookingChristmasZonesSlotsListItem';
import { QUVABookingZonesSectionLabel } from './QUVABookingZonesSectionLabel';
import { QUVABookingZonesSlotsListItem } from './QUVABookingZonesSlotsListItem';
import { QUVABookingZonesUnitsListItem } from './QUVABookingZonesUnitsListItem';

interface QUVABookingZonesUnitsListProps {
  quvaConfigType?: QUVAConfigType;
  /** The units of the chosen zone; none for services that are booked by the slot. */
  data: QUVAUnit[];
  selectedUnit?: QUVAUnit;
  onItemPress: (unit: QUVAUnit) => void;
  onItemMapPress: (unit: QUVAUnit) => void;
  isPersonalShopper: boolean;
  isChristmas: boolean;
  isHospitalTeddora: boolean;
  /** Those that are still ahead. */
  allSlots: QUVAUnitSlotOfUnit[];
  slotSelected?: QUVAUnitSlotOfUnit;
  setSlotSelected: (slot: QUVAUnitSlotOfUnit) => void;
  /** An instant of the chosen day. */
  daySelected: number;
}

/**
 * A key of the translations config whose value is used as a list of blocks, not as a text.
 */
const BLOCKS_KEY = 'quva_christmas_booking_screen_slots_list_blocks';

/** What is free at the chosen time: units, or the times of a person or an event. */
export const QUVABookingZonesUnitsList = ({
  quvaConfigType,
  data,
  selectedUnit,
  onItemPress,
  onItemMapPress,
  isPersonalShopper,
  isChristmas,
  isHospitalTeddora,
  allSlots,
  slotSelected,
  setSlotSelected,
  daySelected,
}: QUVABookingZonesUnitsListProps) => {
  const text = useText();
  // Read for each service, because the hook has to run before the early returns. Only the
  // Christmas branch uses it.
  const blocks = useAppSelector((state) => ConfigSelectors.translationsConfig(state)?.[BLOCKS_KEY]);
  const isBySlots = isPersonalShopper || isChristmas || isHospitalTeddora;
  // Only the list that will be drawn counts: a personal shopper without slots shows nothing even
  // if four units were passed in. The title disappears along with the rows.
  if (isBySlots ? allSlots.length === 0 : data.length === 0) return null;

  // Checked before the general slot rows, as isBySlots is true here too. Each block gets all slots
  // and the current choice, and no title is drawn above them.
  if (isChristmas) {
    return (
      <View style={styles.slots}>
        {readRecords(blocks as HourBlock[]).map((block) => (
          <QUVABookingChristmasZonesSlotsListItem
            data={block}
            key={String(block.title)}
            onSlotPress={setSlotSelected}
            slotSelected={slotSelected}
            slots={allSlots}
          />
        ))}
      </View>
    );
  }

  // A service without this key gets an empty title.
  const labelKey = getServiceKind(quvaConfigType).unitsLabelKey;
  // Slots of different units can start at the same time, so the index is added to startDate to
  // keep the keys apart. The selected slot is found with isSameSlot and the selected unit by id,
  // so neither has to be the very same object.
  return (
    <View>
      <QUVABookingZonesSectionLabel color={Colors.gray100} style={styles.label}>
        {labelKey && text(labelKey)}
      </QUVABookingZonesSectionLabel>
      <View accessibilityRole="radiogroup" style={isBySlots ? styles.slots : styles.units}>
        {isBySlots
          ? allSlots.map((slot, index) => (
              <QUVABookingZonesSlotsListItem
                data={slot}
                day={daySelected}
                key={`${slot.startDate}${index}`}
                onSlotPress={setSlotSelected}
                selected={isSameSlot(slot, slotSelected)}
              />
            ))
          : data.map((unit) => (
              <QUVABookingZonesUnitsListItem
                isSelected={unit.id === selectedUnit?.id}
                item={unit}
                key={String(unit.id)}
                onMapPress={onItemMapPress}
                onPress={onItemPress}
                quvaConfigType={quvaConfigType}
              />
            ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  label: { marginTop: 0, marginBottom: 12 },
  units: { gap: 12 },
  slots: { gap: 16 },
});
