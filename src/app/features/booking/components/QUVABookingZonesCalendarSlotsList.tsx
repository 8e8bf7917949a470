/*
 * Shows one unit as a row that fetches its free slots when it opens and drops them when it closes.
 * The answer is turned into cells, and each cell gets its mark from the free slots, the parent's
 * current selection and the time now. Only open state and slots live here; the chosen unit and
 * times belong to the parent, which is told through two callbacks. Opening is the one trigger for
 * a fetch, so whatever changes the day must also close the row.
 */
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { measureListItemLayout } from '@/components/list/measureListItemLayout';
import { Loading } from '@/components/loading/Loading';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { hasMouse } from '@/platform/mouse';
import { dayjs } from '@/services/dates';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingActions, LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { toDay } from '../services/bookingTimes';
import {
  type CalendarCell,
  getIndicatorType,
  getTimedCells,
  hasSlotsLeft,
  type IndicatorType,
} from '../services/calendarCells';
import type { QUVAUnitSlot } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';
import { getServiceKind } from '../services/serviceKinds';
import { getSlotEnd, getSlotStart } from '../services/slots';
import { getBookingSection } from '../store/bookingSections';
import { getQUVAHours } from '../store/bookingTimeTasks';
import { QUVABookingZonesCalendarSlotIndicator } from './QUVABookingZonesCalendarSlotIndicator';
import { useServicePattern } from './useServicePattern';

/**
 * Used both for the cell style and for getItemLayout, which must agree or the list scrolls to
 * wrong offsets. Cell 3 starts at 3 * 52 = 156.
 */
const QUVA_BOOKING_ZONES_CALENDAR_SLOTS_LIST_ITEM_WIDTH = 52;
const QUVA_BOOKING_ZONES_CALENDAR_SLOTS_LIST_ITEM_HEIGHT = 72;

/** Only the times of persons can be chosen here. */
const personKinds: (string | undefined)[] = [
  QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY,
  QUVAConfigType.PERSONAL_SHOPPER_PREMIUM,
  QUVAConfigType.PERSONAL_SHOPPER_COLORING,
];

interface QUVABookingZonesCalendarSlotsListProps {
  quvaConfigType?: QUVAConfigType;
  unit: QUVAUnit;
  /** The shown day, as 00:00 UTC. */
  date: number;
  /**
   * Start and end of the parent's current choice, which may belong to another unit; isOwnUnit
   * tells them apart.
   */
  startTime?: number;
  endTime?: number;
  selectedUnit?: QUVAUnit;
  setSelectedUnit: (unit: QUVAUnit) => void;
  updateStartTime: (times: { startTime: number; endTime: number }) => void;
}

/**
 * What is drawn and what is free are kept apart, since a cell may stand for a time that is taken.
 * They are set together so that they belong to the same answer.
 */
interface DayOfUnit {
  cells: CalendarCell[];
  freeSlots: QUVAUnitSlot[];
}

/**
 * One shared object outside the component, so resetting slots that are already empty keeps the
 * same reference and changes no state.
 */
const nothing: DayOfUnit = { cells: [], freeSlots: [] };

