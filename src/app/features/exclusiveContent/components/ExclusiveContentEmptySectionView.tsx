/*
 * Turns both labels of the shared empty section white and passes everything else through
 * untouched.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/constants/Colors';
import {
  MainContentTabEmptySectionView,
  type MainContentTabEmptySectionViewProps,
} from '@/features/content/components/MainContentTabEmptySectionView';

/** The empty section on the dark page of a channel. */
export const ExclusiveContentEmptySectionView = ({
  titleLabelStyle,
  descriptionLabelStyle,
  ...props
}: MainContentTabEmptySectionViewProps) => (
  <MainContentTabEmptySectionView
    {...props}
    descriptionLabelStyle={[styles.label, descriptionLabelStyle]}
    titleLabelStyle={[styles.label, titleLabelStyle]}
  />
);

/**
 * Placed before the caller's label styles, so a colour given by the caller still wins.
 */
const styles = StyleSheet.create({
  label: { color: Colors.white1 },
});
