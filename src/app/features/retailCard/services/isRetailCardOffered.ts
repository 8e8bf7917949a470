import type { RootState } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { UserSelectors } from '@/store/user/userSlice';

/** The retail card is only offered where it is switched on, and to whom has none yet. */
export const isRetailCardOffered = (state: RootState): boolean =>
  ConfigSelectors.footfallConfig(state)?.show_rovanta_feature === true &&
  !UserSelectors.user(state)?.associatedRovantaCardNumber;
