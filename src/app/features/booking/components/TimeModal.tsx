/*
 * Lets a visitor pick the start and end time of a booking in a sheet with two tabs, one list of
 * times under each. The chosen times live with the parent: a tapped row reports its instant
 * through a callback, and the new value comes back as a prop that marks the row. Which tab is open
 * is the sheet's own state. Option ids are date strings while chosen times are milliseconds, so
 * the two are matched by the minute.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { PressArea } from '@/components/buttons/PressArea';
import { measureListItemLayout } from '@/components/list/measureListItemLayout';
import { useUnseenTitle } from '@/components/overlay/headings';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { ownWords } from '@/constants/ownWords';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

import { formatBookingTime, type QUVABookingTimeOption } from '../services/bookingTimes';

interface TimeModalProps {
  /**
   * Called by the confirm button, which has nothing to hand over: the taps have reported their
   * times already.
   */
  closeModal: () => void;
  /**
   * Milliseconds, or undefined while nothing is chosen; then no row is marked and the list opens
   * at its top.
   */
  startTime?: number;
  endTime?: number;
  startTimeOptions: QUVABookingTimeOption[];
  endTimeOptions: QUVABookingTimeOption[];
  onStartTimeSelected: (instant: number) => void;
  onEndTimeSelected: (instant: number) => void;
}

/** Start and end of a booking, each from its own list. Every tap counts at once. */
export const TimeModal = ({
  closeModal,
  startTime,
  endTime,
  startTimeOptions,
  endTimeOptions,
  onStartTimeSelected,
  onEndTimeSelected,
}: TimeModalProps) => {
  const { bottom } = useSafeAreaInsets();
  // Changes through the chips alone, so choosing a start time does not move on to the end times.
  const [isStartShown, setIsStartShown] = useState(true);
  useUnseenTitle(ownWords.startAndEnd);

  // The two lists need different keys. With a shared one React would keep the same `TimeList` when
  // the tab changes, and its `firstIndex` would still point at the row of the other list.
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + gaps.normal }]}>
      <View accessibilityRole="tablist" style={styles.chips}>
        <Chip
          isActive={isStartShown}
          label={ownWords.start(formatBookingTime(startTime))}
          onPress={() => setIsStartShown(true)}
        />
        <Chip
          isActive={!isStartShown}
          label={ownWords.end(formatBookingTime(endTime))}
          onPress={() => setIsStartShown(false)}
        />
      </View>
      <View style={styles.rule} />
      {isStartShown ? (
        <TimeList key="start" onPress={onStartTimeSelected} options={startTimeOptions} value={startTime} />
      ) : (
        <TimeList key="end" onPress={onEndTimeSelected} options={endTimeOptions} value={endTime} />
      )}
      <MainButton label={ownWords.confirm} onPress={closeModal} style={styles.button} />
    </View>
  );
};

/**
 * Both chips share the row's width evenly through `flex: 1`, whatever the length of their labels.
 */
const Chip = ({ label, isActive, onPress }: { label: string; isActive: boolean; onPress: () => void }) => (
  <PressArea
    accessibilityRole="tab"
    aria-selected={isActive}
    gapX={gaps.near}
    onPress={onPress}
    style={[styles.chip, isActive && styles.activeChip]}
  >
    <AppText style={[styles.chipLabel, isActive && styles.activeChipLabel]}>{label}</AppText>
  </PressArea>
);

interface TimeListProps {
  options: QUVABookingTimeOption[];
  value?: number;
  onPress: (instant: number) => void;
}

/** On narrow phones the list is low. Its rows then are too, or none would be cut off and tell that there are more. */
const measureTimeList = (width: number) => {
  // A width of 320 gives a height of 89.6 and rows of 36, so about two and a half rows show. At
  // 300 the lower limit of 88 holds and rows are 35 high. From about 390 on rows stay at 44 and a
  // wider window shows more of them.
  const height = Math.max(width * 0.28, 88);
  return { height, rowHeight: Math.min(44, Math.round(height / 2.5)) };
};

/**
 * Milliseconds before a failed scroll is tried again.
 */
const SCROLL_RETRY_TIME = 500;

/**
 * Seconds are dropped on both sides: 10:30:00 and 10:30:59 match, 10:31:00 does not. An id that
 * cannot be parsed gives NaN, which equals nothing, so it matches no instant.
 */
const isSameMinute = (option: QUVABookingTimeOption, instant?: number) =>
  instant !== undefined && Math.floor(Date.parse(option.id) / 60_000) === Math.floor(instant / 60_000);

const TimeList = ({ options, value, onPress }: TimeListProps) => {
  const { width } = useWindowDimensions();
  const { height, rowHeight } = measureTimeList(width);
  const list = useRef<FlatList<QUVABookingTimeOption>>(null);
  // Worked out once, on mounting, so a later tap does not move the starting row. With 10:00, 10:15
  // and 10:30 on offer and 10:30 chosen it is 2; without a match `findIndex` gives -1, which
  // becomes 0.
  const [firstIndex] = useState(() =>
    Math.max(
      options.findIndex((option) => isSameMinute(option, value)),
      0,
    ),
  );

  // `extraData` is needed because a tap can change `value` while `options` stays the same array,
  // and the list would then not redraw its rows. The layout is computed from the same `rowHeight`
  // that the rows are styled with; if the two differed, the list would open at the wrong place.
  // The retry may run after the list is gone, hence the optional call on the ref.
  return (
    <FlatList
      data={options}
      extraData={value}
      getItemLayout={(_options, index) => measureListItemLayout(rowHeight, 0, index)}
      initialScrollIndex={firstIndex}
      keyExtractor={({ id }) => id}
      onScrollToIndexFailed={({ index }) => {
        // The rows are not laid out yet.
        setTimeout(() => list.current?.scrollToIndex({ index, animated: true }), SCROLL_RETRY_TIME);
      }}
      ref={list}
      renderItem={({ item }) => {
        // The mark goes by the minute, but a press reports the full instant parsed from the id.
        const isChosen = isSameMinute(item, value);
        return (
          <PressArea
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onPress(Date.parse(item.id))}
            style={[styles.time, { height: rowHeight }]}
          >
            <AppText style={[styles.timeLabel, isChosen && styles.chosenTimeLabel]}>
              {formatBookingTime(Date.parse(item.id))}
            </AppText>
          </PressArea>
        );
      }}
      style={[styles.list, { maxHeight: height }]}
    />
  );
};

/**
 * `flexGrow: 0` keeps a short list as low as its rows; the height limit is added where the list is
 * drawn.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: gaps.normal, paddingHorizontal: SIDE_MARGIN, backgroundColor: ScreenColors.main },
  chips: { flexDirection: 'row', gap: gaps.near },
  chip: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 20,
  },
  activeChip: { borderColor: Colors.gray100, backgroundColor: Colors.gray100 },
  chipLabel: { ...textStyles.name, fontVariant: ['tabular-nums'] },
  activeChipLabel: { color: Colors.gray0 },
  rule: { height: 1, marginTop: gaps.normal, backgroundColor: Colors.gray20 },
  list: { flexGrow: 0 },
  time: { alignItems: 'center', justifyContent: 'center' },
  timeLabel: { ...textStyles.subject, ...fonts.lato.medium, color: Colors.gray50, fontVariant: ['tabular-nums'] },
  chosenTimeLabel: { ...fonts.lato.bold, color: Colors.gray100 },
  button: { marginTop: gaps.normal },
});
