/*
 * Turns the site's answer about the centre into the record that the store keeps. Opening hours
 * leave here in two forms: finished lines for the screens, written with the translated formats and
 * day names, and plain values from which the open status can be worked out. Most gaps in the
 * answer become undefined or an empty list, while a few parts are required and make the whole
 * mapping throw.
 */
import type { ShoppingInfoDTO } from '@/features/content/services/contentSiteRecords';
import { defaultValueToStringOrUndefined } from '@/features/content/services/contentValues';
import { dayjs, ISO8601_COMPLETE_DATE_TIME_1_FORMAT } from '@/services/dates';
import { readRecords, readText, readTexts } from '@/services/outsideData';
import { fillPlaceholders } from '@/services/texts';
import { englishWeekDays, getWeekDayName } from '@/services/weekDays';
import { appStore } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type {
  ShoppingInfo,
  ShoppingInfoContactBlock,
  ShoppingInfoLocation,
  ShoppingInfoOpeningHoursBlock,
  ShoppingInfoSpecialHours,
  ShoppingInfoWeeklyHours,
} from '@/store/shopping/shoppingRecords';

type LineFormats = Partial<Record<'same_day_format' | 'several_days_format' | 'hours_format' | 'label_format', string>>;

/** A day that the site names in another way is shown as it stands. */
const getLocaleWeekDayShortName = (name: string): string => {
  // The place in this list serves as the number of the day, so its order must fit getWeekDayName.
  // With the Portuguese locale "Fri" becomes "sex".
  const index = englishWeekDays.findIndex((day) => day === name);
  return index < 0 ? name : getWeekDayName(index, 'ddd');
};

/** "seg a sex: 10:00 – 23:00" */
const formatLine = (weekDays: string[], startHour?: string, endHour?: string): string => {
  // Read from the store at each call, so a line follows the translations that are loaded at that
  // moment.
  const formats = ConfigSelectors.translationsConfig(
    appStore.getState(),
  )?.shopping_info_screen_opening_hours_item_label;
  // Reached only when there is a line to write: an answer whose entries are all closed needs no
  // formats.
  if (!formats) throw new TypeError('There are no texts for opening hours.');
  const { same_day_format, several_days_format, hours_format, label_format } = formats as LineFormats;

  const names = weekDays.map(getLocaleWeekDayShortName);
  // Chosen by the number of days: none, one, or several. Mon, Tue and Fri give index min(3, 2) = 2
  // and thus "seg a sex", from the first and last name only; the days between are not looked at.
  // An entry without days gets the empty text, and its line starts with the colon of the label.
  const dayFormats = [
    '',
    fillPlaceholders(same_day_format, { day: names[0] }),
    fillPlaceholders(several_days_format, { startDay: names[0], endDay: names[names.length - 1] }),
  ];
  return fillPlaceholders(label_format, {
    dayFormat: dayFormats[Math.min(names.length, 2)],
    hourFormat: fillPlaceholders(hours_format, { startHour, endHour }),
  });
};

/**
 * The values are keys of Images, which the screen looks up. A slug that is not listed gives
 * undefined, and the place is shown without an icon.
 */
const locationIcons: Record<string, ShoppingInfoLocation['icon']> = {
  by_bus: 'icBus',
  by_underground: 'icTrain',
  by_car: 'icCar',
};

const mapShoppingInfoLocationList = (list: ShoppingInfoDTO['get_there']): ShoppingInfoLocation[] =>
  readRecords(list).map(({ slug, title, text }) => ({
    icon: locationIcons[slug ?? ''],
    title: readText(title),
    description: readText(text),
  }));

/**
 * Entries that are closed all day get no line. The days go through readTexts, so an entry without
 * them still gets its line, unlike the centre's own hours.
 */
const mapShoppingInfoOpeningHoursList = (
  list: ShoppingInfoDTO['other_shopping_timetable'],
): ShoppingInfoOpeningHoursBlock[] =>
  readRecords(list).map((block) => ({
    title: readText(block.block_name),
    openingHoursEntries: readRecords(block.info)
      .filter((entry) => !entry.oh_close_all_day)
      .map((entry) => formatLine(readTexts(entry.oh_week_days), entry.oh_opens, entry.oh_closes)),
    additionalNote: defaultValueToStringOrUndefined(block.additional_note),
  }));

/**
 * Tells which field holds the value for each contact type.
 */
const contactFields = { phone: 'contact_number', email: 'contact_email', url: 'contact_url' } as const;

