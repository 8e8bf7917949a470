import { useEffect, useEffectEvent, useState } from 'react';

import type { ParamsOf } from '@/navigation/routeParams';
import { useNow } from '@/services/useNow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVAUnit, QUVAZone } from '@/store/quva/bookingRecords';

import { fromDay, startOfUtcDay, toDay, type BookingTimes } from '../services/bookingTimes';
import type { QUVAUnitDays, QUVAUnitSlotOfUnit } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';
import { getServiceGroup } from '../services/serviceGroups';
import { getFutureSlots, getSlotEnd, getSlotStart, isSameSlot } from '../services/slots';
import { getBookingSection } from '../store/bookingSections';
import { getQUVABookingTimesForSelectedDate, getQUVABookingTimesForSelectedStartTime } from '../store/bookingTimeTasks';
import { fetchSlots } from '../store/fetchSlots';
import { fetchZonesAndUnits, type ZonesAndUnits } from '../store/fetchZonesAndUnits';

/** What would be booked now. */
export interface ChosenBooking {
  unit: QUVAUnit;
  startTime: number;
  endTime: number;
}

/** What came of a load, with what it was asked for: an answer to an older question counts for nothing. */
interface Loaded<Data> {
  question?: string;
  data?: Data;
  hasFailed?: boolean;
}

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
 * back end for it. Lists and prices always belong to what is chosen; a choice only changes by the visitor's hand.
 */
