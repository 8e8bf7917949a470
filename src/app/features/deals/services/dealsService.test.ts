/*
 * Runs the deals service against the real store with stubbed network answers, so token handling,
 * query building and mapping are tested as one chain. The API client must be given the store
 * before the first call, and the token stub is set before each test. Assertions look both at the
 * mapped answers and at the requests that went out.
 */
import { configureHubDeals } from '~/src/testing/hubDeals';
import { wire, type WireRequest } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';

import { dealsService } from './dealsService';
import { vantorHubDealsAPI } from './vantorHubDealsAPI';

const { dispatch } = appStore;
/**
 * Each token request replaces this value, so a call that still carries an older token gets a 401.
 */
let token = '';

/** Lets in what carries the token that was given last. */
const guarded =
  (body: unknown, status = 200) =>
  ({ headers }: WireRequest) =>
    headers.authorization === `Bearer ${token}` ? { status, body } : { status: 401 };

beforeAll(() => {
  configureHubDeals();
  vantorHubDealsAPI.setAppStore(appStore);
});
beforeEach(() => {
  wire.on('POST', '/request_deal_token', () => {
    token = `token-${Math.random()}`;
    return { body: { accessToken: token } };
  });
});

const search = (request: WireRequest) => new URL(request.url).search.slice(1);

// Both calls start together and are refused, yet one token request serves the two retries.
it('asks without a token first, and shares one new token between calls that are refused together', async () => {
  // The `null` entry must be dropped, and the `isExclusive` sent by the hub must give way to the
  // mapper's `false`.
  wire.on('GET', '/fetch_deals', guarded([{ promotionId: 'P1', isExclusive: true }, null]));
  wire.on('GET', '/fetch_deal_details/P2', guarded({ promotionId: 'P2' }));
  const [list, details] = await Promise.all([
    dispatch(dealsService.fetchVantorHubDeals()),
    dispatch(dealsService.fetchVantorHubDealDetails('P2')),
  ]);
  expect(list).toMatchObject({ isSuccessful: true, data: [{ promotionId: 'P1', isExclusive: false }] });
  expect(details).toMatchObject({ isSuccessful: true, data: { promotionId: 'P2' } });
  // This relies on the store holding no token yet when the test starts.
  expect(wire.requests('/fetch_deals')[0].headers.authorization).toBe('');
  expect(wire.requests('/request_deal_token').map(({ body }) => body)).toEqual([
    'grant_type=client_credentials&client_id=the-app&client_secret=a%2Bb%26c',
  ]);
});

it('sends what narrows the list, each value on its own, and cuts the list itself', async () => {
  wire.on('GET', '/fetch_deals', { body: ['A', 'B', 'C'].map((promotionId) => ({ promotionId })) });
  // An empty list and an empty search must leave no trace in the query, as the first expected line
  // shows.
  await dispatch(dealsService.fetchVantorHubDeals({ categories: [], search: '' }));
  const { data } = await dispatch(
    dealsService.fetchVantorHubDeals({
      categories: ['Som e imagem', 'Moda'],
      search: 'pão?>',
      exclusiveChannel: 91,
      fetchLoyaltyRewards: true,
      limitResults: 2,
    }),
  );
  expect(data).toHaveLength(2);
  // The Base64 of the search ends in "+", which has to travel as "%2B" because a bare plus in a
  // query can be read as a space. `limitResults` is absent, since it only cuts the three deals to
  // two afterwards.
  expect(wire.requests('/fetch_deals').map(search)).toEqual([
    'promotionStatus=1&promotionType=1',
    'promotionStatus=1&promotionType=2&categories=Som%20e%20imagem&categories=Moda&titleText=cMOjbz8%2B&exclusiveChanel=91',
  ]);
});

it('fails where the hub fails, and asks for one token only', async () => {
  // Only the 401 may lead to a token request. A 201 fails too, because `fetchDeals` accepts 200
  // alone.
  wire.on('GET', '/fetch_deals', { status: 201, body: [] }, { body: '<html>' }, { none: true }, { status: 401 });
  wire.on('POST', '/request_deal_token', { status: 500 });
  for (let time = 0; time < 4; time += 1) {
    const answer = await dispatch(dealsService.fetchVantorHubDeals());
    expect(answer.isSuccessful).toBe(false);
  }
  expect(wire.requests('/request_deal_token')).toHaveLength(1);
});
