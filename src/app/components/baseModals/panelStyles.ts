import { StyleSheet } from 'react-native';

import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

/** What the panels share. */
export const panelStyles = StyleSheet.create({
  title: {
    ...fonts.oswald.bold,
    fontSize: 24,
    lineHeight: 34,
    color: Colors.gray100,
    textTransform: 'uppercase',
  },
  description: {
    ...fonts.lato.medium,
    fontSize: 15,
    lineHeight: 21,
    color: Colors.gray80,
  },
  centred: {
    textAlign: 'center',
  },
  /** For a body that follows a picture instead of the row with the close icon. */
  underPicture: {
    paddingTop: 24,
  },
});
