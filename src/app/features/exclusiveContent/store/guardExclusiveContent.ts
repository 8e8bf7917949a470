import { navigationService } from '@/navigation/navigationService';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { onlyForSignedIn } from '@/notices/onlyForSignedIn';
import type { StoreTask } from '@/store/appStore';

import { showRegisterForExclusiveContentDialog } from './showRegisterForExclusiveContentDialog';

/** Asks a guest to register, who is back on the screen in view after it. */
const inviteGuest = (): StoreTask<unknown> => (dispatch) =>
  dispatch(showRegisterForExclusiveContentDialog(navigationService.getCurrentRoute()?.key));

/** Runs an action that needs the network. Where it is about exclusive content, a guest is invited instead. */
export const guardExclusiveContent = (isExclusive: boolean | undefined, action: () => unknown): StoreTask<void> =>
  isExclusive ? onlyForSignedIn(action, inviteGuest()) : checkNetworkConnection(action);
