/*
 * Stacks a picture, a title, a description and whatever the caller adds into one page, with the
 * picture's size and the page's greatest height both taken from the window's height.
 */
import type { ImageSource } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { BaseOnboardingStyles } from '@/components/onboarding/BaseOnboardingStyles';
import { AppText } from '@/components/text/AppText';
import { textStyles } from '@/constants/textStyles';

interface BaseOnboardingPageProps {
  /**
   * A number is what `require` gives for a bundled picture.
   */
  image: ImageSource | number;
  title?: string;
  description?: string;
  /** Shown under the description. */
  BottomComponent?: ReactNode;
}

/** Standard page of a service introduction. */
export const BaseOnboardingPage = ({ image, title, description, BottomComponent }: BaseOnboardingPageProps) => {
  const { height } = useWindowDimensions();
  // One length serves both edges, so the picture stays square: in a window 800 high it is 120 by
  // 120, on a page of at most 480.
  const side = height * 0.15;

  return (
    <View style={[styles.page, { maxHeight: height * 0.6 }]}>
      <AppImage source={image} style={[styles.image, { width: side, height: side }]} />
      <View style={styles.content}>
        <AppText style={styles.title}>{title}</AppText>
        <AppText style={BaseOnboardingStyles.pageContentDescriptionLabel}>{description}</AppText>
        {BottomComponent}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { marginTop: 60 },
  image: { alignSelf: 'center' },
  content: { marginTop: 40, marginHorizontal: 16, flexShrink: 1 },
  title: {
    ...textStyles.title,
    fontSize: 28,
    marginBottom: 16,
  },
});
