import { navigateLevelUp, navigateMissionFinished } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { isSameId } from '@/services/texts';
import type { StoreTask } from '@/store/appStore';
import type { AccumulatorLevel } from '@/store/dealsAndRewards/rewardRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import { decideHomeLevelUp, decideLevelUp } from '../services/rewardStatusRules';

interface Place {
  /** What the visitor looks at on the rewards tab; left out on the home tab. */
  shown?: { levelCount: number; isNewestMission: boolean };
}

let earlier: Promise<void> = Promise.resolve();

/** Whether a screen covers the tabs. */
const areTabsCovered = () => {
  const { ref } = navigationService;
  const root = ref.isReady() ? ref.getRootState() : undefined;
  return root !== undefined && root.routes[root.index].name !== 'Main';
};

const compareWithKnown =
  (current: AccumulatorLevel | undefined, { shown }: Place): StoreTask<Promise<void>> =>
  async (_, getState) => {
    const id = UserSelectors.auth(getState())?.id;
    const kept = await LocalStorage.getUserCurrentLevel();
    // Signed out or another visitor by now. What else the visitor is doing is not interrupted: the tabs ask again.
    if (!current || UserSelectors.auth(getState())?.id !== id || areTabsCovered()) return;
    const known = kept && (kept.id === undefined || isSameId(kept.id, id)) ? kept : undefined;
    const { isKept, celebrates } = shown
      ? decideLevelUp({ current, known, ...shown })
      : decideHomeLevelUp({ current, known });
    if (!isKept) return;
    if (celebrates === 'missionFinished') navigateMissionFinished();
    if (celebrates === 'levelUp') navigateLevelUp({ level: current });
    await LocalStorage.storeUserCurrentLevel({ ...current, id });
  };

/**
 * Celebrates a level that the visitor has reached since they were last told of one. One comparison after the other, so
 * that each rise is celebrated once, whoever notices it.
 */
export const celebrateLevel =
  (current: AccumulatorLevel | undefined, place: Place = {}): StoreTask<Promise<void>> =>
  (dispatch) => {
    earlier = earlier.then(() => dispatch(compareWithKnown(current, place))).catch(() => undefined);
    return earlier;
  };
