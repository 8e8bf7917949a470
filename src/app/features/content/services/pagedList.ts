import { CONTENT_LIST_RESULTS_PER_PAGE } from '@/constants/content';
import type { APIResponse } from '@/services/apiResponse';
import type { Category } from '@/store/data/storeRecords';

/** What was asked for last. Another record is another request, also for the same page. */
export interface PageRequest {
  /** From 1 */
  page: number;
  categories: Category[];
}

export interface PagedList<Item> {
  items: Item[];
  request: PageRequest;
  /** "more": another page may follow. After a page that failed the list asks for nothing by itself. */
  state: 'waiting' | 'more' | 'end' | 'failed';
}

export const startPagedList = <Item>(categories: Category[] = []): PagedList<Item> => ({
  items: [],
  request: { page: 1, categories },
  state: 'waiting',
});

export const askForNextPage = <Item>(list: PagedList<Item>): PagedList<Item> =>
  list.state === 'more'
    ? { ...list, request: { ...list.request, page: list.request.page + 1 }, state: 'waiting' }
    : list;

export const askAgain = <Item>(list: PagedList<Item>): PagedList<Item> =>
  list.state === 'failed' ? { ...list, request: { ...list.request }, state: 'waiting' } : list;

/**
 * Adds a page. A first page that is not exactly full is the only one; behind it, only an empty page ends the list. What
 * was published meanwhile pushes items on to the next page, so some may come twice; each is kept once, as it came last.
 */
export const takePage = <Item>(
  list: PagedList<Item>,
  { isSuccessful, data }: APIResponse<Item[]>,
  getKey: (item: Item) => string,
): PagedList<Item> => {
  if (!isSuccessful) return { ...list, state: 'failed' };
  const page = data || [];
  const hasMore = list.request.page === 1 ? page.length === CONTENT_LIST_RESULTS_PER_PAGE : page.length > 0;
  return {
    ...list,
    items: [...new Map([...list.items, ...page].map((item) => [getKey(item), item])).values()],
    state: hasMore ? 'more' : 'end',
  };
};
