import { useEffect, useEffectEvent, useState } from 'react';

import type { ParamsOf } from '@/navigation/routeParams';
import { useLatestAnswer } from '@/services/useLatestAnswer';
import { useNow } from '@/services/useNow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVAUnit, QUVAZone } from '@/store/quva/bookingRecords';

import { fromDay, isNoStartLeft, startOfUtcDay, toDay, type BookingTimes } from '../services/bookingTimes';
import type { QUVAUnitDays, QUVAUnitSlotOfUnit } from '../services/quvaRecords';
import { getServiceGroup } from '../services/serviceGroups';
import { getFutureSlots, getSlotEnd, getSlotStart, isSameSlot } from '../services/slots';
import { getBookingSection } from '../store/bookingSections';
import { getQUVABookingTimesForSelectedDate, getQUVABookingTimesForSelectedStartTime } from '../store/bookingTimeTasks';
import { fetchSlots } from '../store/fetchSlots';
import { fetchZonesAndUnits } from '../store/fetchZonesAndUnits';
import { type ChosenBooking, useCostEstimate } from './useCostEstimate';

/**
 * The day on which a unit that was chosen before has its first slots; without one the first day on which anybody has, if
 * there are none today.
 */
const findFirstDay = (unit?: QUVAUnit, unitsFreeDays?: QUVAUnitDays[], today?: string): number | undefined => {
  const dates = unitsFreeDays?.find(({ id }) => id === (unit?.id ?? 0))?.dates ?? [];
  const day = unit ? dates[0] : dates.find((date) => date === today) ? undefined : [...dates].sort()[0];
  return day === undefined ? undefined : fromDay(day);
};

/**
 * What a visitor puts together on the booking screen: day, time, zone, unit or slot, with everything that is asked of the
 * back end for it. Lists and prices always belong to what is chosen; a choice only changes by the visitor's hand, or when
 * its day is over.
 */
