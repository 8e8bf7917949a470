import { AuthFlowResultType } from '@/constants/authFlowTypes';
import { executeCallback } from '@/features/userAuth/store/executeCallback';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import type { StoreTask } from '@/store/appStore';

/** Back to where a payment was started, after it was given up or refused. */
export const endFlow = ({ navigationCallbackKey, navigationCallbackParams }: NavigationCallback): StoreTask<void> =>
  executeCallback(navigationCallbackKey, {
    ...navigationCallbackParams,
    flowResultType: AuthFlowResultType.NEW_BOOKING,
  });
