/*
 * Asks for a mobile number and then for the code sent to it, in one component that draws one of
 * two forms according to its status. Sending the number dispatches registerMobileNumber, whose
 * callbacks switch to the code form; a confirmed code gives a login, which
 * completeMobileRegistration then takes over. Number, code, countdown and country are held by the
 * component and not by the forms, so they outlive the switch in either direction. The type from
 * the route picks the texts, decides whether consents are asked for and sets where the back button
 * leads.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { CodeForm } from '@/components/form/CodeForm';
import { ConsentCheckBox } from '@/components/form/ConsentCheckBox';
import { FormScreen } from '@/components/form/FormScreen';
import { PhoneNumberInput } from '@/components/form/PhoneNumberInput';
import { usePhoneCountry } from '@/components/form/usePhoneCountry';
import { UserAuthDescription } from '@/components/form/UserAuthDescription';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { AppText } from '@/components/text/AppText';
import { useCodeCountdown } from '@/components/timer/useCodeCountdown';
import { LTR_MARKER_CHAR } from '@/constants/content';
import type { Country } from '@/constants/Countries';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { navigateMain } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { useScreenParams } from '@/navigation/useScreenParams';
import { keyboard } from '@/platform/keyboard';
import { hidePhoneNumber } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { Steps } from '../components/Steps';
import { useConfirmedCode } from '../components/useConfirmedCode';
import { useSignUpConsents } from '../components/useSignUpConsents';
import { MobileNavigationStatus } from '../services/MobileNavigationStatus';
import {
  completeMobileRegistration,
  confirmMobileNumber,
  registerMobileNumber,
  resendMobileCode,
} from '../store/mobileRegistration';
import { pendingUserToken } from '../store/pendingUserToken';

/**
 * The two forms are states of one screen and not routes of their own. Going back from the code
 * therefore only sets the status, and the typed number is still in its field.
 */
const SignUpStatus = { MOBILE: 'MOBILE', VERIFY_MOBILE: 'VERIFY_MOBILE' } as const;

/** Keys of the texts with which the screen asks for the number. */
const textsByType: Record<string, { title: string; description: string; button: string } | undefined> = {
  [MobileNavigationStatus.LOGIN]: {
    title: 'login_screen_title_label',
    description: 'mobile_register_screen_description',
    button: 'mobile_register_screen_register_button_label',
  },
  [MobileNavigationStatus.REGISTER]: {
    title: 'mobile_register_title_label',
    description: 'mobile_register_screen_description',
    button: 'mobile_register_screen_register_button_label',
  },
  [MobileNavigationStatus.CHANGE]: {
    title: 'mobile_register_title_label',
    description: 'mobile_register_screen_change_description',
    button: 'mobile_register_screen_change_button_label',
  },
};

/**
 * The marker has to lead the string, so that it comes before the prefix and the brackets whose
 * direction it is there to settle.
 */
const describeCountry = ({ name, phone_prefix }: Country) => `${LTR_MARKER_CHAR}${phone_prefix} (${name})`;

