/*
 * Lets the visitor edit personal details and saves only the fields that were touched. The form
 * shown is a snapshot of the account taken at opening, with the touched values laid over it. Typed
 * fields, option dialogs and the date picker all write through the same change function, so
 * touched alone decides what can be saved and what is sent. Leaving by the back button asks first
 * when there is something to save.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormInput, type FormInputProps } from '@/components/form/borderedField';
import { FormScreen } from '@/components/form/FormScreen';
import { useFormInputs } from '@/components/form/useFormInputs';
import { IS_ANDROID } from '@/constants/platform';
import { gaps } from '@/constants/spacing';
import { shapeZipCode } from '@/features/giftCard/services/personForm';
import { navigationService } from '@/navigation/navigationService';
import type { SelectOption } from '@/notices/dialogProps';
import { showSelectOptionDialog } from '@/notices/dialogs';
import { DatePicker, isPickerField } from '@/platform/datePicker';
import { keyboard } from '@/platform/keyboard';
import { dayjs, ISO8601_COMPLETE_DATE_FORMAT, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { User } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { askBeforeLeaving, saveAccount } from '../store/saveAccount';

/**
 * The names serve at once as form keys, as keys of the user record and as names for moving the
 * focus, so they must match the user's properties.
 */
const fields = ['name', 'surname', 'dateOfBirth', 'gender', 'maritalStatus', 'locality', 'postalCode'] as const;
type Field = (typeof fields)[number];
type Form = Record<Field, string>;

/**
 * Missing and other falsy values become an empty string, which keeps the inputs controlled from
 * the first render.
 */
const readForm = (user?: User) => Object.fromEntries(fields.map((field) => [field, user?.[field] || ''])) as Form;

/**
 * One shared array, so renders without configured options do not make a new one each time.
 */
const noOptions: readonly SelectOption[] = [];

