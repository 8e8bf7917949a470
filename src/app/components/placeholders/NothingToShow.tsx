import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { useText } from '@/services/useText';

import { NoResultsPlaceholder } from './NoResultsPlaceholder';
import { type EmptyReason, useEmptyTexts } from './useEmptyTexts';

interface NothingToShowProps {
  reason: EmptyReason;
  /** Texts of the screen's own in place of the usual ones; a failed load keeps its own words. */
  title?: string;
  description?: string;
  /** Loads again; its button shows for what could not be loaded. */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Takes the place of a list or of a screen's content that is not there, and tells why. */
export const NothingToShow = ({ reason, title, description, onRetry, style }: NothingToShowProps) => {
  const text = useText();
  const retryLabel = text('no_internet_placeholder_button');

  return (
    <NoResultsPlaceholder {...useEmptyTexts(reason, { title, description })} style={[styles.space, style]}>
      {reason === 'notLoaded' && onRetry && retryLabel ? (
        <MainButton isLow label={retryLabel} onPress={onRetry} style={styles.button} />
      ) : null}
    </NoResultsPlaceholder>
  );
};

const styles = StyleSheet.create({
  space: { paddingHorizontal: 20 },
  button: { marginTop: 24, paddingHorizontal: 24 },
});
