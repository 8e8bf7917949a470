import { StyleSheet } from 'react-native';

import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';

/** What the dialogs share. */
export const dialogStyles = StyleSheet.create({
  title: {
    ...textStyles.notice,
    textAlign: 'center',
  },
  description: {
    ...textStyles.lead,
    color: Colors.gray90,
    textAlign: 'center',
  },
  button: {
    marginTop: 24,
  },
  secondaryButton: {
    marginTop: 8,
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