/** Last two steps of the sign-up: the mobile number and its code. Also where a visitor changes the number. */
const UserAuthMobileRegisterScreen = () => {
  // Whatever is not named here ends up in callback and is handed on as a whole, to the
  // registration calls as part of account and to the completion by itself.
  const {
    type = '',
    tokenUser,
    email,
    unlockTime,
    notRegist,
    ...callback
  } = useScreenParams<'UserAuthMobileRegister'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const [status, setStatus] = useState<keyof typeof SignUpStatus>(SignUpStatus.MOBILE);
  const [number, setNumber] = useState('');
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  // Starts from the unlock time in the route. A newly sent code restarts it with the time that
  // came with that code.
  const countdown = useCodeCountdown(unlockTime);
  const consents = useSignUpConsents();
  const phoneCountry = usePhoneCountry({
    showSearch: true,
    getOptionName: describeCountry,
  });

  // Stores the token as soon as the screen opens, and again should the param change. Without a
  // token nothing is written, so one that is already stored is not replaced by an empty value.
  useEffect(() => {
    if (tokenUser) void pendingUserToken.store(tokenUser);
  }, [tokenUser]);

  // Sending, resending and confirming all get this same object, so the three act on one account.
  const account = { type, tokenUser, email, callback };
  const confirmCode = useConfirmedCode((typed) => dispatch(confirmMobileNumber(account, typed)));
  // With notRegist set, the screen stands outside the numbered sign-up: this small title and the
  // step display are left out on both forms, and the title drops the margin that parts it from the
  // steps.
  const miniTitle = notRegist ? '' : text('login_screen_mobile_header_miniTitle');

  // All hooks are called above this return, because React needs the same hooks in the same order
  // whichever form is drawn. A new hook belongs above it too.
  if (status === SignUpStatus.VERIFY_MOBILE) {
    // Confirms first and completes second, since the completion needs the login that the
    // confirmation gives. Without a login the visitor stays on the code form.
    const onMobileSignUpPress = async () => {
      const login = await confirmCode(code);
      if (!login) return;
      // Comes after the confirmation, so this indicator covers the completion alone.
      setIsBusy(true);
      // When all went well, the next screen takes the place of the indicator.
      if (!(await dispatch(completeMobileRegistration(login, callback)))) setIsBusy(false);
    };

    // Waits for the resending before it restarts the countdown. No unlock time is passed here,
    // unlike in onCodeSent.
    const resend = async () => {
      await dispatch(resendMobileCode(account));
      countdown.restart();
    };

    return (
      <CodeForm
        title={text('login_screen_mobile_header_title_verification')}
        miniTitle={miniTitle}
        onBackPress={() => setStatus(SignUpStatus.MOBILE)}
        lead={!notRegist && <Steps step={4} totalSteps={4} />}
        picture={Images.imgPhoneVerification}
        heading={text('mobile_verification_code_screen_title')}
        description={
          <>
            {text('mobile_verification_code_screen_description_label1')}
            <AppText style={fonts.lato.bold}>{`${phoneCountry.prefix}${hidePhoneNumber(number)}`}</AppText>
            {text('mobile_verification_code_screen_description_label2')}
          </>
        }
        code={code}
        onCodeChange={setCode}
        countdown={countdown}
        onResendPress={resend}
        buttonLabel={text('mobile_verification_code_screen_login_button_label')}
        isBusy={isBusy}
        onConfirm={onMobileSignUpPress}
      />
    );
  }

  // In this form the press sends the number, with the prefix of the country chosen at that moment.
  // Which of the three callbacks runs is up to registerMobileNumber.
  const onMobileSignUpPress = () => {
    keyboard.dismiss();
    void dispatch(
      registerMobileNumber({
        ...account,
        prefix: phoneCountry.prefix,
        number,
        // A new code is on its way, so what was typed for an earlier one is emptied before the
        // code form shows.
        onCodeSent: (nextUnlockTime) => {
          countdown.restart(nextUnlockTime);
          setCode('');
          setStatus(SignUpStatus.VERIFY_MOBILE);
        },
        // Only the form changes here: a code already typed and the running countdown stay as they
        // are.
        onCodeAskedAgain: () => setStatus(SignUpStatus.VERIFY_MOBILE),
        // Emptying the number also disables the button until another one is typed.
        registerOtherNumber: () => setNumber(''),
      }),
    );
  };

  // After REGISTER the way back leads to the main screen; with the other types it leads to the
  // screen before.
  const goBack = () => (type === MobileNavigationStatus.REGISTER ? navigateMain() : navigationService.goBack());
  // Undefined for a type without an entry. Title, description and button label are then left
  // blank, as each use checks for it.
  const keys = textsByType[type];
  // LOGIN alone shows the consents, so only there can an unticked one hold the button back. With
  // CHANGE, for example, a number that is not empty is enough.
  const asksForConsents = type === MobileNavigationStatus.LOGIN;

  return (
    <FormScreen
      title={text('login_screen_mobile_header_title')}
      miniTitle={miniTitle}
      onBackPress={goBack}
      footer={
        <MainButton
          isLow
          isEnabled={number !== '' && (!asksForConsents || consents.areAllTicked)}
          label={keys ? text(keys.button) : ''}
          onPress={onMobileSignUpPress}
        />
      }
    >
      {!notRegist && <Steps step={3} totalSteps={4} />}
      <UserAuthTitle style={!notRegist && styles.belowSteps}>{keys && text(keys.title)}</UserAuthTitle>
      <UserAuthDescription style={styles.description}>{keys && text(keys.description)}</UserAuthDescription>
      <PhoneNumberInput onChangeText={setNumber} phoneCountry={phoneCountry} value={number} />
      {asksForConsents && (
        <View style={styles.consents}>
          {consents.items.map((item) => (
            <ConsentCheckBox isTicked={consents.ticked[item.id]} item={item} key={item.id} onPress={consents.toggle} />
          ))}
        </View>
      )}
    </FormScreen>
  );
};

export default UserAuthMobileRegisterScreen;

const styles = StyleSheet.create({
  belowSteps: { marginTop: 24 },
  description: { marginTop: 8, marginBottom: 24 },
  consents: { marginTop: 24, gap: 16 },
});
