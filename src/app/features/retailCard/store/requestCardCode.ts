import { userService } from '@/features/userAuth/services/userService';
import type { StoreTask } from '@/store/appStore';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { type LoadingKey, LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

interface SentCode {
  /** Belongs to the code: both together prove the card. */
  nonceToken?: string;
  /** Where the code was sent. */
  contact?: string;
}

/** Has a code sent to whoever holds the card; gives nothing when the number is refused. */
export const requestCardCode =
  (cardNumber: string, key: LoadingKey = LoadingTypes.ROVANTA_CARD): StoreTask<Promise<SentCode | undefined>> =>
  async (dispatch, getState) => {
    const token = UserSelectors.auth(getState())?.token ?? '';
    const request = dispatch(userService.requestRovantaCard(token, cardNumber));
    const { isSuccessful, data } = (await dispatch(LoadingActions.load(key, request))).value;
    return isSuccessful && data ? { nonceToken: data.nonce, contact: data.contact } : undefined;
  };
