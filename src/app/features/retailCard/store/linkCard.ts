import { userService } from '@/features/userAuth/services/userService';
import { underLoading } from '@/notices/underLoading';
import type { StoreTask } from '@/store/appStore';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

interface CardProof {
  cardNumber: string;
  nonceToken: string;
  /** As the visitor has typed it. */
  code: string;
}

/** Proves with the code that the visitor holds the card, and links it to the account. */
export const linkCard =
  ({ cardNumber, nonceToken, code }: CardProof): StoreTask<Promise<'linked' | 'wrongCode' | 'notLinked'>> =>
  async (dispatch, getState) => {
    const readToken = () => UserSelectors.auth(getState())?.token ?? '';
    const proof = await dispatch(underLoading(userService.verifyRovantaCard(readToken(), nonceToken, code)));
    if (!proof.isSuccessful || !proof.data) return 'wrongCode';
    const link = userService.associateRovantaCard(readToken(), cardNumber, proof.data.token ?? '');
    const { isSuccessful, data } = await dispatch(underLoading(link));
    return isSuccessful && data ? 'linked' : 'notLinked';
  };

/** Tells whether the card is off the account now. */
export const unlinkCard =
  (cardNumber: string): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const removal = dispatch(userService.removeRovantaCard(UserSelectors.auth(getState())?.token ?? '', cardNumber));
    const { value } = await dispatch(LoadingActions.load(LoadingTypes.ROVANTA_CARD, removal));
    // Done without a word is done too.
    return value.isSuccessful && (Boolean(value.data) || value.status === 204);
  };
