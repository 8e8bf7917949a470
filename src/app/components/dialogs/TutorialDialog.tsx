/*
 * Fills the screen with a hint whose single button is the way out, and lets the circle behind the
 * icon fade from one colour to another. The fade runs only if the props bring two colours: an
 * effect waits, then drives an animated value from 0 to 1, and the circle's colour is computed
 * from that value. With fewer colours the circle is static. Android's back button does what the
 * button does.
 */
import { useEffect, useState } from 'react';
import { Animated, Dimensions, StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { DialogBox } from '@/components/overlay/DialogBox';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AndroidBackHandlerWithoutNavigationListener } from '@/components/screen/AndroidBackHandlerWithoutNavigationListener';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { defaultActionButtonHeight, defaultTutorialBackgroundColor } from '@/constants/sizes';
import type { TutorialDialogProps } from '@/notices/dialogProps';

import { dialogStyles } from './dialogStyles';

/**
 * The first colour stands for 600 ms and then changes over 250 ms, so the circle settles about 850
 * ms after the effect runs.
 */
const FADE_DELAY_MS = 600;
const FADE_MS = 250;

/**
 * Read once when the module loads, so the sizes in the styles stay fixed even if the window
 * changes later.
 */
const windowSize = Dimensions.get('window');

/** A full-screen hint: an icon, a title, a text and one button. */
export const TutorialDialog = () => {
  const { icon, iconColor, iconContainerColors, title, description, buttonLabel, buttonColor, onButtonPress } =
    useNoticeProps<TutorialDialogProps>();
  // The initialiser function creates the value on the first render only, so later renders keep the
  // running fade instead of starting from 0.
  const [fade] = useState(() => new Animated.Value(0));
  const firstColor = iconContainerColors?.[0];
  const secondColor = iconContainerColors?.[1];
  // Being a plain boolean, this is also a steady dependency for the effect: a new array with two
  // colours in it does not restart the fade.
  const hasTwoColors = !!firstColor && !!secondColor;

  useEffect(() => {
    if (!hasTwoColors) {
      return undefined;
    }
    const fading = Animated.timing(fade, { toValue: 1, duration: FADE_MS, useNativeDriver: false });
    const timer = setTimeout(() => fading.start(), FADE_DELAY_MS);
    // Both steps are needed: clearing the timer stops a fade that has not begun, and stop() ends
    // one that is under way when the dialog unmounts.
    return () => {
      clearTimeout(timer);
      fading.stop();
    };
  }, [fade, hasTwoColors]);

  // There is no separate dismissal here, so back counts as pressing the button. Returning true
  // keeps the press from being handled again elsewhere.
  const handleBackPress = () => {
    onButtonPress?.();
    return true;
  };

  // At 0 this gives exactly the first colour, so nothing jumps when the fade begins; at 0.5 it is
  // midway between the two. Interpolation needs both ends, hence the plain first colour otherwise.
  const circleColor = hasTwoColors
    ? fade.interpolate({ inputRange: [0, 1], outputRange: [firstColor, secondColor] })
    : firstColor;

  return (
    <DialogBox style={styles.overlay}>
      <AndroidBackHandlerWithoutNavigationListener onBackPress={handleBackPress} />
      <View style={styles.column}>
        <Animated.View style={[dialogStyles.iconCircle, { backgroundColor: circleColor }]} testID="tutorial-circle">
          <AppImage source={icon ?? undefined} style={styles.icon} tintColor={iconColor ?? Colors.white1} />
        </Animated.View>
        <View style={styles.texts}>
          <AppText accessibilityRole="header" style={styles.title}>
            {title}
          </AppText>
          <AppText style={styles.description}>{description}</AppText>
        </View>
        <PressArea style={[styles.button, { borderColor: buttonColor ?? undefined }]} onPress={onButtonPress}>
          <AppText style={[styles.buttonLabel, { color: buttonColor ?? undefined }]}>{buttonLabel}</AppText>
        </PressArea>
      </View>
    </DialogBox>
  );
};

/**
 * The column takes 60 percent of the window's height, 480 of 800, and space-between puts the
 * circle at its top and the button at its bottom.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: defaultTutorialBackgroundColor,
  },
  column: {
    height: windowSize.height * 0.6,
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  icon: {
    width: 29,
    height: 29,
  },
  texts: {
    width: windowSize.width / 2,
  },
  title: {
    ...fonts.lato.bold,
    fontSize: 17,
    lineHeight: 22,
    letterSpacing: 0.22,
    color: Colors.white1,
    textAlign: 'center',
  },
  description: {
    ...fonts.lato.regular,
    marginTop: 20,
    fontSize: 13,
    lineHeight: 18,
    letterSpacing: 0.22,
    color: Colors.white1,
    textAlign: 'center',
  },
  button: {
    width: windowSize.width / 2,
    height: defaultActionButtonHeight,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 2,
  },
  buttonLabel: {
    ...fonts.lato.bold,
    fontSize: 17,
    textAlign: 'center',
  },
});
