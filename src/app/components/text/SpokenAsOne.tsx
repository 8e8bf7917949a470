import { Platform, View, type ViewProps } from 'react-native';

import { ownWords } from '@/constants/ownWords';

interface SpokenAsOneProps extends ViewProps {
  /** The sentence; without it the texts inside are read in their order. */
  label?: string;
  /** True within something to press, which is one stop already. */
  isInButton?: boolean;
}

/** What is drawn in parts, such as a price or a countdown, and is one stop with one sentence for a screen reader. */
export const SpokenAsOne = ({ label, isInButton = false, ...rest }: SpokenAsOneProps) => (
  <View
    accessibilityLabel={label}
    // Browsers name nothing that has no role.
    accessibilityRole={label && Platform.OS === 'web' ? 'image' : undefined}
    accessible={!isInButton}
    {...rest}
  />
);

/** A price that is struck through, and the one that counts. */
export const speakPrices: (before: string, now: string) => string = ownWords.prices;
