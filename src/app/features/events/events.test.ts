/*
 * Checks how the site's answers become events: how the dates are written, which events are left
 * out as over, and what becomes of prices and empty fields. The dates go straight to the
 * formatter, the rest through the service with scripted answers.
 */
import { configureContentSite } from '~/src/testing/contentSite';
import { wire } from '~/src/testing/wire';
import { dayjs, setDateLocale } from '@/services/dates';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

import { formatEventDates } from './services/eventMapper';
import { eventsService } from './services/eventsService';

/**
 * Counted from today, so that the expectations hold on whatever day the test runs.
 */
const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

it.each([
  ['2024-07-05', '2024-07-05', '05 JUL'],
  ['2024-07-05', '2024-07-20', '05 > 20 JUL'],
  ['2024-07-05', '2024-08-02', '05 JUL > 02 AUG'],
  ['2024-12-28', '2025-01-03', '28 DEC 2024 > 03 JAN 2025'],
  ['2024-07-05', '2025-07-05', '05 JUL 2024 > 05 JUL 2025'],
  ['2024-07-05', 'soon', ''],
])('from %s to %s: %s', (start, end, expected) => {
  // The names of the months depend on the locale, and the expected texts are English.
  setDateLocale('en');
  expect(formatEventDates(dayjs(start), dayjs(end))).toBe(expected);
});

it('leaves out what is over, but not before its last day has ended', async () => {
  configureContentSite();
  const event = (id: number, start: number, end: number) => ({
    id,
    start_date: inDays(start),
    end_date: inDays(end),
    featured_image: false,
  });
  // Event 1 ended yesterday and drops out. Event 2 ends today and stays, event 3 lasts just today,
  // and event 4 is still to come.
  wire.on('GET', '/fetch_events', { body: [event(1, -3, -1), event(2, -3, 0), event(3, 0, 0), event(4, 2, 3)] });
  const { data = [] } = await eventsService.fetchEvents({ page: 1 });
  expect(data.map(({ id }) => id)).toEqual(['2', '3', '4']);
  expect(data[0].image).toBe('');
  expect(data[1].startDate).toBe(dayjs().startOf('day').toISOString());
});

// Zero is a price and must not read as free. "$&" has a special meaning in the replacement text of
// String.replace, and has to come out as it went in.
it.each([
  ['', 'Livre'],
  [null, 'Livre'],
  [0, '0 €'],
  ['$& 12', '$& 12 €'],
])('a price of %j reads "%s"', async (price, expected) => {
  const translations = { event_details_screen_free_label: 'Livre', event_details_screen_price_label: '{price} €' };
  configureContentSite({ translations } as RemoteConfiguration);
  wire.on('GET', '/fetch_event_details/5', { body: { ID: 5, price, button_text: '' } });
  const { data } = await eventsService.fetchEventDetails('5');
  expect(data).toMatchObject({ id: '5', price: expected, buttonLabel: undefined });
});
