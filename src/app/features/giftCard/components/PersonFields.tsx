/*
 * Renders the form fields of one person from a table, followed by the phone number, with slots
 * above and below for extra content. Values, errors and the change function come from the form
 * object that the parent passes in, so this component holds no state. Each edit goes through that
 * one function under the name of its field.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { FormInput, type FormInputProps } from '@/components/form/borderedField';
import { TaxNumberInput } from '@/components/form/TaxNumberInput';
import { PhoneNumberInput } from '@/components/form/PhoneNumberInput';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

import { type PersonErrors, type PersonForm, shapeZipCode } from '../services/personForm';
import type { usePersonForm } from './usePersonForm';

/**
 * Start of the text keys: with the hint "zip_code" it gives
 * gift_card_payment_methods_screen_zip_code_input_hint.
 */
const texts = 'gift_card_payment_methods_screen';

/**
 * Leaves out what the component sets itself, so a table entry cannot supply a value, handler or
 * hint.
 */
type FieldLook = Omit<FormInputProps, 'value' | 'onChangeText' | 'hint'>;

const number: FieldLook = { keyboardType: 'number-pad', autoCapitalize: 'none', autoCorrect: false };

/**
 * The order here is the order on the screen. The hint names the text keys and may differ from the
 * field, as with street and "address". The phone number is excluded because its input also needs a
 * country.
 */
const fields: { field: Exclude<keyof PersonForm, 'phoneNumber'>; hint: string; look?: FieldLook }[] = [
  { field: 'name', hint: 'name', look: { autoComplete: 'name' } },
  { field: 'nif', hint: 'nif', look: { maxLength: 9 } },
  {
    field: 'email',
    hint: 'email',
    look: {
      keyboardType: 'email-address',
      autoCapitalize: 'none',
      autoComplete: 'email',
      textContentType: 'emailAddress',
    },
  },
  { field: 'street', hint: 'address', look: { autoComplete: 'street-address' } },
  { field: 'city', hint: 'city', look: { autoCorrect: false } },
  { field: 'zipCode', hint: 'zip_code', look: { ...number, maxLength: 8 } },
];

interface PersonFieldsProps {
  /**
   * What the form hook returned to the parent, which can thus read and check the same values.
   */
  form: ReturnType<typeof usePersonForm>;
  title: string;
  subtitle: string;
  /** Above the fields, for what fills them. */
  head?: ReactNode;
  /** Below the fields, for what goes with them. */
  children?: ReactNode;
  /**
   * Reports the size of the box and its position within its parent.
   */
  onLayout: (event: LayoutChangeEvent) => void;
}

/** The box with the fields of whoever gets the cards or pays them. */
export const PersonFields = ({ form, title, subtitle, head, children, onLayout }: PersonFieldsProps) => {
  const { person, errors, phoneCountry, change } = form;
  const text = useText();

  return (
    <View onLayout={onLayout} style={styles.box}>
      <View>
        <AppText accessibilityRole="header" style={textStyles.sectionTitle}>
          {title}
        </AppText>
        <AppText style={textStyles.caption}>{subtitle}</AppText>
      </View>
      {head}
      {fields.map(({ field, hint, look }) => {
        // A field with no entry in the errors reads as undefined and counts as valid.
        const isInvalid = errors[field as keyof PersonErrors];
        const Input = field === 'nif' ? TaxNumberInput : FormInput;
        // The look is spread first, so the props after it win. A zip code is reshaped before it is
        // stored, so the field shows the shaped text and not the raw typing.
        return (
          <Input
            {...look}
            errorText={isInvalid ? text(`${texts}_${hint}_input_invalid_error`) : undefined}
            hint={text(`${texts}_${hint}_input_hint`)}
            isInvalid={isInvalid}
            key={field}
            onChangeText={(value) => change(field, field === 'zipCode' ? shapeZipCode(value) : value)}
            value={person[field]}
          />
        );
      })}
      <PhoneNumberInput
        hint={text(`${texts}_mobile_number_input_hint`)}
        onChangeText={(value) => change('phoneNumber', value)}
        phoneCountry={phoneCountry}
        returnKeyType="done"
        value={person.phoneNumber}
      />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { gap: gaps.normal, padding: gaps.normal, borderWidth: 1, borderRadius: 12, borderColor: Colors.gray20 },
});
