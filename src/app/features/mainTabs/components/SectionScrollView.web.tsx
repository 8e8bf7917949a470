import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { SectionScrollViewProps } from './SectionScrollView';

/**
 * The browser lays sticky parts of one block over each other. Here each shares a block with what follows it up to the
 * next one, and leaves together with that block.
 */
export const SectionScrollView = ({ stickyPositions, children, ...rest }: SectionScrollViewProps) => {
  const blocks = stickyPositions.map((start, index) => children.slice(start, stickyPositions[index + 1]));
  return (
    <ScrollView {...rest}>
      {blocks.map(([first, ...others]: ReactElement[]) => (
        <View key={first.key}>
          {/* Takes no presses itself: what sticks may be hidden. */}
          <View pointerEvents="box-none" style={styles.sticky}>
            {first}
          </View>
          {others}
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  // Only the browser knows this position.
  sticky: { position: 'sticky' as 'relative', top: 0, zIndex: 1 },
});
