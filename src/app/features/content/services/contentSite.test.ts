/*
 * Checks the small rules by which the app talks to the content site: what a request carries, how
 * blank fields and times are read, and when content counts as exclusive. Requests go to the
 * scripted wire, which records them, and the exclusive channels come from the configuration set
 * for the test.
 */
import { configureContentSite } from '~/src/testing/contentSite';
import { wire } from '~/src/testing/wire';

import { defaultValueToEmpty, defaultValueToStringOrUndefined, isoDateString } from './contentValues';
import { ExclusiveContentType, isContentExclusive } from './isContentExclusive';
import { wordPressAPI } from './wordPressAPI';

// Sets the configuration anew, so the channels that the last test adds do not depend on, or reach,
// the others.
beforeEach(() => configureContentSite());

// Filters that are null, undefined or an empty list are left out, but an empty search text is sent
// as `s: ''`. Categories are joined in the order given. For deals, `exclusiveChannel` does not
// reach the query.
it.each([
  [
    wordPressAPI.fetchLifestyleArticles,
    { resultsPerPage: 20, page: 0, categories: ['7', '3'], search: '', exclusiveChannel: 4 },
    { per_page: '20', page: '0', categories: '7,3', s: '', exclusive: '4' },
  ],
  [wordPressAPI.fetchEvents, { page: 2, categories: [], search: null, exclusiveChannel: undefined }, { page: '2' }],
  [wordPressAPI.fetchDeals, { resultsPerPage: 10, search: 'café', exclusiveChannel: 4 }, { per_page: '10', s: 'café' }],
])('asks for a list by its filters only', async (fetchList, filters, query) => {
  wire.on('GET', /./, { body: [] });
  await expect(fetchList(filters)).resolves.toEqual({ isSuccessful: true, data: [] });
  expect(wire.requests()[0].query).toEqual(query);
});

it('an id from a link stays in its place of the path', async () => {
  // Slash, question mark and equals sign are encoded, so the whole id remains one segment of the
  // path and adds nothing to the query.
  await wordPressAPI.fetchBannerDetails('../users?x=1');
  expect(wire.requests()[0]).toMatchObject({
    path: '/fetch_banner_details/..%2Fusers%3Fx%3D1',
    query: { _fields: 'id,banner_image_mobile,banner_button_link' },
  });
});

it('reads empty fields of the site', () => {
  // Zero is a value and becomes '0'; false and the empty text mean an empty field.
  expect([undefined, null, false, '', 0, 'x', 12].map(defaultValueToStringOrUndefined)).toEqual([
    undefined,
    undefined,
    undefined,
    undefined,
    '0',
    'x',
    '12',
  ]);
  // Numbers pass unchanged, so 0 stays 0, while a record or list without elements becomes the
  // empty text.
  expect([undefined, null, '', [], {}, 0, 'x', ['x']].map(defaultValueToEmpty)).toEqual([
    '',
    '',
    '',
    '',
    '',
    0,
    'x',
    ['x'],
  ]);
  // A time without an offset is read as UTC. With +02:00, 12:30 is the same moment as 10:30 in
  // UTC.
  expect(['2026-07-01 10:30:00', '2026-07-01T12:30:00+02:00', '', 'soon', undefined].map(isoDateString)).toEqual([
    '2026-07-01T10:30:00.000Z',
    '2026-07-01T10:30:00.000Z',
    '',
    '',
    '',
  ]);
});

it('content is exclusive when a channel has its mark for that kind, in the same type', () => {
  expect(isContentExclusive(7, ExclusiveContentType.EVENTS)).toBe(false);
  // Channel 'a' has no mark for events; it is enough that one of the channels matches.
  configureContentSite({
    exclusive_channels: {
      channels: [
        { id: 'a', name: 'A' },
        { id: 'b', name: 'B', events_channel_id: 7 },
      ],
    },
  });
  expect(isContentExclusive(7, ExclusiveContentType.EVENTS)).toBe(true);
  expect(isContentExclusive('7', ExclusiveContentType.EVENTS)).toBe(false);
  expect(isContentExclusive(7, ExclusiveContentType.FASHION_ARTICLES)).toBe(false);
  // Channel 'a' lacks the field, so a bare `===` would find undefined equal to undefined; an
  // absent mark must still not count.
  expect(isContentExclusive(undefined, ExclusiveContentType.EVENTS)).toBe(false);
});
