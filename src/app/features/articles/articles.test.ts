/*
 * Checks how raw posts become articles and what opening one leads to, with the app's own store and
 * faked answers from the network. Navigation is replaced by a spy, so a test sees which screen
 * would open and with what data. The store outlives each test, which is why sign-in and dialog are
 * reset before the next.
 */
import { configureContentSite } from '~/src/testing/contentSite';
import { maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { navigationHelpers } from '@/navigation/navigationHelpers';
import { setDateLocale } from '@/services/dates';
import { appStore } from '@/store/appStore';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { UserActions } from '@/store/user/userSlice';

import { articlesService } from './services/articlesService';
import { articleActions } from './store/articleActions';

const { dispatch, getState } = appStore;
const open = jest.spyOn(navigationHelpers, 'navigateArticleDetails').mockImplementation();
/**
 * The action's end is not awaited by the tests, so this pause lets request, mapping and navigation
 * finish before anything is expected.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

/**
 * `false` in place of a picture and numeric ids are what the mapping has to cope with.
 */
const post = {
  ID: 7,
  post_title: 'Malhas',
  post_excerpt: '',
  featured_image: false,
  post_date: '2026-03-05 10:00:00',
  categories: [
    { term_id: 1, name: 'Moda' },
    { term_id: 2, name: 'Casa' },
  ],
  exclusive: 12,
};

beforeEach(() => {
  // Forgets earlier calls but keeps the empty implementation, so nothing really navigates.
  open.mockClear();
  // The month name expected below, "março", depends on this.
  setDateLocale('pt');
  // Channel 12 is set for fashion alone; the lifestyle check below rests on that.
  configureContentSite({
    exclusive_channels: { channels: [{ id: 'a', name: 'A', fashion_articles_channel_id: 12 }] },
  } as RemoteConfiguration);
  dispatch(UserActions.logout());
  dispatch(DialogActions.hideDialog());
});

it('reads posts, and keeps those of a channel of their own kind for signed-in visitors', async () => {
  // Four entries give three articles, as the bare string is dropped. Of the rest, only the number
  // 12 makes a post exclusive: the text '12' and null do not.
  const posts = [post, { ...post, ID: 8, exclusive: '12', categories: false }, 'no post', { ...post, exclusive: null }];
  wire.on('GET', '/fetch_fashion_articles', { body: posts });
  wire.on('GET', '/fetch_lifestyle_articles', { body: posts });
  const { data = [] } = await articlesService.fetchFashionArticles({ page: 1, exclusiveChannel: 12 });
  expect(data[0]).toMatchObject({
    id: '7',
    excerpt: undefined,
    image: undefined,
    formattedDate: '05 março 2026',
    formattedCategories: 'Moda, Casa',
    categories: [{ id: '1' }, { id: '2' }],
  });
  expect(data.map(({ isExclusive }) => isExclusive)).toEqual([true, false, false]);
  expect(wire.requests('/fetch_fashion_articles')[0].query).toEqual({ page: '1', exclusive: '12' });

  const lifestyle = await articlesService.fetchLifestyleArticles({ page: 1 });
  expect(lifestyle.data?.map(({ isExclusive }) => isExclusive)).toEqual([false, false, false]);
});

it('opens an article behind the overlay; a guest at an exclusive one is asked to register', async () => {
  // The answers are used up in this order: the article, a failure, an empty body. The guest's
  // attempt sends no request and so takes none of them.
  wire.on(
    'GET',
    '/fetch_fashion_article_details/7',
    {
      body: { ...post, post_link_mobile: 'https://a.pt', related: [post, { ...post, ID: 9, featured_image: 'b.png' }] },
    },
    { status: 500 },
    { body: undefined },
  );
  dispatch(articleActions.navigateArticleDetails('FASHION', { id: '7', isExclusive: true }));
  await settled();
  expect(DialogSelectors.isShowingDialog(getState())).toBe(true);
  expect(wire.requests('/fetch_fashion_article_details/7')).toEqual([]);

  dispatch(DialogActions.hideDialog());
  signIn(maria);
  dispatch(articleActions.navigateArticleDetails('FASHION', { id: '7', isExclusive: true }));
  await settled();
  // Related article 7 is left out because it has no picture.
  expect(open).toHaveBeenCalledWith({
    type: 'FASHION',
    data: expect.objectContaining({
      webViewContentUrl: 'https://a.pt',
      relatedArticles: [expect.objectContaining({ id: '9' })],
    }),
  });

  // Neither a failed nor an empty answer opens anything.
  for (let time = 0; time < 2; time += 1) {
    dispatch(articleActions.navigateArticleDetails('FASHION', { id: '7', isExclusive: false }));
    await settled();
  }
  // The one call is the member's first opening; the two later attempts added none.
  expect(open).toHaveBeenCalledTimes(1);
  expect(DialogSelectors.isShowingDialog(getState())).toBe(false);
});
