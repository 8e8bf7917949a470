import { navigateMain } from '@/navigation/navigate';
import { settle } from '@/navigation/settle';
import type { StoreTask } from '@/store/appStore';

import { scanReceipt } from './campaigns';

/** Leaves everything behind and begins with the next receipt, once the main tabs have settled. */
export const scanAgain =
  (campaignId: string, settlingTime: number): StoreTask<Promise<void>> =>
  async (dispatch) => {
    navigateMain(true);
    await settle(settlingTime);
    await dispatch(scanReceipt(campaignId));
  };