const mapShoppingInfoContactList = (list: ShoppingInfoDTO['contact_block']): ShoppingInfoContactBlock[] =>
  readRecords(list).map((block) => ({
    title: readText(block.contact_block_title),
    contactEntries: readRecords(block.contacts).map((contact) => {
      // The cast does not check anything: a type outside the table gives undefined here. Such a
      // contact keeps its type and gets an empty value, even if the answer has a number for it.
      const field = contactFields[contact.contact_type as keyof typeof contactFields];
      return { type: contact.contact_type, value: readText(field && contact[field]) ?? '' };
    }),
  }));

/**
 * The days are handed over as they come, so an open entry without them makes formatLine throw, and
 * no record is made.
 */
const mapShoppingInfoCenterHoursList = (list: ShoppingInfoDTO['shopping_center_hours']): string[] =>
  list
    .filter((entry) => !entry.close_all_day)
    .map((entry) => formatLine(entry.shopping_week_days, entry.shopping_opens, entry.shopping_closes));

/**
 * Closed days stay in this list, unlike in the lines. The status needs them: on a day that no
 * entry names, it would be left as it was instead of turning to closed.
 */
const mapShoppingInfoWeeklyHoursList = (list: ShoppingInfoDTO['shopping_center_hours']): ShoppingInfoWeeklyHours[] =>
  list.map((entry) => ({
    weekDays: entry.shopping_week_days,
    startHour: defaultValueToStringOrUndefined(entry.shopping_opens),
    endHour: defaultValueToStringOrUndefined(entry.shopping_closes),
    isClosedAllDay: entry.close_all_day,
  }));

/** Without this list nobody could tell whether the centre is open. */
const readCenterHours = (list: ShoppingInfoDTO['shopping_center_hours']): ShoppingInfoDTO['shopping_center_hours'] => {
  // Checked by hand because readRecords takes a value such as false for an empty list, which would
  // hide the gap.
  if (!Array.isArray(list)) throw new TypeError('There are no opening hours.');
  return readRecords(list);
};

/** Without an offset, so that the day stays the same day wherever the phone travels. */
const toLocalMidnight = (day?: string): string =>
  dayjs(day, 'DD-MM-YYYY', true).format(ISO8601_COMPLETE_DATE_TIME_1_FORMAT);

/**
 * "24-12-2026" becomes "2026-12-24T00:00:00". The last day is stored as its midnight too, and
 * getHoursEntries stretches it to the end of that day. A day that does not fit the format gives a
 * text that is no date, so its period never applies.
 */
const mapShoppingInfoSpecialCenterHoursList = (
  list: ShoppingInfoDTO['shopping_center_hours_special'],
): ShoppingInfoSpecialHours[] =>
  readRecords(list).map((period) => ({
    startDay: toLocalMidnight(period.start_day_special),
    endDay: toLocalMidnight(period.finish_day_special),
    startHour: defaultValueToStringOrUndefined(period.shopping_opens_special),
    endHour: defaultValueToStringOrUndefined(period.shopping_closes_special),
    isClosedAllDay: period.close_all_day_special,
  }));

/**
 * The lines are written here, in the language that the app speaks now. Throws when the answer has no address or no
 * opening hours, when hours have no days, and when there is no text for a line.
 */
export const mapFetchShoppingInfoResponse = (answer: ShoppingInfoDTO): ShoppingInfo => {
  // Read first and used twice below, so the lines and the weekly hours come from the same entries.
  // The address is required as well: reading value from a missing shopping_map_location throws.
  const centerHours = readCenterHours(answer.shopping_center_hours);
  return {
    locationTitle: readText(answer.location_title),
    locationList: mapShoppingInfoLocationList(answer.get_there),
    openingHoursTitle: readText(answer.centre_time_title),
    openingHoursList: mapShoppingInfoOpeningHoursList(answer.other_shopping_timetable),
    contactsTitle: readText(answer.contacts_title),
    contactsList: mapShoppingInfoContactList(answer.contact_block),
    centerHoursList: mapShoppingInfoCenterHoursList(centerHours),
    centerSpecialHoursList: mapShoppingInfoSpecialCenterHoursList(answer.shopping_center_hours_special),
    centerWeeklyHoursList: mapShoppingInfoWeeklyHoursList(centerHours),
    mapLocation: readText(answer.shopping_map_location.value),
    siteUrl: readText(answer.site_url),
  };
};