/** A unit of the older calendar: a row that opens into the times of the day. */
export const QUVABookingZonesCalendarSlotsList = ({
  quvaConfigType,
  unit,
  date,
  startTime,
  endTime,
  selectedUnit,
  setSelectedUnit,
  updateStartTime,
}: QUVABookingZonesCalendarSlotsListProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const now = useNow();
  const readPattern = useServicePattern();
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  const loadingKey = LoadingTypes.FETCH_QUVA_UNIT_FREE_SLOTS;
  // The flag is kept per unit id as well as per loading type, so a fetch for one row does not show
  // as loading in its neighbours.
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, loadingKey, String(unit.id)));
  const isPersonalShopper = personKinds.includes(quvaConfigType);
  const isOwnUnit = selectedUnit?.id === unit.id;
  const day = toDay(date);

  const [isOpen, setIsOpen] = useState(false);
  const [{ cells, freeSlots }, setSlots] = useState(nothing);

  // The unit that becomes the selected one opens; another day closes every row.
  const [former, setFormer] = useState({ isOwnUnit, day });
  // Adjusts state during render, so React renders again before an outdated row reaches the screen.
  // Storing the new values in former makes the condition false on the next pass; without that the
  // component would render endlessly.
  if (former.isOwnUnit !== isOwnUnit || former.day !== day) {
    setFormer({ isOwnUnit, day });
    // On the same day an open row stays open and a newly selected unit opens. On another day the
    // first part is false, so even the selected unit closes. A unit that loses the selection keeps
    // its state.
    setIsOpen(former.day === day && (isOpen || isOwnUnit));
    // The slots belong to the former day and must not be marked against the new date.
    if (former.day !== day) setSlots(nothing);
  }

  // As an effect event it reads the unit, day and date of the latest render without making them
  // dependencies of the effect below.
  const load = useEffectEvent(async (isCurrent: () => boolean) => {
    const call = quvaService.fetchUnitFreeSlots(unit.id, day);
    const { value } = await dispatch(LoadingActions.load(loadingKey, call, String(unit.id)));
    // The row may have been closed while the call ran. A late answer is dropped then, as it would
    // refill slots that closing has just emptied.
    if (!value.isSuccessful || !isCurrent()) return;
    // startDate is the list key and also the value by which a cell is matched to a free slot, so
    // records without one are left out.
    const found = (value.data ?? []).filter(({ startDate }) => startDate);
    const span = dispatch(getQUVAHours(quvaConfigType, date));
    // A function, so that the day is cut into cells only when they are needed. A personal shopper
    // shows just the free slots; other services show the cells of the opening hours, with taken
    // ones marked.
    const timedCells = () => getTimedCells(span, unit.zone.service.slotDuration ?? 0, Date.now());
    setSlots({ cells: isPersonalShopper ? found : timedCells(), freeSlots: found });
  });

  useEffect(() => {
    if (!isOpen) return undefined;
    // Each opening has its own flag. The cleanup runs on closing and on unmount, and so turns off
    // only the load that this opening started.
    let isCurrent = true;
    void load(() => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [isOpen]);

  const toggleShowSlots = () => {
    // Emptied on closing, so that the next opening does not show old times while the new fetch is
    // running.
    if (isOpen) setSlots(nothing);
    setIsOpen(!isOpen);
  };

  // Unit and times go to the parent together, because the times alone would be read as those of
  // the unit chosen before. Both instants are built from the shown day and the cell.
  const onSelectSlot = (cell: CalendarCell) => {
    setSelectedUnit(unit);
    updateStartTime({ startTime: getSlotStart(date, cell), endTime: getSlotEnd(date, cell) });
  };

  // The list appears only while slots are left, else a text takes its place. extraData is a new
  // array on each render, which makes the list redraw its cells when only the selection or the
  // time has changed and the cells have not.
  return (
    <View>
      <PressArea aria-expanded={isOpen} onPress={toggleShowSlots} style={styles.header}>
        <AppText style={[styles.name, { color: actionColor }]}>
          {readPattern(getServiceKind(quvaConfigType).older?.unitName, { unit: unit.name })}
        </AppText>
        <AppImage
          source={Images.icArrowDown}
          style={[styles.arrow, isOpen && styles.turnedArrow]}
          tintColor={actionColor}
        />
      </PressArea>
      {isOpen && (
        <View style={styles.strip}>
          {hasSlotsLeft(freeSlots, date, now) ? (
            <FlatList
              data={cells}
              extraData={[startTime, endTime, isOwnUnit]}
              getItemLayout={(_cells, index) =>
                measureListItemLayout(QUVA_BOOKING_ZONES_CALENDAR_SLOTS_LIST_ITEM_WIDTH, 0, index)
              }
              horizontal
              keyExtractor={({ startDate }) => startDate}
              renderItem={({ item }) => {
                const instant = getSlotStart(date, item);
                // For a personal shopper cells and free slots are the same array, so this is true
                // for each cell; for the others it separates free from taken times.
                const isFree = freeSlots.some(({ startDate }) => startDate === item.startDate);
                const selection = { isOwnUnit, startTime, endTime };
                const indicatorType = getIndicatorType(instant, isFree, selection, isPersonalShopper, now);
                // Other services only display their times here. A personal shopper's selected cell
                // stays pressable even if it has become unavailable.
                const isPressable = isPersonalShopper && indicatorType !== 'unavailable';
                // A cell without an indicator type is not drawn at all.
                return indicatorType ? (
                  <QUVABookingZonesCalendarSlotsListItem
                    indicatorType={indicatorType}
                    instant={instant}
                    onPress={isPressable ? () => onSelectSlot(item) : undefined}
                    quvaConfigType={quvaConfigType}
                  />
                ) : null;
              }}
              showsHorizontalScrollIndicator={hasMouse}
            />
          ) : (
            <AppText style={styles.nothing}>
              {text('quva_personal_shopper_booking_units_list_item_unavailable')}
            </AppText>
          )}
          <Loading
            animateShowing={false}
            handleAndroidBackPress={false}
            show={isLoading}
            size={32}
            style={styles.loading}
          />
        </View>
      )}
    </View>
  );
};

interface QUVABookingZonesCalendarSlotsListItemProps {
  quvaConfigType?: QUVAConfigType;
  instant: number;
  indicatorType: IndicatorType;
  /** Left out where nothing can be chosen. */
  onPress?: () => void;
}

const QUVABookingZonesCalendarSlotsListItem = memo(function QUVABookingZonesCalendarSlotsListItem({
  quvaConfigType,
  instant,
  indicatorType,
  onPress,
}: QUVABookingZonesCalendarSlotsListItemProps) {
  // Anything but true, including a missing section, leaves the minutes out. 09:30 reads "09h30"
  // with them and "09h" without; kk counts from 01 to 24, so midnight reads "24h".
  const showsMinutes = useAppSelector(
    (state) => getBookingSection(state, quvaConfigType)?.booking_zones_calendar?.show_slot_minutes === true,
  );
  return (
    <PressArea activeOpacity={0} disabled={!onPress} onPress={onPress} style={styles.cell}>
      <QUVABookingZonesCalendarSlotIndicator size="large" type={indicatorType} />
      <AppText style={textStyles.caption}>{dayjs(instant).format(showsMinutes ? 'kk[h]mm' : 'kk[h]')}</AppText>
    </PressArea>
  );
});

const styles = StyleSheet.create({
  header: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { ...textStyles.subject },
  arrow: { width: 14, height: 14 },
  turnedArrow: { transform: [{ rotate: '180deg' }] },
  strip: { height: QUVA_BOOKING_ZONES_CALENDAR_SLOTS_LIST_ITEM_HEIGHT, justifyContent: 'center' },
  nothing: { ...textStyles.label },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ScreenColors.main,
  },
  cell: {
    width: QUVA_BOOKING_ZONES_CALENDAR_SLOTS_LIST_ITEM_WIDTH,
    height: QUVA_BOOKING_ZONES_CALENDAR_SLOTS_LIST_ITEM_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderColor: Colors.gray20,
  },
});
