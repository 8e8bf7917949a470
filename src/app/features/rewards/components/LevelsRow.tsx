/*
 * Lays out the levels of a mission as a row of tabs with connecting lines, under a loading layer.
 * It keeps no selection of its own: selectedIndex marks one item, and onSelect is passed on to the
 * items, which call it with a position counted from 0.
 */
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { Colors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import type { AccumulatorLevel } from '@/store/dealsAndRewards/rewardRecords';

import type { LevelRewardFlags } from '../services/rewardStatusRules';
import { LevelListItem } from './LevelListItem';

interface LevelsRowProps {
  /**
   * The flags lie beside level and isBlocked in each entry, so that they can be spread onto the
   * item. The number in level.level serves as key and must be unique in the row.
   */
  levels: readonly (LevelRewardFlags & { level: AccumulatorLevel; isBlocked: boolean })[];
  selectedIndex: number;
  onSelect: (index: number) => void;
  /** False while nobody knows how far the visitor has come. */
  isJoined: boolean;
  isLoading: boolean;
}

/** The levels of a mission side by side, joined by lines. */
export const LevelsRow = ({ levels, selectedIndex, onSelect, isJoined, isLoading }: LevelsRowProps) => {
  // Sets the length of the lines: a window 390 wide gives (390 - 240) / 3 = 50 for each.
  const { width } = useWindowDimensions();

  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {levels.map(({ level, isBlocked, ...flags }, index) => (
        <Fragment key={level.level}>
          {index > 0 && isJoined && <View style={[styles.line, { width: (width - 240) / 3 }]} />}
          <LevelListItem
            {...flags}
            isSelected={index === selectedIndex}
            item={level}
            levelBlocked={isBlocked}
            setCurrentLevelIndex={onSelect}
          />
        </Fragment>
      ))}
      <Loading handleAndroidBackPress={false} show={isLoading} style={[loadingPlaceholderStyle, styles.loading]} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 100 },
  // Gives way where a mission has many levels.
  line: { flexShrink: 1, height: 1, borderWidth: 0.7, borderColor: Colors.gray20 },
  loading: { backgroundColor: Colors.white1_64Pct },
});
