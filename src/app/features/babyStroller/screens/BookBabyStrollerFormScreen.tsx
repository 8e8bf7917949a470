/*
 * Takes a phone number, asks the back end for a PIN for the lock in the route and opens the code
 * screen with the same lock and phone. Submitting closes the keyboard, turns away a number with a
 * prefix of its own, and only then goes through the network check to the request. The full number
 * is put together once, in requestPin, and handed on from there.
 */
import { StyleSheet } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormScreen } from '@/components/form/FormScreen';
import { PhoneNumberInput } from '@/components/form/PhoneNumberInput';
import { UserAuthDescription } from '@/components/form/UserAuthDescription';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { usePhoneNumber } from '@/components/form/usePhoneNumber';
import { ownWords } from '@/constants/ownWords';
import { gaps } from '@/constants/spacing';
import { navigateBookBabyStrollerFormCode } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showErrorDialog, showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { automatedLocksService } from '../services/automatedLocksService';

/** Asks where to send the PIN that opens the lock. */
const BookBabyStrollerFormScreen = () => {
  const { lockId } = useScreenParams<'BookBabyStrollerForm'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { number, setNumber, phoneCountry } = usePhoneNumber();

  const requestPin = async () => {
    // The country's prefix goes in front of the trimmed number: with the prefix +351, " 912345678
    // " becomes +351912345678.
    const phone = `${phoneCountry.prefix}${number.trim()}`;
    const { isSuccessful } = await dispatch(underLoading(() => automatedLocksService.requestUnlock(lockId, phone)));
    // The phone goes along in its full form because checkPin and confirmPin send it again with the
    // PIN.
    if (isSuccessful) navigateBookBabyStrollerFormCode({ lockId, phone });
    else dispatch(showGenericErrorDialog());
  };

  // A number that starts with a plus is stopped before the request, since requestPin would put a
  // second prefix in front of it: +351 and +351912345678 would give +351+351912345678.
  const submit = () => {
    keyboard.dismiss();
    // Only the number of the account can come with a prefix of its own.
    if (number.startsWith('+')) {
      dispatch(showErrorDialog(null, text('book_baby_stroller_form_screen_phone_input_invalid_error')));
      return;
    }
    dispatch(checkNetworkConnection(() => void requestPin()));
  };

  // The submit button is off while the number is empty or only spaces, so that a bare prefix is
  // not sent as a phone number.
  return (
    <FormScreen
      header={{ style: styles.header }}
      title={ownWords.bookPushchair}
      footer={
        <>
          <MainButton
            isEnabled={number.trim() !== ''}
            label={text('book_baby_stroller_form_screen_submit_button')}
            onPress={submit}
          />
          <MainButton label={text('general_list_cancel_button')} look="plain" onPress={navigationService.goBack} />
        </>
      }
    >
      <UserAuthTitle>{text('book_baby_stroller_form_screen_title_label')}</UserAuthTitle>
      <UserAuthDescription style={styles.description}>
        {text('book_baby_stroller_form_screen_description_label')}
      </UserAuthDescription>
      <PhoneNumberInput onChangeText={setNumber} phoneCountry={phoneCountry} style={styles.field} value={number} />
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0 },
  description: { marginTop: gaps.tight },
  field: { marginTop: gaps.wide },
});

export default BookBabyStrollerFormScreen;
