/*
 * Runs the service against a prepared answer for the site's address and checks which posts remain
 * and how their texts are mapped. The address comes from the configuration that is put into the
 * store before the first test. Most cases go through one helper that sets the clock, fetches and
 * returns the ids.
 */
import { wire } from '~/src/testing/wire';
import { setUp } from '@/startup/setUp';
import { setDateLocale } from '@/services/dates';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

import { heroImagesService } from './heroImagesService';

/**
 * Holds an empty link and no button text at all, so the last test covers both kinds of missing
 * text.
 */
const post = {
  hero_headline: 'Summer',
  hero_button_link: '',
  hero_show_start_date: '01/06/2024 09:00 AM',
  hero_show_end_date: '30/06/2024 11:59 PM',
  hero_destination: 'home',
};

const shownAt = async (now: string, posts: object[] = [{ ID: 1, ...post }]) => {
  // The service reads the clock while it filters, so the time has to be set before the fetch.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(now));
  wire.on('GET', '/heroes', { body: posts });
  const { data } = await heroImagesService.fetchHeroImages();
  return data?.map(({ id }) => id);
};

beforeAll(() => {
  setUp();
  setDateLocale('pt');
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      _general: {
        services: {
          word_press: { base_url: 'http://site.test', endpoints: { fetch_hero_images: { url: '/heroes' } } },
        },
      },
    } as unknown as RemoteConfiguration),
  );
});
afterEach(() => jest.restoreAllMocks());

// Both ends at the second: 11:59 PM is read as 23:59:00, so one second later the picture is gone.
test.each([
  ['2024-06-01T08:59:59Z', []],
  ['2024-06-01T09:00:00Z', [1]],
  ['2024-06-30T23:59:00Z', [1]],
  ['2024-06-30T23:59:01Z', []],
])('the site writes its dates in UTC on a clock of twelve hours: %s', async (now, expected) => {
  expect(await shownAt(now)).toEqual(expected);
});

test('leaves out pictures for other places and without dates, and keeps the order', async () => {
  // The ids 3 and 2 show that nothing sorts them. An unreadable end becomes an empty text, which
  // parses to NaN, and a comparison with NaN is false.
  const posts = [
    { ...post, ID: 3 },
    { ...post, ID: 1, hero_destination: 'landing' },
    { ...post, ID: 4, hero_destination: undefined },
    { ...post, ID: 5, hero_show_end_date: 'soon' },
    { ...post, ID: 2 },
  ];
  expect(await shownAt('2024-06-10T12:00:00Z', posts)).toEqual([3, 2]);
});

test('an empty text is none', async () => {
  // The real clock runs here, so the end lies far ahead.
  wire.on('GET', '/heroes', { body: [{ ID: 1, ...post, hero_show_end_date: '30/06/2099 11:59 PM' }] });
  const { data } = await heroImagesService.fetchHeroImages();
  expect(data?.[0]).toMatchObject({ title: 'Summer', link: undefined, buttonLabel: undefined });
});
