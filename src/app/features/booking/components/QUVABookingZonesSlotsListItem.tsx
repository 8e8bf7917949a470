/*
 * Draws one slot as a radio row with its start and end time, and hands the slot back when pressed.
 * The slot is combined with the chosen day to get the two instants that are formatted. The parent
 * decides which row is selected.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';

import type { QUVAUnitSlotOfUnit } from '../services/quvaRecords';
import { formatSlotTime, getSlotEnd, getSlotStart } from '../services/slots';

interface QUVABookingZonesSlotsListItemProps {
  data: QUVAUnitSlotOfUnit;
  /** An instant of the chosen day. */
  day: number;
  selected: boolean;
  /**
   * Receives the slot itself, so the parent can give the same function to all rows. A new function
   * per row would make memo useless.
   */
  onSlotPress: (slot: QUVAUnitSlotOfUnit) => void;
}

/** A free time of a person, on the phone's clock. */
export const QUVABookingZonesSlotsListItem = memo(function QUVABookingZonesSlotsListItem({
  data,
  day,
  selected,
  onSlotPress,
}: QUVABookingZonesSlotsListItemProps) {
  // The ring is drawn for each row and only the dot comes and goes, so selecting moves nothing.
  return (
    <PressArea
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={() => onSlotPress(data)}
      style={[styles.row, selected && styles.selectedRow]}
    >
      <AppText style={styles.time}>
        {`${formatSlotTime(getSlotStart(day, data))} - ${formatSlotTime(getSlotEnd(day, data))}`}
      </AppText>
      <View style={styles.ring}>{selected && <View style={styles.dot} />}</View>
    </PressArea>
  );
});

/**
 * Selection changes the border's colour but not its width, which keeps the row's size. The ring
 * leaves 20 - 2 * 2 = 16 inside, so the dot of 10 sits with 3 around it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 8,
    backgroundColor: Colors.gray0,
  },
  selectedRow: { borderColor: Colors.gray100 },
  time: { ...textStyles.row, fontVariant: ['tabular-nums'] },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.gray80,
    borderRadius: 10,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.gray100 },
});
