import type { ReactElement, Ref } from 'react';
import { ScrollView } from 'react-native';
import type { ScrollViewProps } from 'react-native';

export interface SectionScrollViewProps extends Omit<ScrollViewProps, 'children' | 'stickyHeaderIndices'> {
  ref?: Ref<ScrollView>;
  children: ReactElement[];
  /** Positions of the children that stay at the top until the next of them pushes them away; 0 is one of them. */
  stickyPositions: number[];
}

export const SectionScrollView = ({ stickyPositions, ...rest }: SectionScrollViewProps) => (
  <ScrollView {...rest} stickyHeaderIndices={stickyPositions} />
);
