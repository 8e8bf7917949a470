/*
 * Draws one slide: a picture, a gradient from black at the left to clear at the right, and the
 * words at the lower edge. The whole slide is the link, and the label with its arrow just looks
 * like a button. Texts are left out when undefined, so a slide that has nothing but a picture is
 * drawn without words and cannot be pressed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';

import { touchableKeys } from '@/components/buttons/pressKeys';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { openLink } from '@/services/links';

import type { HeroImage } from './heroImagesService';

interface HeroSliderItemProps {
  /**
   * Missing texts have to be undefined, not empty: the checks below compare with undefined, and
   * the service's mapping turns empty texts into it.
   */
  item: HeroImage;
  /** One line for the title and one for the button. */
  short: boolean;
}

/**
 * The description is read out just when neither title nor label exists; otherwise the visible
 * words speak for the slide. The gradient takes no touches, so they reach the Pressable below it.
 */
export const HeroSliderItem = ({
  item: { image, title, description, link, buttonLabel },
  short,
}: HeroSliderItemProps) => (
  <Pressable
    accessibilityRole={link ? 'link' : undefined}
    // A picture without words of its own.
    accessibilityLabel={title || buttonLabel ? undefined : description}
    disabled={!link}
    onPress={() => link && void openLink(link)}
    style={styles.page}
    {...touchableKeys}
  >
    <AppImage source={image} fit="cover" style={StyleSheet.absoluteFill} />
    <LinearGradient
      colors={[Colors.black, Colors.transparent]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
    />
    {title !== undefined && (
      <AppText numberOfLines={short ? 1 : 2} ellipsizeMode="tail" style={styles.title}>
        {title}
      </AppText>
    )}
    <View style={styles.button}>
      {buttonLabel !== undefined && (
        <>
          <AppText numberOfLines={short ? 1 : 4} ellipsizeMode="tail" style={styles.buttonLabel}>
            {buttonLabel}
          </AppText>
          <AppImage source={Images.icArrowForward} tintColor={Colors.gray0} style={styles.arrow} />
        </>
      )}
    </View>
  </Pressable>
);

/** Keeps the words readable where the gradient fades and the picture is bright. */
const shadow = { textShadowColor: Colors.black, textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 8 };

/**
 * The button's box is drawn even without a label, so a title keeps its place 30 + 50 = 80 above
 * the lower edge. At normal text size two lines need 6 + 36 = 42 and fit into the 50; four need 6
 * + 72 = 78 and lift the title by 28.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', paddingBottom: 30, borderRadius: 12, overflow: 'hidden' },
  title: {
    ...fonts.oswald.bold,
    ...shadow,
    marginHorizontal: 16,
    fontSize: 20,
    lineHeight: 28,
    textTransform: 'uppercase',
    color: Colors.gray0,
  },
  // All titles stand at one height; a label of many lines lifts its own.
  button: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    marginHorizontal: 20,
    paddingTop: 6,
  },
  buttonLabel: { ...fonts.lato.semiBold, ...shadow, flexShrink: 1, fontSize: 14, lineHeight: 18, color: Colors.gray0 },
  arrow: { width: 16, height: 16 },
});
