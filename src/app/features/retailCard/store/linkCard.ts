import { userService } from '@/features/userAuth/services/userService';
import { underLoading } from '@/notices/underLoading';
import type { RootState, StoreTask } from '@/store/appStore';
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

/**
 * A change that failed may have been carried out all the same, and would be refused from then on: the account tells.
 * Nothing when it cannot be read.
 */
const isLinked =
  (cardNumber: string): StoreTask<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    const { isSuccessful, data } = await dispatch(userService.fetchUser(readToken(getState())));
    return isSuccessful && data ? data.associatedRovantaCardNumber === cardNumber : undefined;
  };

/** Links the card to the account and tells whether it is. */
export const linkCard = (cardNumber: string, cardToken: string): StoreTask<Promise<boolean>> =>
  underLoading(async (dispatch, getState) => {
    const link = userService.associateRovantaCard(readToken(getState()), cardNumber, cardToken);
    const { isSuccessful, data } = await dispatch(link);
    return (isSuccessful && Boolean(data)) || (await dispatch(isLinked(cardNumber))) === true;
  });

/** Tells whether the card is off the account now. */
export const unlinkCard = (cardNumber: string): StoreTask<Promise<boolean>> =>
  underLoading(async (dispatch, getState) => {
    const removal = userService.removeRovantaCard(readToken(getState()), cardNumber);
    const { isSuccessful, data, status } = await dispatch(removal);
    // Done without a word is done too.
    return (isSuccessful && (Boolean(data) || status === 204)) || (await dispatch(isLinked(cardNumber))) === false;
  }, LoadingTypes.ROVANTA_CARD);
