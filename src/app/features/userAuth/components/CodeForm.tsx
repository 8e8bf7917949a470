import { type ComponentProps, type ReactNode, useRef } from 'react';
import { type ColorValue, type ImageSourcePropType, type ScrollView, StyleSheet } from 'react-native';

import { OtpTextInput } from '@/components/form/OtpTextInput';
import { AppImage } from '@/components/image/AppImage';
import type { useCodeCountdown } from '@/components/timer/useCodeCountdown';
import { Colors } from '@/constants/Colors';
import { keyboard } from '@/platform/keyboard';

import { ResendCodeLink } from './ResendCodeLink';
import { Steps } from './Steps';
import { UserAuthButton } from './UserAuthButton';
import { UserAuthDescription } from './UserAuthDescription';
import { UserAuthForm } from './UserAuthForm';
import { UserAuthTitle } from './UserAuthTitle';

const CODE_LENGTH = 6;

interface CodeFormProps extends Pick<
  ComponentProps<typeof UserAuthForm>,
  'title' | 'miniTitle' | 'onBackPress' | 'isBusy'
> {
  /** Of the four steps to an account; none is shown outside the sign-up. */
  step?: number;
  picture?: ImageSourcePropType;
  heading: string;
  description: ReactNode;
  code: string;
  onCodeChange: (code: string) => void;
  countdown: ReturnType<typeof useCodeCountdown>;
  onResendPress: () => void;
  /** Puts the link for another code under the button instead of under the code. */
  hasLinkAtFoot?: boolean;
  buttonLabel: string;
  disabledButtonColor?: ColorValue;
  /** Runs with a whole code only. */
  onConfirm: () => void;
}

/** Where a visitor types the code that was mailed or sent by SMS. */
export const CodeForm = ({
  step,
  picture,
  heading,
  description,
  code,
  onCodeChange,
  countdown,
  onResendPress,
  hasLinkAtFoot = false,
  buttonLabel,
  disabledButtonColor,
  onConfirm,
  ...frame
}: CodeFormProps) => {
  const scroller = useRef<ScrollView>(null);
  const isEntering = useRef(false);
  const resendLink = (
    <ResendCodeLink
      countdown={countdown}
      onPress={onResendPress}
      style={hasLinkAtFoot ? styles.linkAtFoot : styles.link}
    />
  );

  const showEnd = () => scroller.current?.scrollToEnd({ animated: true });

  const handleFocus = () => {
    isEntering.current = true;
    showEnd();
  };

  /** The keyboard comes up after the focus and takes its part of the screen then. */
  const handleResize = () => {
    if (isEntering.current) showEnd();
  };

  const handleConfirm = () => {
    keyboard.dismiss();
    onConfirm();
  };

  return (
    <UserAuthForm
      {...frame}
      footer={
        <>
          <UserAuthButton
            disabledColor={disabledButtonColor}
            isEnabled={code.length === CODE_LENGTH}
            label={buttonLabel}
            onPress={handleConfirm}
          />
          {hasLinkAtFoot && resendLink}
        </>
      }
      onResize={handleResize}
      scrollRef={scroller}
    >
      {step !== undefined && <Steps step={step} totalSteps={4} />}
      {picture && <AppImage source={picture} style={styles.picture} />}
      <UserAuthTitle style={picture !== undefined && styles.headingUnderPicture}>{heading}</UserAuthTitle>
      <UserAuthDescription style={styles.description}>{description}</UserAuthDescription>
      <OtpTextInput
        accessibilityLabel={heading}
        handleFocus={handleFocus}
        inputCount={CODE_LENGTH}
        keyboardType="default"
        otp={code}
        setOtp={onCodeChange}
        style={styles.code}
      />
      {!hasLinkAtFoot && resendLink}
    </UserAuthForm>
  );
};

const styles = StyleSheet.create({
  picture: { width: 144, height: 144, alignSelf: 'center', marginTop: 24 },
  headingUnderPicture: { marginTop: 24 },
  description: { marginTop: 8, marginBottom: 24 },
  // Each box has its gap on the right, the last one too.
  code: { marginRight: -8, backgroundColor: Colors.transparent },
  link: { marginTop: 16 },
  linkAtFoot: { justifyContent: 'center', marginVertical: 16 },
});
