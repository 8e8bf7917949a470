import { type ReactNode, useRef } from 'react';
import {
  type ColorValue,
  type ImageSourcePropType,
  type KeyboardTypeOptions,
  type ScrollView,
  StyleSheet,
} from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormErrorHint } from '@/components/form/FormErrorHint';
import { FormScreen, type FormScreenProps } from '@/components/form/FormScreen';
import { OtpTextInput } from '@/components/form/OtpTextInput';
import { ResendCodeLink, type ResendCodeProps } from '@/components/form/ResendCodeLink';
import { UserAuthDescription } from '@/components/form/UserAuthDescription';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { gaps } from '@/constants/spacing';
import { keyboard } from '@/platform/keyboard';

interface CodeFormProps
  extends
    Pick<FormScreenProps, 'title' | 'miniTitle' | 'header' | 'onBackPress' | 'takesBackButton' | 'isBusy'>,
    ResendCodeProps {
  /** Stands above all else, such as how far the visitor has come. */
  lead?: ReactNode;
  picture?: ImageSourcePropType;
  heading: string;
  description: ReactNode;
  code: string;
  onCodeChange: (code: string) => void;
  codeLength?: number;
  /** "number-pad" for codes without letters. */
  keyboardType?: KeyboardTypeOptions;
  /** Turns the boxes red, and stands under them. */
  errorText?: string | null;
  /** Puts the link for another code under the button instead of under the code. */
  hasLinkAtFoot?: boolean;
  buttonLabel: string;
  hasHighButton?: boolean;
  disabledButtonColor?: ColorValue;
  /** Runs with a whole code only. */
  onConfirm: () => void;
}

/** The screen where a visitor types the code that was mailed or sent by SMS. */
export const CodeForm = ({
  lead,
  picture,
  heading,
  description,
  code,
  onCodeChange,
  codeLength = 6,
  keyboardType = 'default',
  errorText,
  countdown,
  resendLabel,
  onResendPress,
  hasLinkAtFoot = false,
  buttonLabel,
  hasHighButton = false,
  disabledButtonColor,
  onConfirm,
  ...frame
}: CodeFormProps) => {
  const scroller = useRef<ScrollView>(null);
  const isEntering = useRef(false);
  const resendLink = (
    <ResendCodeLink
      countdown={countdown}
      onResendPress={onResendPress}
      resendLabel={resendLabel}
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
    <FormScreen
      {...frame}
      footer={
        <>
          <MainButton
            disabledColor={disabledButtonColor}
            isEnabled={code.length === codeLength}
            isLow={!hasHighButton}
            label={buttonLabel}
            onPress={handleConfirm}
          />
          {hasLinkAtFoot && resendLink}
        </>
      }
      onResize={handleResize}
      scrollRef={scroller}
    >
      {lead}
      {picture && <AppImage source={picture} style={styles.picture} />}
      <UserAuthTitle style={picture !== undefined && styles.headingUnderPicture}>{heading}</UserAuthTitle>
      <UserAuthDescription style={styles.description}>{description}</UserAuthDescription>
      <OtpTextInput
        accessibilityLabel={heading}
        autoFocus
        error={!!errorText}
        errorText={errorText}
        handleFocus={handleFocus}
        inputCount={codeLength}
        keyboardType={keyboardType}
        otp={code}
        setOtp={onCodeChange}
        style={styles.code}
      />
      {!!errorText && <FormErrorHint style={styles.error}>{errorText}</FormErrorHint>}
      {!hasLinkAtFoot && resendLink}
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  picture: { width: 144, height: 144, alignSelf: 'center', marginTop: gaps.wide },
  headingUnderPicture: { marginTop: gaps.wide },
  description: { marginTop: gaps.tight, marginBottom: gaps.wide },
  // Each box has its gap on the right, the last one too.
  code: { marginRight: -8, backgroundColor: Colors.transparent },
  error: { marginTop: gaps.tight },
  link: { marginTop: gaps.normal },
  linkAtFoot: { justifyContent: 'center', marginVertical: gaps.normal },
});
