/*
 * Turns the configured entries into rows of a scrolling list, in their given order, and picks the
 * component by the entry's type. Entries of an unknown type are dropped, as is product discovery
 * where it is not offered. The list's ref lets a press on the active tab scroll it back to the
 * top.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/constants/Colors';
import { isProductDiscoveryOffered } from '@/navigation/productDiscovery';
import { useAppSelector } from '@/store/hooks';

import { MoreListMessengerItem } from './MoreListMessengerItem';
import { MoreListNavigateItem } from './MoreListNavigateItem';
import type { MoreListItem } from './moreListItem';

interface MoreListProps {
  contentConfig: { items?: MoreListItem[] };
}

/** Further places of the centre's choice: those inside the app, and a conversation outside of it. */
export const MoreList = ({ contentConfig: { items = [] } }: MoreListProps) => {
  const { top } = useSafeAreaInsets();
  const list = useRef<ScrollView>(null);
  useScrollToTop(list);

  const hasProducts = useAppSelector(isProductDiscoveryOffered);

  // An empty array removes an entry before the lines are drawn, so the first row that is left has
  // no line above it.
  const rows = items.flatMap((item) => {
    // The type promises content, but `in` would throw on a missing one.
    if (item.content && 'navigate_to' in item.content) {
      if (item.content.navigate_to === 'product_discovery' && !hasProducts) return [];
    }
    if (item.type === 'more_list_navigate_item') return <MoreListNavigateItem key={item.id} item={item} />;
    if (item.type === 'more_list_messenger_item') return <MoreListMessengerItem key={item.id} item={item} />;
    return [];
  });

  // The key moves from the row to the View around it, since React looks for it on the outermost
  // element.
  return (
    <ScrollView ref={list} style={[styles.list, { marginTop: top }]} contentContainerStyle={styles.content}>
      {rows.map((row, index) => (
        <View key={row.key} style={index > 0 && styles.line}>
          {row}
        </View>
      ))}
    </ScrollView>
  );
};

/**
 * The list reaches this far below its own end, and the padding makes up for it: 20 + 12 = 32, so
 * the last row still ends 20 above what follows.
 */
const CORNER = 12;

const styles = StyleSheet.create({
  // Its dark ground shows behind the round corners of the bar that can lie below.
  list: { flex: 1, marginBottom: -CORNER, backgroundColor: Colors.mineShaft1 },
  content: { padding: 20, paddingBottom: 20 + CORNER },
  line: { borderTopWidth: 1, borderTopColor: Colors.white1_10Pct },
});
