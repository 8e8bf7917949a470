/*
 * Draws one part of the day as a titled grid of selectable time pills. The slots are first
 * narrowed to the hours of the block, and a block left with none renders nothing, title included.
 * The selection lives with the parent: a press hands the slot up through onSlotPress, and the pill
 * looks chosen once slotSelected comes back matching it.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

import type { QUVAUnitSlotOfUnit } from '../services/quvaRecords';
import { formatUtcSlotTime, isSameSlot } from '../services/slots';
import { QUVABookingZonesSectionLabel } from './QUVABookingZonesSectionLabel';

/** Part of the day as the centre's texts name it; whole hours in UTC, the end excluded. */
export interface HourBlock {
  /** An untitled block holds every slot. */
  title?: string;
  start: number;
  end: number;
}

interface QUVABookingChristmasZonesSlotsListItemProps {
  data: HourBlock;
  slots: QUVAUnitSlotOfUnit[];
  slotSelected?: QUVAUnitSlotOfUnit;
  onSlotPress: (slot: QUVAUnitSlotOfUnit) => void;
}

/**
 * Pills to a row; the width computed below and the number of gaps taken off it both follow from
 * this.
 */
const COLUMNS = 4;

/** The free times within a part of the day, as the centre writes them. */
export const QUVABookingChristmasZonesSlotsListItem = memo(function QUVABookingChristmasZonesSlotsListItem({
  data: { title, start, end },
  slots,
  slotSelected,
  onSlotPress,
}: QUVABookingChristmasZonesSlotsListItemProps) {
  // Must stay above the early return for an empty block, since hooks have to run in the same order
  // on every render.
  const { width } = useWindowDimensions();
  const isWithin = ({ startDate }: QUVAUnitSlotOfUnit) => {
    // parseInt stops at the first character that is not a digit, so a startDate beginning "14:30"
    // gives 14. One without leading digits gives NaN, which fails both comparisons and drops out
    // of a titled block.
    const hour = parseInt(startDate, 10);
    // With start 12 and end 18, hour 12 is in and 18 is out, so neighbouring blocks can share a
    // border without showing a slot twice.
    return !title || (hour >= start && hour < end);
  };
  const shownSlots = slots.filter(isWithin);
  if (shownSlots.length === 0) return null;
  // Four pills and the three gaps between them fill the row exactly. For a window of 390, a margin
  // of 16 and a gap of 8, that is (390 - 32 - 24) / 4 = 83.5.
  const pillWidth = (width - 2 * SIDE_MARGIN - (COLUMNS - 1) * gaps.tight) / COLUMNS;

  return (
    <View>
      {!!title && (
        <QUVABookingZonesSectionLabel color={Colors.gray100} style={styles.title}>
          {title}
        </QUVABookingZonesSectionLabel>
      )}
      <View accessibilityRole="radiogroup" style={styles.grid}>
        {shownSlots.map((slot, index) => {
          // One flag drives the checked state, the fill and the text colour, so they cannot
          // disagree.
          const isSelected = isSameSlot(slot, slotSelected);
          return (
            <PressArea
              accessibilityRole="radio"
              aria-checked={isSelected}
              gapX={gaps.tight}
              gapY={gaps.tight}
              key={`${slot.startDate}${index}`}
              onPress={() => onSlotPress(slot)}
              style={[styles.pill, { width: pillWidth }, isSelected && styles.selectedPill]}
            >
              <AppText style={[styles.time, isSelected && styles.selectedTime]}>{formatUtcSlotTime(slot)}</AppText>
            </PressArea>
          );
        })}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  title: { marginTop: 0, marginBottom: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: gaps.tight },
  pill: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.green70,
    borderRadius: 20,
  },
  selectedPill: { borderColor: Colors.gray100, backgroundColor: Colors.gray100 },
  time: { ...textStyles.name, color: Colors.green70, fontVariant: ['tabular-nums'] },
  selectedTime: { color: Colors.gray0 },
});
