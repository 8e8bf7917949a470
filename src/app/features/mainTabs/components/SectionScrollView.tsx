import type { ReactElement, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScrollViewProps } from 'react-native';

export interface SectionScrollViewProps extends Omit<ScrollViewProps, 'children' | 'stickyHeaderIndices'> {
  ref?: Ref<ScrollView>;
  children: ReactElement[];
  /** Positions of the children that stay at the top until the next of them pushes them away; 0 is one of them. */
  stickyPositions: number[];
}

export const SectionScrollView = ({ stickyPositions, children, ...rest }: SectionScrollViewProps) => (
  <ScrollView {...rest} stickyHeaderIndices={stickyPositions}>
    {children.map((child) => (
      // In a view of its own, or Android would draw the section's shadowed cards over what sticks.
      <View key={child.key} collapsable={false} pointerEvents="box-none" style={styles.section}>
        {child}
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  // What sticks hands its style to the frame that the list moves: that must not take the presses either while it is hidden.
  section: { pointerEvents: 'box-none' },
});
