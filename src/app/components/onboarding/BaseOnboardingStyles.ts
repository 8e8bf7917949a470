import { StyleSheet } from 'react-native';

import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

/** For pages that bring their own content. */
export const BaseOnboardingStyles = StyleSheet.create({
  pageContentDescriptionLabel: {
    ...fonts.lato.medium,
    fontSize: 16,
    lineHeight: 22,
    color: Colors.gray100,
  },
});
