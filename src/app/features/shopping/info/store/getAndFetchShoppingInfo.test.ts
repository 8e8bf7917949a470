/*
 * Runs the whole loading task against a simulated site and the real store, and checks what ends up
 * in the store and on the device. One test follows a load without an answer, one with an answer
 * and one that falls back on the stored copy. The others send answers that lack a required part
 * and expect the earlier record to survive.
 */
import { configureContentSite } from '~/src/testing/contentSite';
import { wire } from '~/src/testing/wire';
import { setDateLocale } from '@/services/dates';
import { appStore } from '@/store/appStore';
import { ShoppingSelectors } from '@/store/shopping/shoppingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { getAndFetchShoppingInfo } from './getAndFetchShoppingInfo';

const { dispatch, getState } = appStore;

/**
 * Holds the gaps that the mapper has to bear: an unknown slug, a place without text, hours without
 * days, false instead of a list, an empty note and a contact type without a field. The closing
 * hour "$&" stands for the whole match in a JavaScript replacement text, so it shows whether
 * placeholders are filled in literally.
 */
const answer = {
  location_title: 'Como chegar',
  get_there: [
    { slug: 'by_underground', title: 'Metro', text: 'Linha azul' },
    { slug: 'by_boat', title: 'Barco' },
  ],
  centre_time_title: 'Horários',
  other_shopping_timetable: [
    {
      block_name: 'Restaurantes',
      info: [
        { oh_week_days: ['Fri', 'Sat'], oh_opens: '12:00', oh_closes: '00:00' },
        { oh_week_days: ['Sun'], oh_close_all_day: true },
        { oh_opens: '12:00', oh_closes: '15:00' },
      ],
      additional_note: '',
    },
    { block_name: 'Cinema', info: false, additional_note: '<b>Às 13</b>' },
  ],
  contacts_title: 'Contactos',
  contact_block: [
    {
      contact_block_title: 'Balcão',
      contacts: [
        { contact_type: 'phone', contact_number: '220', contact_email: 'a@b.pt' },
        { contact_type: 'fax', contact_number: '221' },
      ],
    },
  ],
  shopping_center_hours: [
    { shopping_week_days: ['Mon', 'Tue', 'Fri'], shopping_opens: '10:00', shopping_closes: '23:00' },
    { shopping_week_days: ['Sat'], shopping_opens: '10:00', shopping_closes: '$&' },
    { shopping_week_days: ['Sun'], shopping_opens: '', shopping_closes: '', close_all_day: true },
  ],
  shopping_center_hours_special: [
    {
      start_day_special: '24-12-2026',
      finish_day_special: '25-12-2026',
      shopping_opens_special: '',
      close_all_day_special: true,
    },
  ],
  shopping_map_location: { value: 'Avenida do Cais' },
  site_url: 'http://site.test',
};

/**
 * Filled in two steps: Mon, Tue, Fri from 10:00 to 23:00 first give "seg a sex" and "10:00 –
 * 23:00", and the label then joins them to "seg a sex: 10:00 – 23:00".
 */
const texts = {
  shopping_info_screen_opening_hours_item_label: {
    same_day_format: '{day}',
    several_days_format: '{startDay} a {endDay}',
    hours_format: '{startHour} – {endHour}',
    label_format: '{dayFormat}: {hourFormat}',
  },
};

// The mapper throws without these formats, so each test needs them in place.
beforeEach(() => configureContentSite({ translations: texts }));
// The locale is set for the whole date library, so the Portuguese of the first test has to be
// undone.
afterAll(() => setDateLocale('en'));

