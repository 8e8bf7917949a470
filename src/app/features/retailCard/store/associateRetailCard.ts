import { navigateMain, navigateRovantaAssociateCard } from '@/navigation/navigate';
import type { FeatureTasks } from '@/navigation/featureTasks';
import type { StoreTask } from '@/store/appStore';

import { isRetailCardOffered } from '../services/isRetailCardOffered';

/** After a first registration for parking the visitor may add the card that makes it cheaper. */
export const associateRetailCard =
  (...[registration]: FeatureTasks['associateRetailCard']['given']): StoreTask<boolean> =>
  (_, getState) => {
    if (!isRetailCardOffered(getState())) return false;
    // The registration is done with: its form and its payment must not come back.
    navigateMain();
    navigateRovantaAssociateCard(registration);
    return true;
  };
