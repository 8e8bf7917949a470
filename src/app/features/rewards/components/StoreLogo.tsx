/*
 * Draws a square, bordered box that holds either the store's own picture or a tinted general sign.
 * The caller sets only the edge length and the faintness; what lies inside is sized in per cent
 * and so follows the box.
 */
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';

/**
 * An empty address counts like a missing one, since the choice is made by truthiness.
 */
interface StoreLogoProps {
  /** Address; a store without a logo has a common sign. */
  image?: string;
  size?: number;
  isFaint?: boolean;
}

/** The logo of the store where a promotion counts. */
export const StoreLogo = ({ image, size = 52, isFaint = false }: StoreLogoProps) => (
  <View style={[styles.box, { width: size, height: size }, isFaint && styles.faint]}>
    {image ? (
      <AppImage source={image} style={styles.logo} />
    ) : (
      <AppImage source={Images.icStore} style={styles.sign} tintColor={Colors.gray100} />
    )}
  </View>
);

/**
 * The hidden overflow cuts the picture, which fills the whole box, to the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 8,
    backgroundColor: Colors.white1,
  },
  faint: { opacity: 0.5 },
  logo: { width: '100%', height: '100%' },
  sign: { width: '50%', height: '50%' },
});
