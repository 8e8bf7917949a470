/*
 * Gives a text the link role and the props of `pressKeys`, which the caller's own props can
 * override.
 */
import type { TextProps } from 'react-native';

import { pressKeys } from '@/components/buttons/pressKeys';
import { AppText } from '@/components/text/AppText';

interface LinkTextProps extends TextProps {
  onPress: () => void;
}

/** A link within a text. */
export const LinkText = (props: LinkTextProps) => <AppText accessibilityRole="link" {...pressKeys()} {...props} />;
