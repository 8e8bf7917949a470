/*
 * Lays out one `HistoryListItem` for each session, passing `big` and `onPress` through, and shows
 * a scroll bar only where `hasMouse` is true.
 */
import { FlatList, StyleSheet } from 'react-native';

import { hasMouse } from '@/platform/mouse';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';

import { HistoryListItem } from './HistoryListItem';

interface HistoryListProps {
  data: ParkingSession[];
  onPress: (session: ParkingSession) => void;
  big?: boolean;
}

/** A row of stays that scrolls sideways. */
export const HistoryList = ({ data, onPress, big }: HistoryListProps) => (
  <FlatList
    contentContainerStyle={styles.content}
    data={data}
    horizontal
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item }) => <HistoryListItem big={big} item={item} onPress={onPress} />}
    showsHorizontalScrollIndicator={hasMouse}
  />
);

/**
 * On a screen 390 wide a small tile is 173, so two end at 16 + 173 + 16 + 173 = 378 and a third
 * starts out of sight at 394.
 */
const styles = StyleSheet.create({
  // The lower margin is for the shadows.
  content: { gap: 16, paddingTop: 12, paddingBottom: 4, paddingHorizontal: 16 },
});