it('shows what the device remembers until the site answers', async () => {
  // No copy is on the device and no answer was prepared, so there is nothing to show and the load
  // counts as failed.
  await expect(dispatch(getAndFetchShoppingInfo())).resolves.toEqual({ isSuccessful: false });
  expect(ShoppingSelectors.info(getState())).toBeNull();

  // Must come before the load, since the day names are written into the lines while the answer is
  // mapped.
  setDateLocale('pt');
  // Two replies in order: the full answer for the next load, and none for the one after it.
  wire.on('GET', '/fetch_shopping_info', { body: answer }, { none: true });
  await expect(dispatch(getAndFetchShoppingInfo())).resolves.toEqual({ isSuccessful: true });
  const info = ShoppingSelectors.info(getState());
  // The closed Sunday has no line in centerHoursList but remains in centerWeeklyHoursList. The fax
  // entry keeps its type with an empty value, and the hours without days start with ": ".
  expect(info).toEqual({
    locationTitle: 'Como chegar',
    locationList: [
      { icon: 'icTrain', title: 'Metro', description: 'Linha azul' },
      { icon: undefined, title: 'Barco', description: undefined },
    ],
    openingHoursTitle: 'Horários',
    openingHoursList: [
      {
        title: 'Restaurantes',
        openingHoursEntries: ['sex a sáb: 12:00 – 00:00', ': 12:00 – 15:00'],
        additionalNote: undefined,
      },
      { title: 'Cinema', openingHoursEntries: [], additionalNote: '<b>Às 13</b>' },
    ],
    contactsTitle: 'Contactos',
    contactsList: [
      {
        title: 'Balcão',
        contactEntries: [
          { type: 'phone', value: '220' },
          { type: 'fax', value: '' },
        ],
      },
    ],
    centerHoursList: ['seg a sex: 10:00 – 23:00', 'sáb: 10:00 – $&'],
    centerSpecialHoursList: [
      {
        startDay: '2026-12-24T00:00:00',
        endDay: '2026-12-25T00:00:00',
        startHour: undefined,
        endHour: undefined,
        isClosedAllDay: true,
      },
    ],
    centerWeeklyHoursList: [
      { weekDays: ['Mon', 'Tue', 'Fri'], startHour: '10:00', endHour: '23:00', isClosedAllDay: undefined },
      { weekDays: ['Sat'], startHour: '10:00', endHour: '$&', isClosedAllDay: undefined },
      { weekDays: ['Sun'], startHour: undefined, endHour: undefined, isClosedAllDay: true },
    ],
    mapLocation: 'Avenida do Cais',
    siteUrl: 'http://site.test',
  });

  // This time the site gives no answer, and the copy on the device alone makes it a success.
  await expect(dispatch(getAndFetchShoppingInfo())).resolves.toEqual({ isSuccessful: true });
  // The round trip through JSON drops keys that are undefined, such as the description of "Barco",
  // as happens to a record that is written out as text.
  expect(ShoppingSelectors.info(getState())).toEqual(JSON.parse(JSON.stringify(info)));
});

// Each gap makes the mapper throw at another point: reading value of undefined, the check for a
// list, and going through days that are not there.
it.each([
  ['an address', { shopping_map_location: undefined }],
  ['opening hours', { shopping_center_hours: false }],
  ['days', { shopping_center_hours: [{ shopping_opens: '10:00' }] }],
])('fails on an answer without %s, and keeps what it had', async (_name, gap) => {
  // The complete answer comes first, so that there is a record to keep when the second one fails.
  wire.on('GET', '/fetch_shopping_info', { body: answer }, { body: { ...answer, ...gap } });
  await dispatch(getAndFetchShoppingInfo());
  const stored = await LocalStorage.getShoppingInfo();
  // Not a success although a copy was shown: an error ends in the catch branch, which does not
  // look at the copy as the branch for a missing answer does.
  await expect(dispatch(getAndFetchShoppingInfo())).resolves.toEqual({ isSuccessful: false });
  // The failed load has put the stored copy into the store and nothing after it; the next line
  // checks that the copy itself was not overwritten.
  expect(ShoppingSelectors.info(getState())).toEqual(stored);
  await expect(LocalStorage.getShoppingInfo()).resolves.toEqual(stored);
});
