/*
 * Walks a paged list through its states by hand, with no request sent. Each step is a plain
 * function that returns a list, so `first` is never changed and can start several of the tests.
 * The answers are built here as numbers, which makes a lost or doubled item easy to see.
 */
import { askAgain, askForNextPage, type PagedList, startPagedList, takePage } from './pagedList';

const getKey = String;
/**
 * `page(5, 19)` gives 19 to 23, so it overlaps a first page of 0 to 19 by one item.
 */
const page = (length: number, from = 0) => ({
  isSuccessful: true,
  data: Array.from({ length }, (_, index) => from + index),
});
const take = (list: PagedList<number>, answer: { isSuccessful: boolean; data?: number[] }) =>
  takePage(list, answer, getKey);
const first = startPagedList<number>();

it.each([
  [20, 'more'],
  [19, 'end'],
  [21, 'end'],
  [0, 'end'],
])('a first page of %i: %s', (length, state) => {
  expect(take(first, page(length)).state).toBe(state);
});

it('goes on until a page is empty, and asks for no page twice or over another', () => {
  const second = askForNextPage(take(first, page(20)));
  expect(second).toMatchObject({ state: 'waiting', request: { page: 2 } });
  // The end is reported again while the page is on its way.
  expect(askForNextPage(second)).toBe(second);

  // Something new was published meanwhile, so the last item of the first page comes again.
  const withSecond = take(second, page(5, 19));
  // Five items are fewer than a full page, but behind page 1 any item at all means "more".
  expect(withSecond.state).toBe('more');
  // 20 items and 5 more make 25; the key "19" comes twice, which leaves 24.
  expect(withSecond.items).toEqual(page(24).data);
  expect(take(askForNextPage(withSecond), { isSuccessful: true })).toMatchObject({
    state: 'end',
    items: { length: 24 },
  });
});

it('shows what comes twice in one page once, as it came last', () => {
  const data = [
    { id: 'a', title: 'Old' },
    { id: 'b', title: 'Other' },
    { id: 'a', title: 'New' },
  ];
  const { items } = takePage(startPagedList<(typeof data)[0]>(), { isSuccessful: true, data }, ({ id }) => id);
  // A Map keeps a key at its first place and gives it the last value, so "New" stands before
  // "Other".
  expect(items).toEqual([data[2], data[1]]);
});

it('keeps what it has when a page fails, and asks again only when told to', () => {
  const failed = take(askForNextPage(take(first, page(20))), { isSuccessful: false });
  expect(failed).toMatchObject({ state: 'failed', items: { length: 20 } });
  expect(askForNextPage(failed)).toBe(failed);
  const again = askAgain(failed);
  expect(again).toMatchObject({ state: 'waiting', request: { page: 2 } });
  expect(again.request).not.toBe(failed.request);
});
