import { StyleSheet } from 'react-native';

import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { defaultActionButtonHeight } from '@/constants/sizes';

/** What the dialogs share. */
export const dialogStyles = StyleSheet.create({
  title: {
    ...fonts.lato.bold,
    fontSize: 25,
    lineHeight: 32,
    color: Colors.gray100,
    textAlign: 'center',
  },
  description: {
    ...fonts.lato.regular,
    fontSize: 16,
    lineHeight: 22,
    color: Colors.gray90,
    textAlign: 'center',
  },
  button: {
    height: defaultActionButtonHeight,
    marginTop: 24,
  },
  secondaryButton: {
    height: defaultActionButtonHeight,
    marginTop: 8,
  },
  secondaryLabel: {
    color: Colors.gray100,
  },
  /** Round ground of a tutorial's icon. */
  iconCircle: {
    width: 67,
    height: 67,
    borderRadius: 33.5,
    justifyContent: 'center',
    alignItems: 'center',
  },
});
