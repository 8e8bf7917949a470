/*
 * Drives the hook with promises that the test settles by hand, so that answers can arrive in any
 * order. A late answer must not replace the shown one, yet it still has to be remembered.
 */
import { act, renderHook } from '@testing-library/react-native';

import { createLookupHook } from './createLookupHook';

test('what was found shows at once the next time, and a late answer for another text never', async () => {
  const answers = new Map<string, (found: string) => void>();
  const useAddress = createLookupHook((path) => new Promise<string>((resolve) => answers.set(path, resolve)));
  const answer = (path: string, found: string) => act(async () => answers.get(path)?.(found));

  const first = await renderHook(useAddress, { initialProps: 'a.png' });
  expect(first.result.current).toBeUndefined();
  await first.rerender('b.png');
  await answer('b.png', 'address of b');
  await answer('a.png', 'address of a');
  expect(first.result.current).toBe('address of b');

  // The late answer for `a.png` was stored, so this new hook starts with it before its own lookup
  // ends.
  const again = await renderHook(useAddress, { initialProps: 'a.png' });
  expect(again.result.current).toBe('address of a');
  await answer('a.png', 'new address of a');
  expect(again.result.current).toBe('new address of a');
});
