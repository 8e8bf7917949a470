/*
 * Holds the two small pieces that a car is drawn with: a round icon, and a plate number on a dark
 * pill. Both only turn props into a look and keep no state.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';

interface CarCircleProps {
  icon?: ImageRequireSource;
  /** White where it stands on yellow, grey on white. */
  isGrey?: boolean;
}

export const CarCircle = ({ icon = Images.icCar, isGrey = false }: CarCircleProps) => (
  <View style={[styles.circle, isGrey && styles.greyCircle]}>
    <AppImage source={icon} style={styles.icon} tintColor={Colors.gray100} />
  </View>
);

/**
 * A plate too long for one line is cut short; a missing one leaves the pill without text.
 */
export const PlatePill = ({ plate }: { plate?: string }) => (
  <AppText numberOfLines={1} style={styles.plate}>
    {plate}
  </AppText>
);

/**
 * `overflow: 'hidden'` keeps the background of the text within its round corners. The capitals are
 * for display only, and the plate in the data stays as it was entered.
 */
const styles = StyleSheet.create({
  circle: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: Colors.white1,
  },
  greyCircle: { backgroundColor: Colors.gray10 },
  icon: { width: 28, height: 28 },
  plate: {
    ...textStyles.name,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.gray100,
    color: Colors.gray0,
    textTransform: 'uppercase',
  },
});
