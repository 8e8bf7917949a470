/*
 * Stacks a picture, a title and a description for one page, sized by the height of the window so
 * that room stays free beneath for controls laid over it.
 */
import { type ImageRequireSource, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

interface SmartParkingOnboardingPageProps {
  image: ImageRequireSource;
  title: string;
  description: string;
}

/** One thing that smart parking is good for. */
export const SmartParkingOnboardingPage = ({ image, title, description }: SmartParkingOnboardingPageProps) => {
  const { height } = useWindowDimensions();
  // Taken from the height for both sides, which keeps the picture square. At a height of 800 it
  // measures 120 and the page 544; with the top margin of 50 the page ends at 594.
  const side = height * 0.15;

  return (
    <View style={[styles.page, { height: height * 0.68 }]}>
      <AppImage source={image} style={{ width: side, height: side, alignSelf: 'center' }} />
      <AppText accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      <AppText style={styles.description}>{description}</AppText>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { marginTop: 50, paddingHorizontal: SIDE_MARGIN },
  title: { ...textStyles.title, marginTop: 40 },
  description: { ...textStyles.lead, marginTop: gaps.normal, color: Colors.gray100 },
});
