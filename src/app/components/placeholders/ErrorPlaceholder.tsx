/*
 * Draws a centred error screen from its props alone: a fixed title, a description, a picture and a
 * button for each label given. It holds no state and decides nothing; what a press does is up to
 * the caller. Being memoised, it skips a render only while its props stay identical, so a style or
 * callback made anew each time undoes that.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';

export interface ErrorPlaceholderProps {
  style?: StyleProp<ViewStyle>;
  /**
   * Left out, its text element is still drawn, with its top margin.
   */
  description?: string;
  /** Without a label there is no button. */
  buttonLabel?: string;
  onButtonPress?: () => void;
  /**
   * Does not depend on the first label: alone, its button stands right under the picture.
   */
  secondButtonLabel?: string;
  onSecondButtonPress?: () => void;
}

/** Takes the place of a whole screen that has nothing to show, with up to two ways on. */
export const ErrorPlaceholder = memo(
  ({
    style,
    description,
    buttonLabel,
    onButtonPress,
    secondButtonLabel,
    onSecondButtonPress,
  }: ErrorPlaceholderProps) => (
    <View style={[styles.screen, style]}>
      <ScreenStatusBar />
      <AppText style={styles.title}>Oops!</AppText>
      <AppText style={styles.description}>{description}</AppText>
      <AppImage source={Images.imgNoInternet} style={styles.image} tintColor={Colors.gray100} />
      {buttonLabel ? <Button label={buttonLabel} onPress={onButtonPress} /> : null}
      {secondButtonLabel ? <Button label={secondButtonLabel} onPress={onSecondButtonPress} /> : null}
    </View>
  ),
);

/**
 * May stand below its user, since the name is read only at render, after the module has run.
 */
const Button = ({ label, onPress }: { label: string; onPress?: () => void }) => (
  <MainButton label={label} onPress={onPress} style={styles.button} />
);

/**
 * The buttons stretch themselves because the screen centres its children, which would otherwise
 * shrink to their content.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    backgroundColor: ScreenColors.main,
  },
  title: { ...fonts.lato.medium, fontSize: 42, color: Colors.gray100, textAlign: 'center' },
  description: {
    ...fonts.lato.regular,
    fontSize: 20,
    lineHeight: 28,
    color: Colors.gray100,
    textAlign: 'center',
    marginTop: 16,
  },
  image: { width: 109, height: 109, marginVertical: 40 },
  button: { alignSelf: 'stretch', marginBottom: 16 },
});
