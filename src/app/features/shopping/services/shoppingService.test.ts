/*
 * Checks how posts of the content site become services, going through the real shoppingService
 * with the network answers faked by wire. A table feeds odd or missing fields to the fetch of a
 * single service. A last test covers the order, the exclusive filter and a failed answer of the
 * list.
 */
import { configureContentSite } from '~/src/testing/contentSite';
import { wire } from '~/src/testing/wire';

import { shoppingService } from './shoppingService';

beforeEach(() => configureContentSite());

/**
 * The smallest post the tests use. Each row of the table lays its own fields over it.
 */
const post = { ID: 8, post_title: 'Consultoria' };
/**
 * The name defaults to the slug, so term('info') has the name 'info' as well.
 */
const term = (slug: string, name = slug) => ({ slug, name });

/**
 * The answer has to be registered before the fetch, and its path must carry the same id, 8, as the
 * call.
 */
const fetchMapped = async (fields: object) => {
  wire.on('GET', '/fetch_shopping_service_details/8', { body: { ...post, ...fields } });
  return (await shoppingService.fetchShoppingServiceDetails(8)).data;
};

// The row of groups pins the exact matching: slug 'Booking' isn't 'booking' and name 'info' isn't
// 'Info', so both stay undefined. Of two terms with slug 'work' the first wins. A personal shopper
// among the types is ignored, as that group is read from service_categories, which the next row
// shows.
it.each([
  [
    'nothing but a name',
    {},
    { id: 8, icon: null, isExclusive: false, additionalInfos: [], link: undefined, loginActive: false },
  ],
  [
    'fields left empty',
    { service_types: false, service_levels: false, service_link: false, service_mobile_highlight_image: false },
    { additionalInfos: [], highlight_image: '' },
  ],
  ['a mark that is not quite true', { service_exclusive: 'true' }, { isExclusive: false }],
  [
    'an icon of its own',
    { service_mobile_icon_url: false, service_mobile_custom_icon_url: 'b.svg' },
    { icon: 'b.svg' },
  ],
  ['an empty icon', { service_mobile_icon_url: '', service_mobile_custom_icon_url: 'b.svg' }, { icon: '' }],
  [
    'groups',
    {
      service_types: [
        term('Booking'),
        term('info'),
        term('x', 'Highlight'),
        term('work', 'a'),
        term('work', 'b'),
        term('personal-shopper'),
      ],
    },
    {
      bookingCategory: undefined,
      infoCategory: undefined,
      highlightedCategory: term('x', 'Highlight'),
      workCategory: term('work', 'a'),
      personalShopperCategory: undefined,
    },
  ],
  [
    'a personal shopper',
    { service_categories: [term('personal-shopper')] },
    { personalShopperCategory: term('personal-shopper') },
  ],
  [
    'places and links',
    { service_levels: [{ level_type: 'location', level_mappedin_id: 12, level_phone: '' }] },
    { additionalInfos: [{ type: 'location', mappedinLocationId: '12' }] },
  ],
])('reads a service with %s', async (_name, fields, expected) => {
  // Only the fields named in a row are compared, so a row needs no more than those it is about.
  expect(await fetchMapped(fields)).toMatchObject(expected);
});

it('lists all services in the site’s order, or only the exclusive ones', async () => {
  // The ids run 3, 1 to show that nothing sorts them, and the second post is marked invisible to
  // show that it stays in the list.
  const posts = [
    { ...post, ID: 3, service_exclusive: true },
    { ...post, ID: 1, service_visibility_mobile: false },
  ];
  // One answer for each of the four fetches below, used up in this order; the last is the failure.
  // Adding or moving a fetch means changing this line too.
  wire.on('GET', '/fetch_shopping_services', { body: posts }, { body: posts }, { body: [post] }, { status: 500 });
  const fetchIds = async (exclusiveOnly: boolean) =>
    (await shoppingService.fetchShoppingServices(exclusiveOnly)).data?.map(({ id }) => id);
  await expect(fetchIds(false)).resolves.toEqual([3, 1]);
  await expect(fetchIds(true)).resolves.toEqual([3]);
  await expect(fetchIds(true)).resolves.toEqual([]);
  await expect(shoppingService.fetchShoppingServices(true)).resolves.toEqual({ isSuccessful: false });
});
