/*
 * Runs one task under the app's loading key inside another, and reads the real store before the
 * outer task ends and after.
 */
import { appStore } from '@/store/appStore';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { underLoading } from './underLoading';

const isCovered = () => LoadingSelectors.isLoading(appStore.getState(), LoadingTypes.APP);

test('the app stays covered until a task has ended, not just one that it has started', async () => {
  const wasCovered = await appStore.dispatch(
    underLoading(async (dispatch) => {
      // From here on only the outer run's flag can cover the app.
      await dispatch(underLoading(async () => undefined));
      return isCovered();
    }),
  );
  expect([wasCovered, isCovered()]).toEqual([true, false]);
});
