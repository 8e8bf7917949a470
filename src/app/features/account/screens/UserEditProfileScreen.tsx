/*
 * Gathers the ways to change an account: rows that lead to other screens, two switches saved
 * together by the button, and the row that offers deletion. The switches are held as local choices
 * laid over the account, and only those that differ from it are sent. The same difference decides
 * whether the button is enabled and whether going back asks first. Steps that borrow screens of
 * the sign-in get a callback that brings the visitor back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormScreen } from '@/components/form/FormScreen';
import { FormToggle } from '@/components/form/FormToggle';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { MobileNavigationStatus } from '@/features/userAuth/services/MobileNavigationStatus';
import {
  navigateUserAuthMobileRegister,
  navigateUserChangeEmail,
  navigateUserEditData,
  navigateUserSetPin,
} from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { AccountRow } from '../components/AccountRow';
import { offerAccountDeletion } from '../store/deleteAccount';
import { askBeforeLeaving, saveAccount } from '../store/saveAccount';

/** Brings the visitor back here from the steps of the sign-in that change a part of the account. */
const returnHere = () => navigationCallbackTo('standard');

/**
 * The return callback is made at the press and not once for the module, so each visit to the
 * sign-in steps gets its own.
 */
const changeMobileNumber = () =>
  navigateUserAuthMobileRegister({
    ...returnHere(),
    type: MobileNavigationStatus.CHANGE,
    unlockTime: '',
    notRegist: true,
  });

interface ConsentToggleProps {
  label: string;
  /**
   * The state is the parent's: the toggle shows this value and reports a press without saying what
   * the new one should be.
   */
  value: boolean;
  onPress: () => void;
}

const ConsentToggle = ({ label, value, onPress }: ConsentToggleProps) => (
  <View style={styles.consent}>
    <FormToggle accessibilityLabel={label} onPress={onPress} value={value} />
    <AppText style={styles.consentLabel}>{label}</AppText>
  </View>
);

/** The way to everything that a visitor can change about the account. */
const UserEditProfileScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const user = useAppSelector(UserSelectors.user);
  // Without a user, or with a value left undefined, both count as false. The two flags point
  // opposite ways: newsletter on means that it is wanted, smsUnsubscribe on means that text
  // messages are not.
  const { newsletter: hadNewsletter = false, smsUnsubscribe: hadNoSms = false } = user ?? {};
  // A switch that is not touched follows the account, which may change on another phone.
  const [newsletter = hadNewsletter, setNewsletter] = useState<boolean>();
  // As with the newsletter, undefined in the state means untouched, and the default then takes the
  // account's value on each render.
  const [smsUnsubscribe = hadNoSms, setSmsUnsubscribe] = useState<boolean>();

  // Spreading false adds no key, so a switch that matches the account leaves no trace. With
  // smsUnsubscribe false in the account, one press gives { smsUnsubscribe: true }, and a second
  // press gives an empty object again. Sending the untouched switch as well could undo a choice
  // made elsewhere.
  const changes = {
    ...(newsletter !== hadNewsletter && { newsletter }),
    ...(smsUnsubscribe !== hadNoSms && { smsUnsubscribe }),
  };
  // Needs a user too, since the switches can be turned while there is no account to compare them
  // with.
  const canSave = user !== undefined && Object.keys(changes).length > 0;
  const save = () => dispatch(saveAccount(changes));
  // With unsaved changes the visitor is asked first and save is handed along; otherwise the screen
  // is left at once.
  const goBack = () => (canSave ? dispatch(askBeforeLeaving(save)) : navigationService.goBack());

  // The personal data and PIN rows need a user, so they and their lines appear together or not at
  // all. The other rows stay without one and fall back to empty texts. The email row has no
  // onPress: it only shows the address. The switch labels are chosen by the value shown, so they
  // change at the press and before saving.
  return (
    <FormScreen
      footer={<MainButton isEnabled={canSave} label={text('edit_profile_screen_save_changes_button')} onPress={save} />}
      miniTitle={text('main_menu_screen_header_bar_label')}
      onBackPress={goBack}
      takesBackButton
      title={text('edit_profile_screen_header_bar')}
    >
      {user && (
        <>
          <AccountRow label={text('user_profile_screen_edit_profile_my_data_tab')} onPress={navigateUserEditData} />
          <View style={styles.line} />
          <AccountRow
            label={text(user.hasPin ? 'edit_profile_screen_set_pin_label' : 'edit_profile_screen_activate_pin_label')}
            onPress={() => navigateUserSetPin(returnHere())}
          />
          <View style={styles.line} />
        </>
      )}
      <AccountRow
        label={text('edit_profile_screen_change_password')}
        onPress={() => navigateUserChangeEmail({ isEmail: false })}
      />
      <View style={styles.line} />
      <AccountRow label={text('quva_auth_login_screen_email_input_hint')} value={user?.email ?? ''} />
      <View style={styles.line} />
      <AccountRow
        label={text('edit_profile_screen_change_mobile_number')}
        onPress={changeMobileNumber}
        value={`${user?.countryCode ?? ''} ${user?.phoneNumber ?? ''}`}
      />
      <View style={styles.consents}>
        <ConsentToggle
          label={text(`edit_profile_screen_toggle_${newsletter ? 'unsubscribe' : 'subscribe'}_newsletter_label`)}
          onPress={() => setNewsletter(!newsletter)}
          value={newsletter}
        />
        <ConsentToggle
          label={text(`user_profile_screen_edit_profile_sms_tab_${smsUnsubscribe ? 'unsubscribe' : 'active'}`)}
          onPress={() => setSmsUnsubscribe(!smsUnsubscribe)}
          value={smsUnsubscribe}
        />
      </View>
      <AccountRow
        color={Colors.pink60}
        label={text('edit_profile_screen_change_delete_account')}
        onPress={() => dispatch(offerAccountDeletion())}
      />
    </FormScreen>
  );
};

export default UserEditProfileScreen;

/**
 * The negative margin lets the thick borders of the consents reach past the side margin, and the
 * equal padding puts their content back in line with the rows.
 */
const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: Colors.gray20 },
  consents: {
    gap: gaps.wide,
    marginBottom: gaps.tight,
    marginHorizontal: -SIDE_MARGIN,
    paddingHorizontal: SIDE_MARGIN,
    paddingVertical: gaps.wide,
    borderTopWidth: 4,
    borderBottomWidth: 4,
    borderColor: Colors.gray20,
  },
  consent: { flexDirection: 'row', alignItems: 'center', gap: gaps.normal },
  consentLabel: { ...textStyles.label, flex: 1 },
});