export const useBookingChoice = (
  { quvaConfigType, bookNow = false, unit: givenUnit, unitsFreeDays }: ParamsOf<'QUVABookingZones'>,
  /** Nothing changes by itself under an open payment sheet. */
  isPaying: boolean,
) => {
  const dispatch = useAppDispatch();
  const now = useNow();
  const group = getServiceGroup(quvaConfigType) ?? 'zone';
  const isBySlots = group !== 'zone';
  const shortest = useAppSelector(
    (state) => getBookingSection(state, quvaConfigType)?.booking_zones?.end_time_input_interval_minutes ?? 0,
  );

  const [opening] = useState((): BookingTimes => {
    const times = dispatch(getQUVABookingTimesForSelectedDate(quvaConfigType, Date.now(), bookNow));
    const firstDay = isBySlots ? findFirstDay(givenUnit, unitsFreeDays, toDay(times.date)) : undefined;
    return { ...times, date: firstDay ?? times.date };
  });
  const [times, setTimes] = useState(opening);
  const [selectedZone, setSelectedZone] = useState<QUVAZone>();
  const [selectedUnit, setSelectedUnit] = useState(givenUnit);
  const [chosenSlot, setChosenSlot] = useState<QUVAUnitSlotOfUnit>();
  const { date, startTime, endTime } = times;

  // Zones and units
  // Slots bring their own time; their units are asked for with any span of the day.
  const spanStart = startTime ?? (isBySlots ? startOfUtcDay(date) : undefined);
  const spanEnd = endTime ?? (isBySlots && spanStart !== undefined ? spanStart + shortest * 60_000 : undefined);
  const hasSpan = spanStart !== undefined && spanEnd !== undefined;
  const zonesAndUnits = useLatestAnswer(
    hasSpan ? `${spanStart} ${spanEnd}` : undefined,
    async () => {
      if (!quvaConfigType || !hasSpan) return { isSuccessful: false };
      const call = dispatch(fetchZonesAndUnits(quvaConfigType, spanStart, spanEnd));
      return (await dispatch(LoadingActions.load(LoadingTypes.FETCH_QUVA_ZONES_AND_UNITS_LIST, call))).value;
    },
    (data) => {
      if (!data) return;
      setSelectedZone((zone) => zone ?? data.zones[0]);
      if (isBySlots) return;
      // Somebody else may have taken the chosen unit meanwhile.
      const isStillFree = (chosen: QUVAUnit) =>
        data.units.some(({ id, isAvailable }) => id === chosen.id && isAvailable);
      setSelectedUnit((chosen) => (chosen && isStillFree(chosen) ? chosen : undefined));
    },
  );
  // The former ones stay until there are others.
  const { zones = [], units = [] } = zonesAndUnits.lastData ?? {};

  // Slots
  const unitIds = !isBySlots ? [] : selectedUnit ? [selectedUnit.id] : units.map(({ id }) => id);
  const slots = useLatestAnswer(
    unitIds.length > 0 ? `${unitIds.join()} ${toDay(date)}` : undefined,
    async () => {
      const data = await dispatch(fetchSlots(unitIds, toDay(date)));
      return { isSuccessful: data !== undefined, data };
    },
    // A slot that has gone meanwhile is no longer chosen, and no other takes its place unasked.
    (data) => setChosenSlot((chosen) => (chosen ? data?.find((slot) => isSameSlot(slot, chosen)) : data?.[0])),
  );
  const allSlots = slots.data ?? [];
  // An event is the same wherever it is joined: under "all" each of its times shows once.
  const isListedBefore = (slot: QUVAUnitSlotOfUnit, index: number, all: QUVAUnitSlotOfUnit[]) =>
    group === 'event' && all.findIndex(({ startDate }) => startDate === slot.startDate) < index;
  const futureSlots = getFutureSlots(allSlots, date, now).filter((...slot) => !isListedBefore(...slot));
  const slotSelected = futureSlots.find((slot) => isSameSlot(slot, chosenSlot));
  /** Of a single unit's first slot; the visitor's own choice of a slot makes no difference. */
  const availableBookings = selectedUnit && slots.data ? (allSlots[0]?.availableBookings ?? 0) : undefined;

  // What would be booked, and its price
  const findBooking = (): ChosenBooking | undefined => {
    if (!isBySlots) {
      return selectedUnit && startTime !== undefined && endTime !== undefined
        ? { unit: selectedUnit, startTime, endTime }
        : undefined;
    }
    const unit = [selectedUnit, ...units].find((one) => one?.id === slotSelected?.id);
    return slotSelected && unit
      ? { unit, startTime: getSlotStart(date, slotSelected), endTime: getSlotEnd(date, slotSelected) }
      : undefined;
  };
  const booking = findBooking();

  const { price, missingPrice, retryPrice } = useCostEstimate(group === 'event' ? undefined : booking);

  const canGoOn = () => {
    if (!booking) return false;
    return group === 'zone' || group === 'event' || availableBookings !== 0;
  };

  /** A new time is a new question to the back end: the unit is chosen anew. */
  const changeTimes = (next: BookingTimes) => {
    setTimes(next);
    if (toDay(next.date) !== toDay(date)) setChosenSlot(undefined);
    if (!isBySlots && (next.startTime !== startTime || next.endTime !== endTime)) setSelectedUnit(undefined);
  };

  // A screen that was left open, perhaps over night
  const isDayOver = isBySlots ? toDay(date) < toDay(now) : isNoStartLeft(times, now);
  const goOnToNextDay = useEffectEvent(() => {
    const next = dispatch(getQUVABookingTimesForSelectedDate(quvaConfigType, Date.now(), bookNow));
    const daysAhead = unitsFreeDays?.map(({ id, dates }) => ({ id, dates: dates.filter((day) => day >= toDay(now)) }));
    changeTimes(isBySlots ? { ...next, date: findFirstDay(selectedUnit, daysAhead) ?? next.date } : next);
  });
  useEffect(() => {
    if (isDayOver && !isPaying) goOnToNextDay();
  }, [isDayOver, isPaying]);

  const chooseUnit = (unit?: QUVAUnit) => {
    if (unit?.id === selectedUnit?.id) return;
    setSelectedUnit(unit);
    setChosenSlot(undefined);
    const freeDays = unit && unitsFreeDays?.find(({ id }) => id === unit.id)?.dates;
    if (group === 'consultation' && freeDays?.[0] && !freeDays.includes(toDay(date))) {
      setTimes({ ...times, date: fromDay(freeDays[0]) });
    }
  };

  return {
    group,
    times,
    zones,
    units,
    selectedZone,
    selectedUnit,
    hasSpan,
    areUnitsLoading: zonesAndUnits.isLoading,
    hasUnitsFailed:
      !zonesAndUnits.isLoading && (zonesAndUnits.hasFailed || (!isBySlots && times.areHoursUnreadable === true)),
    allSlots: futureSlots,
    slotSelected,
    areSlotsLoading: slots.isLoading || (isBySlots && !selectedUnit && zonesAndUnits.isLoading),
    haveSlotsFailed: slots.hasFailed,
    availableBookings,
    booking,
    price,
    missingPrice,
    isNextEnabled: canGoOn(),

    setDateAndTimes: (day: number) => {
      const isOpeningDay = startOfUtcDay(day) === startOfUtcDay(opening.date);
      const next = dispatch(getQUVABookingTimesForSelectedDate(quvaConfigType, day, bookNow && isOpeningDay));
      // Slots may lie after the hours that count for other bookings.
      changeTimes(isBySlots ? { ...next, date: day } : next);
    },
    setTimes: (start: number) =>
      changeTimes({
        ...times,
        startTime: start,
        ...dispatch(getQUVABookingTimesForSelectedStartTime(quvaConfigType, date, start)),
      }),
    setEndTime: (end: number) => changeTimes({ ...times, endTime: end }),
    selectZone: (zone: QUVAZone) => {
      if (zone.id !== selectedZone?.id) setSelectedUnit(undefined);
      setSelectedZone(zone);
    },
    chooseUnit,
    chooseSlot: setChosenSlot,
    /** Asks for the lists anew, after a failure or when a booking was refused. */
    reload: () => {
      if (times.areHoursUnreadable)
        setTimes(dispatch(getQUVABookingTimesForSelectedDate(quvaConfigType, date, bookNow)));
      zonesAndUnits.askAgain();
      slots.askAgain();
    },
    retryPrice,
  };
};
