/*
 * Lays a full overlay over the screen with a copy of the footfall banner near the top, and below
 * it an arrow pointing up, a title, a description and a button. The copy reads the same store as
 * the real banner and so shows the current levels. Button and Android's back key both end in the
 * one callback from the notice; this component closes nothing by itself and keeps no record of
 * having been shown.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { DialogBox } from '@/components/overlay/DialogBox';
import { AndroidBackHandlerWithoutNavigationListener } from '@/components/screen/AndroidBackHandlerWithoutNavigationListener';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { defaultActionButtonHeight, defaultTutorialBackgroundColor } from '@/constants/sizes';
import type { FootfallTutorialDialogProps } from '@/notices/dialogProps';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { FootfallBanner } from './FootfallBanner';

/** Explains the footfall banner once, on a still copy of it. */
export const FootfallTutorialDialog = () => {
  const text = useText();
  const insets = useSafeAreaInsets();
  const { onButtonPress } = useNoticeProps<FootfallTutorialDialogProps>();
  const { action_color: actionColor } = useAppSelector(ConfigSelectors.themeConfig);

  // Back does the same as the button. Returning true marks the key press as handled, so that the
  // default back action does not follow.
  const handleBackPress = () => {
    onButtonPress?.();
    return true;
  };

  // The top padding adds the safe area inset, known only at run time, to a fixed height, which
  // keeps the copy clear of a notch or status bar. The banner must be told not to hide: outside
  // opening hours it would return null, and the big arrow would point at nothing. With
  // interactions off it still draws its own arrow if the config asks for one, but as a bare image.
  return (
    <DialogBox style={[styles.overlay, { paddingTop: defaultActionButtonHeight + insets.top }]}>
      <AndroidBackHandlerWithoutNavigationListener onBackPress={handleBackPress} />
      <FootfallBanner disableInterations hideIfShoppingIsClosed={false} />
      <View style={styles.explanation}>
        <AppImage source={Images.icBigArrowUp} style={styles.arrow} tintColor={Colors.white1} />
        <AppText accessibilityRole="header" numberOfLines={3} style={styles.title}>
          {text('footfall_tutorial_dialog_title_label')}
        </AppText>
        <AppText numberOfLines={3} style={styles.description}>
          {text('footfall_tutorial_dialog_description_label')}
        </AppText>
        <PressArea onPress={() => onButtonPress?.()} style={[styles.button, { borderColor: actionColor }]}>
          <AppText numberOfLines={1} style={[styles.buttonLabel, { color: actionColor }]}>
            {text('footfall_tutorial_dialog_button')}
          </AppText>
        </PressArea>
      </View>
    </DialogBox>
  );
};

/**
 * The overlay fills its parent, so the padding moves only what is inside it and the background
 * still reaches the top edge.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: defaultTutorialBackgroundColor },
  explanation: { alignItems: 'center', paddingHorizontal: 40 },
  arrow: { width: 17, height: 27, marginTop: 56 },
  title: {
    ...fonts.lato.bold,
    marginTop: 56,
    fontSize: 24,
    lineHeight: 30,
    textAlign: 'center',
    color: Colors.white1,
  },
  description: {
    ...fonts.lato.regular,
    marginTop: 16,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.white1,
  },
  button: {
    minWidth: 134,
    height: 44,
    marginTop: 56,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
  },
  buttonLabel: { ...fonts.lato.bold, fontSize: 14 },
});
