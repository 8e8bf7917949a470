/*
 * Runs the banner task against the real app store, with a tab configuration and prepared answers
 * of the site. It checks both whether a request goes out and what the store holds afterwards.
 */
import { configureContentSite } from '~/src/testing/contentSite';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { DataSelectors } from '@/store/data/dataSlice';

import { fetchWordPressBanners } from './fetchWordPressBanners';

const { dispatch, getState } = appStore;
const slider = { type: 'wordpress_banner_slider' };

it('asks for banners only where a tab shows them, and keeps them when the site fails', async () => {
  const banners = [
    { id: 42, banner_image_mobile: 'http://site.test/a.png', banner_button_link: '' },
    { id: '7', banner_image_mobile: 'http://site.test/b.png', banner_button_link: 'http://site.test/b' },
  ];
  // The answers are used up in this order, one for each request.
  wire.on('GET', '/fetch_banners', { body: banners }, { status: 500 }, { body: [] });

  // The slider stands here as a single object. Only a list of blocks counts, so no request may
  // follow.
  configureContentSite({
    tabs: [
      { id: 'a', name: 'A' },
      { id: 'b', name: 'B', content: slider },
    ],
  });
  await dispatch(fetchWordPressBanners());
  expect(wire.requests()).toEqual([]);

  configureContentSite({ tabs: [{ id: 'a', name: 'A', content: [{ type: 'space' }, slider] }] });
  const expected = [
    { id: '42', image: 'http://site.test/a.png', link: undefined },
    { id: '7', image: 'http://site.test/b.png', link: 'http://site.test/b' },
  ];
  // The first round stores the banners, the second meets the 500 and keeps them, and the third
  // succeeds with an empty list, which does replace them.
  for (const stored of [expected, expected, []]) {
    await dispatch(fetchWordPressBanners());
    expect(DataSelectors.wordPressBanners(getState())).toEqual(stored);
  }
});
