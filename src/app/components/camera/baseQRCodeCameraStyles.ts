import { StyleSheet } from 'react-native';

/** Layout of what camera screens lay over the picture. */
export const baseQRCodeCameraStyles = StyleSheet.create({
  instructionsContainer: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'column',
    justifyContent: 'space-evenly',
    alignItems: 'center',
  },
});
