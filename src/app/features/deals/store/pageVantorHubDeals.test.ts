/*
 * Checks through the app's store and scripted answers that the pages of one list are cut from a
 * single answer, and that asking for page 1 again fetches anew.
 */
import { configureHubDeals } from '~/src/testing/hubDeals';
import { configureUserAccounts } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';

import { pageVantorHubDeals } from './pageVantorHubDeals';

const deals = Array.from({ length: 45 }, (_, index) => ({ promotionId: `P${index}` }));

it('asks once for all pages of a filter, and leaves none out when a deal ends in between', async () => {
  configureUserAccounts();
  configureHubDeals();
  // The second answer lacks P0, as if that deal had ended. Were page 2 fetched afresh, it would
  // begin at P21, and P20 would be on no page.
  wire.on('GET', '/fetch_deals', { body: deals }, { body: deals.slice(1) });
  const fetchPage = pageVantorHubDeals();
  const idsOf = async (page: number) =>
    (await appStore.dispatch(fetchPage(page, []))).data?.map(({ promotionId }) => promotionId);

  const pages = [await idsOf(1), await idsOf(2), await idsOf(3), await idsOf(4)];
  expect(pages.map((page) => page?.length)).toEqual([20, 20, 5, 0]);
  expect(pages.flat()).toEqual(deals.map(({ promotionId }) => promotionId));
  expect(wire.requests('/fetch_deals')).toHaveLength(1);

  // Another filter, or the list anew.
  expect((await idsOf(1))?.[0]).toBe('P1');
  expect((await idsOf(2))?.[0]).toBe('P21');
  expect(wire.requests('/fetch_deals')).toHaveLength(2);
});
