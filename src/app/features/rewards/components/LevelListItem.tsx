/*
 * Draws one level of a mission as a tab that can be pressed, with a frame and a badge that depend
 * on the state of its reward. The flags come in as props, findBadge picks at most one badge from
 * them, and the component derives the green frame from the same flags. A press reports a position
 * to the parent, which keeps the selection and hands it back as isSelected.
 */
import { memo } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { useText } from '@/services/useText';
import type { AccumulatorLevel } from '@/store/dealsAndRewards/rewardRecords';

import type { LevelRewardFlags } from '../services/rewardStatusRules';

interface LevelListItemProps extends LevelRewardFlags {
  item: AccumulatorLevel;
  isSelected: boolean;
  /** Gets the position of the level in its mission. */
  setCurrentLevelIndex: (index: number) => void;
  /** The visitor has not reached it. */
  levelBlocked: boolean;
}

interface Badge {
  icon: ImageRequireSource;
  color: string;
  tint: string;
}

/**
 * The order of the checks decides, since several flags can be true at once. A blocked level gets
 * the lock whatever its reward says. With rewardAvailable and rewardUsed both true, the star is
 * passed over and the grey check is shown. A level for which no flag holds gets no badge.
 */
const findBadge = ({
  levelBlocked,
  rewardAvailable,
  rewardUsed,
  rewardExpired,
  rewardExpiring,
}: Omit<LevelListItemProps, 'item'>): Badge | undefined => {
  const quiet = { color: Colors.gray20, tint: Colors.gray50 };
  if (levelBlocked) return { icon: Images.icLocked, ...quiet };
  const color = rewardExpiring ? Colors.cinnabar : Colors.green50;
  if (rewardAvailable && !rewardUsed) return { icon: Images.icStarOutline, color, tint: Colors.white1 };
  if (rewardExpired || rewardUsed) return { icon: Images.icCheck, ...quiet };
  // Reached only when the reward is neither available, expired nor used, so color is cinnabar
  // whenever this badge appears.
  return rewardExpiring ? { icon: Images.icInfo, color, tint: Colors.white1 } : undefined;
};

/** A level in the row of a mission, with a badge that tells how its reward stands. */
export const LevelListItem = memo(function LevelListItem(props: LevelListItemProps) {
  const { item, isSelected, setCurrentLevelIndex, levelBlocked, rewardAvailable, rewardUsed } = props;
  const text = useText();
  const badge = findBadge(props);
  // The same condition as for the star, so green frame and star appear together; an expiring
  // reward turns only the badge to cinnabar.
  const isOpen = rewardAvailable && !levelBlocked && !rewardUsed;

  // Level numbers start at 1 and positions at 0, so level 3 reports 2. This holds only while the
  // levels of a mission are numbered without gaps and in order.
  return (
    <PressArea
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={() => setCurrentLevelIndex(item.level - 1)}
      style={styles.place}
    >
      <View style={[styles.box, isSelected && styles.selectedBox, isOpen && styles.openBox]}>
        <AppText style={styles.label}>{`${text('deals_and_rewards_screen_level_label')} ${item.level}`}</AppText>
        {badge && (
          <View style={[styles.badge, { backgroundColor: badge.color }]}>
            <AppImage source={badge.icon} style={styles.icon} tintColor={badge.tint} />
          </View>
        )}
      </View>
    </PressArea>
  );
});

/**
 * With 30 the badge starts at -30 / 2 - 1 = -16, which puts its centre at -1, the middle of the
 * box's border of 2.
 */
const BADGE_SIZE = 30;

const styles = StyleSheet.create({
  place: { height: 100, justifyContent: 'center' },
  box: {
    width: 62,
    height: 62,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.gray20,
    borderRadius: 12,
    backgroundColor: ScreenColors.main,
  },
  selectedBox: { width: 80, height: 80 },
  openBox: { borderColor: Colors.green50, backgroundColor: Colors.green10 },
  label: { ...fonts.lato.bold, fontSize: 14, color: Colors.gray100 },
  badge: {
    position: 'absolute',
    top: -BADGE_SIZE / 2 - 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
  },
  icon: { width: 20, height: 20 },
});
