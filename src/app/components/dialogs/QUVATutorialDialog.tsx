/*
 * Covers the whole screen with an icon, a title, a text and two buttons, one for booking and one
 * for dismissing. The contents and both callbacks come from the notice's props, while the accent
 * colour comes from the theme configuration in the store. Android's back button takes the same
 * path as the dismiss button. Nothing is stored here, so the callbacks decide what happens next.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AppImage } from '@/components/image/AppImage';
import { DialogBox } from '@/components/overlay/DialogBox';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AndroidBackHandlerWithoutNavigationListener } from '@/components/screen/AndroidBackHandlerWithoutNavigationListener';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { defaultActionButtonHeight, defaultTutorialBackgroundColor } from '@/constants/sizes';
import type { QUVATutorialDialogProps } from '@/notices/dialogProps';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { dialogStyles } from './dialogStyles';

/** The full-screen introduction of a reservable service, with a way into booking it. */
export const QUVATutorialDialog = () => {
  const text = useText();
  const insets = useSafeAreaInsets();
  // One theme colour serves both the circle behind the icon and the booking button, so the two
  // match. Selecting just this value spares the dialog a render when other parts of the store
  // change.
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  const { icon, title, description, onButtonPress, onDismiss } = useNoticeProps<QUVATutorialDialogProps>();

  // Returning true reports the back press as handled, even when there is no onDismiss to call.
  // Otherwise the press would go on to whatever handles it next.
  const handleBackPress = () => {
    onDismiss?.();
    return true;
  };

  // The overlay fills the screen to its edges, so the insets are added as padding to keep the
  // contents clear of the system bars. Nothing here scrolls; the limit of four lines keeps long
  // texts from pushing the buttons away. Before any font scaling, the title takes at most 4 × 30 =
  // 120 and the description 4 × 18 = 72.
  return (
    <DialogBox style={[styles.overlay, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <AndroidBackHandlerWithoutNavigationListener onBackPress={handleBackPress} />
      <View style={styles.introduction}>
        <View style={[dialogStyles.iconCircle, { backgroundColor: actionColor }]}>
          <AppImage source={icon ?? undefined} style={styles.icon} tintColor={Colors.white1} />
        </View>
        <AppText accessibilityRole="header" style={styles.title} numberOfLines={4} ellipsizeMode="tail">
          {title}
        </AppText>
        <AppText style={styles.description} numberOfLines={4} ellipsizeMode="tail">
          {description}
        </AppText>
      </View>
      <View style={styles.buttons}>
        <ActionButton
          style={styles.button}
          color={actionColor}
          labelStyle={styles.buttonLabel}
          label={text('quva_tutorial_dialog_book_button')}
          onPress={() => onButtonPress?.()}
        />
        <ActionButton
          style={styles.button}
          color={Colors.transparent}
          labelStyle={styles.buttonLabel}
          label={text('quva_tutorial_dialog_dismiss_button')}
          onPress={() => onDismiss?.()}
        />
      </View>
    </DialogBox>
  );
};

/**
 * With two children in the overlay, space-evenly splits the free height into three equal parts:
 * above the introduction, between it and the buttons, and below them.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'space-evenly',
    paddingHorizontal: 40,
    backgroundColor: defaultTutorialBackgroundColor,
  },
  introduction: {
    alignItems: 'center',
  },
  icon: {
    width: 40,
    height: 40,
  },
  title: {
    ...fonts.lato.bold,
    marginTop: 32,
    fontSize: 24,
    lineHeight: 30,
    letterSpacing: 0.22,
    color: Colors.white1,
    textAlign: 'center',
  },
  description: {
    ...fonts.lato.regular,
    marginTop: 16,
    fontSize: 13,
    lineHeight: 18,
    color: Colors.white1,
    textAlign: 'center',
  },
  buttons: {
    gap: 16,
  },
  button: {
    height: defaultActionButtonHeight,
  },
  buttonLabel: {
    ...fonts.lato.bold,
    fontSize: 17,
    lineHeight: 22,
  },
});
