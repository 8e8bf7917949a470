import { StyleSheet } from 'react-native';

import { textStyles } from '@/constants/textStyles';

/** For pages that bring their own content. */
export const BaseOnboardingStyles = StyleSheet.create({
  pageContentDescriptionLabel: {
    ...textStyles.row,
    lineHeight: 22,
  },
});
