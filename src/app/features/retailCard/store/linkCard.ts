import { userService } from '@/features/userAuth/services/userService';
import { underLoading } from '@/notices/underLoading';
import type { RootState, StoreTask } from '@/store/appStore';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

const readToken = (state: RootState) => UserSelectors.auth(state)?.token ?? '';

/** Proves with the code that the visitor holds the card; gives what the card is linked with, nothing for a wrong code. */
export const proveCard =
  (nonceToken: string, code: string): StoreTask<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const proof = userService.verifyRovantaCard(readToken(getState()), nonceToken, code);
    const { isSuccessful, data } = await dispatch(underLoading(proof));
    return isSuccessful && data ? (data.token ?? '') : undefined;
  };

/** Links the card to the account and tells whether it is. */
export const linkCard =
  (cardNumber: string, cardToken: string): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const link = userService.associateRovantaCard(readToken(getState()), cardNumber, cardToken);
    const { isSuccessful, data } = await dispatch(underLoading(link));
    return isSuccessful && Boolean(data);
  };

/** Tells whether the card is off the account now. */
export const unlinkCard =
  (cardNumber: string): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const removal = dispatch(userService.removeRovantaCard(readToken(getState()), cardNumber));
    const { value } = await dispatch(LoadingActions.load(LoadingTypes.ROVANTA_CARD, removal));
    // Done without a word is done too.
    return value.isSuccessful && (Boolean(value.data) || value.status === 204);
  };
