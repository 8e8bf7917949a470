/*
 * Shows a closing message with a picture, a title, a description and one main button whose action
 * the caller supplies. With `forgotPassword` it also gets an arrow back and a link that requests
 * the password mail again. That link passes the network check, waits for the request and then
 * opens a dialog. The component keeps no state of its own: the main texts and the ways out come in
 * as props.
 */
import type { ImageSourcePropType } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { MainButton } from '@/components/buttons/MainButton';
import { TextLink } from '@/components/buttons/TextLink';
import { UserAuthDescription } from '@/components/form/UserAuthDescription';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { AppImage } from '@/components/image/AppImage';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Animations } from '@/constants/Animations';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showMessageDialog } from '@/notices/dialogs';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { requestPasswordLink } from '../store/requestPasswordLink';

/**
 * `email` is read only when the mail is sent again, so it matters just together with
 * `forgotPassword`; a caller that sets the one has to give the other.
 */
interface UserAuthEmailConfirmationProps {
  title: string;
  description: string;
  goToAppButton: string;
  /** What the button does; not every use of this screen sends the visitor to the mailbox. */
  openEmailApp: () => void;
  /** Runs on the hardware back button and on the arrow. */
  navigate: () => void;
  /** Adds the arrow and a link that sends the mail for a new password again. */
  forgotPassword?: boolean;
  /** Where that mail goes. */
  email?: string;
  /** Stands in for the animation. */
  image?: ImageSourcePropType;
}

/** Tells that a step is done, and what comes next. */
export const UserAuthEmailConfirmation = ({
  title,
  description,
  goToAppButton,
  openEmailApp,
  navigate,
  forgotPassword = false,
  email = '',
  image,
}: UserAuthEmailConfirmationProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  // The insets are added by hand to keep content and buttons clear of the system bars. With a top
  // inset of 44 the content starts at 44 + 64 = 108 and the arrow's button at 46; with a bottom
  // inset of 34 the footer keeps 54 below it.
  const { top, bottom } = useSafeAreaInsets();

  const sendAgain = async () => {
    // Awaited so that the dialog does not come up before the request has ended. The dialog repeats
    // the description of the screen under a title of its own.
    await dispatch(requestPasswordLink(email));
    // Sent or not: nobody learns here which addresses have an account.
    dispatch(
      showMessageDialog(
        text('sign_up_confirmation_screen_send_code_success'),
        description,
        text('edit_profile_success_dialog_button'),
      ),
    );
  };

  // The check gets a plain callback, so the sending runs on by itself and nothing here waits for
  // it.
  const onResendCodePress = () => dispatch(checkNetworkConnection(() => void sendAgain()));

  // The footer stands outside the scrolling part, so the button stays in sight however long the
  // description is. The arrow comes last in the tree and therefore lies above the content. A given
  // `image` wins over both animations; without one, `forgotPassword` picks between them.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <AndroidBackHandlerWithNavigationListener
        onBackPress={() => {
          navigate();
          // True tells Android that the press has been dealt with; otherwise its own step back
          // would follow on `navigate`.
          return true;
        }}
      />
      <ScrollView bounces={false} contentContainerStyle={[styles.content, { paddingTop: top + 64 }]}>
        {image ? (
          <AppImage source={image} style={styles.image} tintColor={Colors.green70} />
        ) : (
          <LoopingAnimation source={forgotPassword ? Animations.at : Animations.check} style={styles.animation} />
        )}
        <UserAuthTitle style={styles.title}>{title}</UserAuthTitle>
        <UserAuthDescription style={styles.description}>{description}</UserAuthDescription>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 20 }]}>
        <MainButton isLow label={goToAppButton} onPress={openEmailApp} />
        {forgotPassword && (
          <TextLink
            lead={text('sign_up_confirmation_screen_forgot_password_resend_email_label')}
            label={text('sign_up_confirmation_screen_forgot_password_resend_email_button_label')}
            onPress={onResendCodePress}
            style={styles.resend}
          />
        )}
      </View>
      {forgotPassword && (
        <HeaderBarButton
          icon={Images.icArrowBack}
          iconColor={Colors.gray100}
          iconSize={20}
          onPress={navigate}
          style={[styles.arrow, { top: top + 2 }]}
          testID="header-back"
        />
      )}
    </View>
  );
};

/**
 * `flexGrow` lets short content fill the height and stand in the middle, while longer content can
 * outgrow the screen and scroll; a fixed `flex: 1` would hold it to the height of the view.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20, paddingBottom: 24 },
  animation: { width: 160, height: 160 },
  image: { width: 82, height: 82 },
  title: { marginTop: 24, textAlign: 'center' },
  description: { marginTop: 12, fontSize: 14, lineHeight: 21, textAlign: 'center' },
  footer: { paddingHorizontal: 20, paddingTop: 10 },
  resend: { justifyContent: 'center', marginTop: 24 },
  // The button is larger than its arrow, which lies 20 from both edges.
  arrow: { position: 'absolute', left: 2 },
});
