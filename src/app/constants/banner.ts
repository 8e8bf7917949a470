import { StyleSheet } from 'react-native';

import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Shadows } from '@/constants/Shadows';

/** The look of the one-line banners: an icon, a label and an arrow. */
export const commonStyles = StyleSheet.create({
  mainContainer: {
    flexDirection: 'row',
    height: 60,
    justifyContent: 'space-between',
    alignItems: 'center',
    backgroundColor: Colors.white1,
  },
  mainContainerShadow: Shadows.dp4,
  label: {
    ...fonts.oswald.regular,
    flex: 1,
    fontSize: 12,
    textTransform: 'uppercase',
  },
  icon: {
    width: 44,
    height: 30,
  },
  arrowIcon: {
    width: 10,
    height: 16,
  },
});