/** What the visitor tells about themselves. Only what was touched here is sent anew. */
const UserEditDataScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const texts = useAppSelector(ConfigSelectors.translationsConfig);
  const user = useAppSelector(UserSelectors.user);
  const { subscribeInput, focusInput } = useFormInputs();
  // Read once, at the first render: a later change of the account in the store does not overwrite
  // what is on the screen.
  const [opened] = useState(() => readForm(user));
  // A field gets a key here at its first change and keeps it, even if the old text is typed again.
  const [touched, setTouched] = useState<Partial<Form>>({});
  const [isPickerShown, setIsPickerShown] = useState(false);

  // The order matters: touched values have to come last to win. With 'Maria' opened and 'Ana'
  // touched, the form shows 'Ana'.
  const form = { ...opened, ...touched };
  // The functional update builds on the latest state, so two changes in a row do not drop one
  // another.
  const change = (field: Field) => (value: string) => setTouched((current) => ({ ...current, [field]: value }));

  // The name and surname must hold more than blanks, while other fields may be emptied: clearing
  // the locality sends it as an empty string.
  const canSave = Object.keys(touched).length > 0 && form.name.trim() !== '' && form.surname.trim() !== '';
  const save = () => {
    keyboard.dismiss();
    // Keyboards put a blank behind the names that they propose.
    const typed = Object.fromEntries(Object.entries(touched).map(([field, value]) => [field, value.trim()]));
    // Entries come from touched and not from form, so the snapshot's untouched values are never
    // sent as if they were changes. A name typed as 'Ana ' goes out as 'Ana'.
    dispatch(saveAccount(typed as Partial<User>));
  };
  // Asks only when save would have something that it may send, and hands over save itself, so both
  // ways of saving behave alike.
  const goBack = () => (canSave ? dispatch(askBeforeLeaving(save)) : navigationService.goBack());

  // Props shared by the fields that are typed into. A field spreads them first and can then
  // replace one, as the first name does with its style and the postal code with its change
  // handler.
  const typedField = (field: Field): FormInputProps => ({
    autoCapitalize: 'none',
    onChangeText: change(field),
    onRef: subscribeInput,
    refKey: field,
    style: styles.field,
    value: form[field],
  });

  // The two names differ because the user record and the configuration call the same thing
  // differently: maritalStatus in one is civil_status in the keys of the other.
  const optionField = (field: 'gender' | 'maritalStatus', name: 'gender' | 'civil_status'): FormInputProps => {
    // The options come from the remote texts, so their shape is checked at run time; anything but
    // an array counts as no options.
    const configured = texts?.[`user_${name}_options`];
    const options = Array.isArray(configured) ? (configured as readonly SelectOption[]) : noOptions;
    // Without a match this stays undefined: the dialog opens with nothing selected and the field
    // shows an empty value.
    const selectedOption = options.find(({ id }) => id === form[field]);
    return {
      editable: false,
      hint: text(`edit_profile_screen_${name}_input_hint`),
      // The field is not editable, so a press opens the dialog instead; the keyboard left by
      // another field is put away first.
      onPress: () => {
        keyboard.dismiss();
        dispatch(
          showSelectOptionDialog({
            title: text(`edit_profile_screen_select_${name}_dialog_title_label`),
            options,
            selectedOption,
            // The id is stored as text because the form holds only strings, and save calls trim on
            // each touched value.
            onOptionPress: ({ id }) => change(field)(String(id)),
          }),
        );
      },
      style: styles.field,
      value: selectedOption?.name ?? '',
    };
  };

  // Flips the picker, so a second press on the date field closes it where the field stays visible
  // beside the picker.
  const toggleDatePicker = () => {
    keyboard.dismiss();
    setIsPickerShown(!isPickerShown);
  };

  const handleDate = (date?: Date) => {
    // Android's picker is a window that closes itself.
    if (IS_ANDROID) setIsPickerShown(false);
    // Without a date, the form keeps the one that it had. A chosen date is stored in the complete
    // ISO format, while the field shows it in the local one.
    if (date) change('dateOfBirth')(dayjs(date).format(ISO8601_COMPLETE_DATE_FORMAT));
  };

  // Where the picker is itself a field, it replaces the date input while shown; elsewhere it
  // appears below it. Without a birth date the picker starts at today, which is also the latest
  // day allowed, but nothing is stored until a date is reported. The postal code is shaped on each
  // keystroke, before it reaches the form.
  return (
    <FormScreen
      footer={<MainButton isEnabled={canSave} label={text('edit_profile_screen_save_changes_button')} onPress={save} />}
      miniTitle={text('main_menu_screen_header_bar_label')}
      onBackPress={goBack}
      takesBackButton
      title={text('edit_profile_screen_header_bar')}
    >
      <FormInput
        {...typedField('name')}
        autoComplete="given-name"
        hint={text('sign_up_screen_first_name_input_hint')}
        onSubmitEditing={focusInput('surname')}
        returnKeyType="next"
        style={undefined}
        textContentType="name"
      />
      <FormInput
        {...typedField('surname')}
        autoComplete="family-name"
        hint={text('sign_up_screen_last_name_input_hint')}
        onSubmitEditing={keyboard.dismiss}
        returnKeyType="next"
        textContentType="familyName"
      />
      {!(isPickerShown && isPickerField) && (
        <FormInput
          editable={false}
          hint={text('edit_profile_screen_birth_date_input_hint')}
          onPress={toggleDatePicker}
          style={styles.field}
          value={form.dateOfBirth && dayjs(form.dateOfBirth).format(ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT)}
        />
      )}
      {isPickerShown && (
        <View style={isPickerField ? styles.field : styles.picker}>
          <DatePicker
            label={text('edit_profile_screen_birth_date_input_hint')}
            maximumDate={new Date()}
            onChange={handleDate}
            value={form.dateOfBirth ? dayjs(form.dateOfBirth).toDate() : new Date()}
          />
        </View>
      )}
      <FormInput {...optionField('gender', 'gender')} />
      <FormInput {...optionField('maritalStatus', 'civil_status')} />
      <FormInput
        {...typedField('locality')}
        autoComplete="address-line2"
        hint={text('edit_profile_screen_location_input_hint')}
        onSubmitEditing={focusInput('postalCode')}
        returnKeyType="next"
        textContentType="addressCity"
      />
      <FormInput
        {...typedField('postalCode')}
        autoComplete="postal-code"
        hint={text('edit_profile_screen_zip_code_input_hint')}
        keyboardType="number-pad"
        maxLength={8}
        onChangeText={(typed) => change('postalCode')(shapeZipCode(typed))}
        onSubmitEditing={keyboard.dismiss}
        returnKeyType="done"
        textContentType="postalCode"
      />
    </FormScreen>
  );
};

export default UserEditDataScreen;

const styles = StyleSheet.create({
  field: { marginTop: gaps.normal },
  picker: { marginTop: gaps.tight },
});