export const useBookingChoice = ({
  quvaConfigType,
  bookNow = false,
  unit: givenUnit,
  unitsFreeDays,
}: ParamsOf<'QUVABookingZones'>) => {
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
  /** Asks for the lists anew, after a failure or when a booking was refused. */
  const [attempt, setAttempt] = useState(0);
  const { date, startTime, endTime } = times;

  // Zones and units
  const [zonesAndUnits, setZonesAndUnits] = useState<Loaded<ZonesAndUnits>>({});
  // Slots bring their own time; their units are asked for with any span of the day.
  const spanStart = startTime ?? (isBySlots ? startOfUtcDay(date) : undefined);
  const spanEnd = endTime ?? (isBySlots && spanStart !== undefined ? spanStart + shortest * 60_000 : undefined);
  const hasSpan = spanStart !== undefined && spanEnd !== undefined;
  const unitsQuestion = hasSpan ? `${spanStart} ${spanEnd} ${attempt}` : undefined;

  const loadUnits = useEffectEvent(async (isCurrent: () => boolean) => {
    if (!quvaConfigType || spanStart === undefined || spanEnd === undefined) return;
    const call = dispatch(fetchZonesAndUnits(quvaConfigType, spanStart, spanEnd));
    const { value } = await dispatch(LoadingActions.load(LoadingTypes.FETCH_QUVA_ZONES_AND_UNITS_LIST, call));
    if (!isCurrent()) return;
    const { isSuccessful, data } = value;
    setZonesAndUnits((former) => ({
      question: unitsQuestion,
      data: isSuccessful ? data : former.data,
      hasFailed: !isSuccessful,
    }));
    if (!data) return;
    setSelectedZone((zone) => zone ?? data.zones[0]);
    if (isBySlots) return;
    // Somebody else may have taken the chosen unit meanwhile.
    const isStillFree = (chosen: QUVAUnit) => data.units.some(({ id, isAvailable }) => id === chosen.id && isAvailable);
    setSelectedUnit((chosen) => (chosen && isStillFree(chosen) ? chosen : undefined));
  });

  useEffect(() => {
    let isOpen = true;
    void loadUnits(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, [unitsQuestion]);

  const zones = zonesAndUnits.data?.zones ?? [];
  const units = zonesAndUnits.data?.units ?? [];
  const areUnitsLoading = hasSpan && zonesAndUnits.question !== unitsQuestion;

  // Slots
  const [loadedSlots, setLoadedSlots] = useState<Loaded<QUVAUnitSlotOfUnit[]>>({});
  const unitIds = !isBySlots ? [] : selectedUnit ? [selectedUnit.id] : units.map(({ id }) => id);
  const slotsQuestion = unitIds.length > 0 ? `${unitIds.join()} ${toDay(date)} ${attempt}` : undefined;

  const loadSlots = useEffectEvent(async (isCurrent: () => boolean) => {
    if (slotsQuestion === undefined) return;
    const data = await dispatch(fetchSlots(unitIds, toDay(date)));
    if (!isCurrent()) return;
    setLoadedSlots({ question: slotsQuestion, data, hasFailed: !data });
    // A slot that has gone meanwhile is no longer chosen, and no other takes its place unasked.
    setChosenSlot((chosen) => (chosen ? data?.find((slot) => isSameSlot(slot, chosen)) : data?.[0]));
  });

  useEffect(() => {
    let isOpen = true;
    void loadSlots(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, [slotsQuestion]);

  const areSlotsLoading = slotsQuestion !== undefined && loadedSlots.question !== slotsQuestion;
  const allSlots = areSlotsLoading || slotsQuestion === undefined ? [] : (loadedSlots.data ?? []);
  // An event is the same wherever it is joined: under "all" each of its times shows once.
  const isListedBefore = (slot: QUVAUnitSlotOfUnit, index: number, slots: QUVAUnitSlotOfUnit[]) =>
    group === 'event' && slots.findIndex(({ startDate }) => startDate === slot.startDate) < index;
  const futureSlots = getFutureSlots(allSlots, date, now).filter((...slot) => !isListedBefore(...slot));
  const slotSelected = futureSlots.find((slot) => isSameSlot(slot, chosenSlot));
  /** Of a single unit's first slot; the visitor's own choice of a slot makes no difference. */
  const availableBookings =
    selectedUnit && !areSlotsLoading && loadedSlots.data ? (allSlots[0]?.availableBookings ?? 0) : undefined;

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

  const [estimate, setEstimate] = useState<Loaded<number>>({});
  const [priceAttempt, setPriceAttempt] = useState(0);
  const priceQuestion =
    booking && group !== 'event'
      ? `${booking.unit.id} ${booking.startTime} ${booking.endTime} ${priceAttempt}`
      : undefined;
  const isPriceAnswered = estimate.question === priceQuestion;
  const price = isPriceAnswered ? estimate.data : undefined;
  const whyPriceIsMissing = (): 'loading' | 'failed' | undefined => {
    if (priceQuestion === undefined || price !== undefined) return undefined;
    return isPriceAnswered ? 'failed' : 'loading';
  };

  const fetchPrice = useEffectEvent(async (isCurrent: () => boolean) => {
    if (!booking || priceQuestion === undefined) return;
    const [start, end] = [booking.startTime, booking.endTime].map((time) => new Date(time).toISOString());
    const { isSuccessful, data } = await quvaService.fetchCostEstimate(booking.unit.id, start!, end!);
    if (isCurrent()) setEstimate({ question: priceQuestion, data: isSuccessful ? data?.amount : undefined });
  });

  useEffect(() => {
    let isOpen = true;
    void fetchPrice(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, [priceQuestion]);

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
    areUnitsLoading,
    hasUnitsFailed: !areUnitsLoading && zonesAndUnits.hasFailed === true,
    allSlots: futureSlots,
    slotSelected,
    areSlotsLoading: areSlotsLoading || (isBySlots && !selectedUnit && areUnitsLoading),
    haveSlotsFailed: !areSlotsLoading && slotsQuestion !== undefined && loadedSlots.hasFailed === true,
    availableBookings,
    booking,
    price,
    missingPrice: whyPriceIsMissing(),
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
    reload: () => setAttempt(attempt + 1),
    /** Asks once more for a price that could not be had. */
    retryPrice: () => {
      if (isPriceAnswered && price === undefined) setPriceAttempt(priceAttempt + 1);
    },
  };
};
