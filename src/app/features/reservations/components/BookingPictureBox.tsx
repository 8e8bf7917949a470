/*
 * Draws a service's picture in a rounded square, tinted in the accent colour of its type. One type
 * has a photograph as ground and a larger picture on it; the dark variant changes the colour of
 * the box. Without a picture the square is still drawn, so it keeps its room in a row.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { getServiceKind } from '@/features/booking/services/serviceKinds';
import { QUVAConfigType } from '@/store/config/configTypes';

interface BookingPictureBoxProps {
  quvaConfigType?: QUVAConfigType;
  picture?: ImageRequireSource;
  isDark?: boolean;
}

/** The square beside a booking that shows what it is of. */
export const BookingPictureBox = ({ quvaConfigType, picture, isDark = false }: BookingPictureBoxProps) => {
  const hasGroundPicture = quvaConfigType === QUVAConfigType.HOSPITAL_TEDDORA;
  const { accentColor } = getServiceKind(quvaConfigType);
  // The dark box is itself gray100, so a picture in that accent colour could not be seen on it and
  // turns gray0 there. Other accents keep their colour on both grounds.
  const isPlain = accentColor === Colors.gray100;
  return (
    <View style={[styles.box, isDark && styles.dark]}>
      {hasGroundPicture && (
        <AppImage fit="cover" source={Images.imgHospitalBackground} style={StyleSheet.absoluteFill} />
      )}
      {picture && (
        <AppImage
          source={picture}
          style={hasGroundPicture ? styles.largePicture : styles.picture}
          tintColor={isDark && isPlain ? Colors.gray0 : accentColor}
        />
      )}
    </View>
  );
};

/**
 * Hiding the overflow cuts the ground picture to the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.gray10,
    overflow: 'hidden',
  },
  dark: { backgroundColor: Colors.gray100 },
  picture: { width: 24, height: 24 },
  largePicture: { width: 40, height: 40 },
});
