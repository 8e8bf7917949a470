import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import type { StoreTask } from '@/store/appStore';
import type { QUVAVisitor } from '@/store/quva/bookingRecords';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import { UserSelectors } from '@/store/user/userSlice';

/**
 * The signed-in visitor as the car park knows them. The record comes with the account; where that failed, for want of a
 * network for example, it is asked for again. Nothing for a guest.
 */
export const findVisitor = (): StoreTask<Promise<QUVAVisitor | undefined>> => async (dispatch, getState) => {
  const user = UserSelectors.user(getState());
  if (!UserSelectors.isUserLogged(getState()) || !user) return undefined;
  if (!QUVASelectors.visitor(getState())?.uuid) await dispatch(runUnseenFeatureTask('fetchVisitor', user));
  return QUVASelectors.visitor(getState()) ?? undefined;
};
