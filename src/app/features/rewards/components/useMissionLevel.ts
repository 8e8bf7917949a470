import { useState } from 'react';

import { DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { findReachedLevelNumber } from '../services/missionRules';

/**
 * The mission and the level that the visitor looks at. Both stay where they were put, as far as the missions allow; a new
 * level takes the place of the one that was tapped before.
 */
export const useMissionLevel = () => {
  const missions = useAppSelector(UserSelectors.accumulators);
  const currentLevel = useAppSelector(DealsAndRewardsSelectors.currentUserLevel);

  // The newest mission comes first, also when the missions come after the screen.
  const [chosenMission, setChosenMission] = useState<number>();
  const [tapped, setTapped] = useState<{ levelIndex: number; currentLevel?: number }>();
  const newestMission = Math.max(missions.length - 1, 0);
  const missionIndex = Math.min(chosenMission ?? newestMission, newestMission);
  const mission = missions[missionIndex];
  const levels = mission?.levels ?? [];
  const chosenLevel =
    tapped && tapped.currentLevel === currentLevel?.level
      ? tapped.levelIndex
      : Math.max((currentLevel?.level ?? 0) - 1, 0);
  const levelIndex = Math.min(chosenLevel, Math.max(levels.length - 1, 0));
  const level = levels[levelIndex];
  const reachedLevel = mission ? findReachedLevelNumber(mission) : currentLevel?.level;

  return {
    missions,
    missionIndex,
    isNewestMission: missionIndex === newestMission,
    mission,
    levels,
    levelIndex,
    level,
    reachedLevel,
    isAtStart: currentLevel?.level === 0 && missions.length <= 1,
    /** The levels that were reached, and the next one. */
    isWithinReach: level !== undefined && reachedLevel !== undefined && level.level <= reachedLevel + 1,
    setChosenMission,
    setChosenLevel: (index: number) => setTapped({ levelIndex: index, currentLevel: currentLevel?.level }),
  };
};

export type MissionLevel = ReturnType<typeof useMissionLevel>;
