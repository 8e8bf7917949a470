import { StyleSheet } from 'react-native';

import { textStyles } from '@/constants/textStyles';

/** What the panels share. */
export const panelStyles = StyleSheet.create({
  title: {
    ...textStyles.heading,
  },
  description: {
    ...textStyles.body,
  },
  centred: {
    textAlign: 'center',
  },
  /** For a body that follows a picture instead of the row with the close icon. */
  underPicture: {
    paddingTop: 24,
  },
});
