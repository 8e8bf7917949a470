import { StyleSheet } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { Colors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';

import { MainContentTabEmptySectionView } from './MainContentTabEmptySectionView';

interface SectionStateProps {
  isLoading: boolean;
  isEmpty: boolean;
  hasFailed?: boolean;
  /** Loads again after a failure. */
  onRetry?: () => void;
  /** Of the section's place. */
  height: number;
  /** The section's colour. */
  ground?: string;
  /** The section is a dark one. */
  isDark?: boolean;
}

/** Fills the place of a section that loads, or has nothing to show. */
export const SectionState = ({
  isLoading,
  isEmpty,
  hasFailed,
  onRetry,
  height,
  ground = Colors.alabaster,
  isDark = false,
}: SectionStateProps) => (
  <>
    {!isLoading && isEmpty && (
      <MainContentTabEmptySectionView
        height={height}
        hasFailed={hasFailed}
        onRetry={onRetry}
        titleLabelStyle={!isDark && styles.label}
        descriptionLabelStyle={!isDark && styles.label}
      />
    )}
    <Loading
      // What is there stays in view while it is loaded anew.
      show={isLoading && isEmpty}
      animateShowing={false}
      handleAndroidBackPress={false}
      {...(isDark && { color: Colors.white1, unfilledColor: Colors.white1_20Pct })}
      style={[loadingPlaceholderStyle, { backgroundColor: ground }]}
    />
  </>
);

const styles = StyleSheet.create({
  label: { color: Colors.gray100 },
});
