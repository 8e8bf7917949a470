/*
 * Turns the site's event posts into the app's records, both for lists and for details. Values go
 * through readers for outside data, and a missing one becomes an empty string or undefined. Each
 * date is parsed once and then serves both the stored instant and the written text. The mapper for
 * details builds on the one for lists and puts its own fields on top.
 */
import type { Dayjs } from 'dayjs';

import { isPostExclusive, mapPostCategories } from '@/features/content/services/contentPosts';
import { defaultValueToStringOrUndefined } from '@/features/content/services/contentValues';
import { ExclusiveContentType } from '@/features/content/services/isContentExclusive';
import { dayjs, ISO8601_COMPLETE_DATE_FORMAT } from '@/services/dates';
import { readText } from '@/services/outsideData';
import { fillPlaceholders } from '@/services/texts';
import { getText } from '@/services/useText';
import { appStore } from '@/store/appStore';

import type { Event, EventDetails, EventDetailsDTO, EventDTO } from './eventRecords';

/**
 * A missing date is parsed as an empty text, which gives an invalid day. Undefined alone would
 * make dayjs take the present moment.
 */
const toDay = (text?: string) => dayjs(readText(text) ?? '', ISO8601_COMPLETE_DATE_FORMAT);
/**
 * The check comes first because toISOString throws on an invalid date.
 */
const toInstant = (day: Dayjs) => (day.isValid() ? day.toISOString() : '');

/** The days of an event, each part of the dates written once where both share it. */
export const formatEventDates = (start: Dayjs, end: Dayjs): string => {
  if (!start.isValid() || !end.isValid()) return '';
  if (start.isSame(end, 'day')) return start.format('DD MMM').toUpperCase();
  // The closest match is tried first. A month is the same only within the same year, so July 2024
  // to July 2025 falls through to the last pair and shows both years.
  const [first, last] = start.isSame(end, 'month')
    ? ['DD', 'DD MMM']
    : start.isSame(end, 'year')
      ? ['DD MMM', 'DD MMM']
      : ['DD MMM YYYY', 'DD MMM YYYY'];
  return `${start.format(first)} > ${end.format(last)}`.toUpperCase();
};

export const mapFetchEventsResponse = (post: EventDTO): Event => {
  const start = toDay(post.start_date);
  const end = toDay(post.end_date);
  return {
    id: readText(post.id) ?? '',
    title: readText(post.post_title) ?? '',
    shareLink: readText(post.post_link) ?? '',
    image: readText(post.featured_image) ?? '',
    ...mapPostCategories(post.categories),
    startDate: toInstant(start),
    endDate: toInstant(end),
    formattedDate: formatEventDates(start, end),
    isExclusive: isPostExclusive(post.exclusive, ExclusiveContentType.EVENTS),
  };
};

const formatPrice = (price: EventDetailsDTO['price']): string => {
  // Read at the moment of mapping, so the price is fixed text in the record and doesn't follow a
  // later change of the app's texts.
  const state = appStore.getState();
  const amount = defaultValueToStringOrUndefined(price);
  // A null or empty price counts as free, while 0 is an amount and goes into the price label.
  return amount === undefined
    ? getText(state, 'event_details_screen_free_label')
    : fillPlaceholders(getText(state, 'event_details_screen_price_label'), { price: amount });
};

/**
 * The id has to come after the spread: the details answer carries it as ID, so the one mapped for
 * lists would be empty.
 */
export const mapFetchEventDetailsResponse = (post: EventDetailsDTO): EventDetails => ({
  ...mapFetchEventsResponse(post),
  id: readText(post.ID) ?? '',
  author: readText(post.post_author),
  excerpt: defaultValueToStringOrUndefined(post.post_excerpt),
  description: readText(post.post_content),
  price: formatPrice(post.price),
  buttonLabel: defaultValueToStringOrUndefined(post.button_text),
  buttonLink: defaultValueToStringOrUndefined(post.button_url),
  webViewFormUrl: defaultValueToStringOrUndefined(post.post_link_mobile_form),
  webViewContentUrl: readText(post.post_link_mobile) ?? '',
});
