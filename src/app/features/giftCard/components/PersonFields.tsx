import type { ReactNode } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

import { FormInput, type FormInputProps } from '@/components/form/borderedField';
import { PhoneNumberInput } from '@/components/form/PhoneNumberInput';
import type { usePhoneCountry } from '@/components/form/usePhoneCountry';
import { DEFAULT_COUNTRY_PREFIX } from '@/constants/Countries';
import { useText } from '@/services/useText';

import { type PersonErrors, type PersonForm, shapeZipCode } from '../services/personForm';

const texts = 'gift_card_payment_methods_screen';

interface PersonFieldsProps {
  person: PersonForm;
  errors: PersonErrors;
  phoneCountry: ReturnType<typeof usePhoneCountry>;
  /** A field that is edited is no longer wrong. */
  onChange: (field: keyof PersonForm, value: string) => void;
  placeField?: (field: string) => (event: LayoutChangeEvent) => void;
}

type FieldLook = Omit<FormInputProps, 'value' | 'onChangeText' | 'hint'>;

const number: FieldLook = { keyboardType: 'number-pad', autoCapitalize: 'none', autoCorrect: false };

const fields: { field: Exclude<keyof PersonForm, 'phoneNumber'>; hint: string; look?: FieldLook }[] = [
  { field: 'name', hint: 'name', look: { autoComplete: 'name' } },
  { field: 'nif', hint: 'nif', look: { ...number, maxLength: 9 } },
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

/** The fields of whoever gets the cards or pays them. */
export const PersonFields = ({ person, errors, phoneCountry, onChange, placeField }: PersonFieldsProps): ReactNode => {
  const text = useText();

  return (
    <>
      {fields.map(({ field, hint, look }) => {
        const isInvalid = errors[field as keyof PersonErrors];
        return (
          <View key={field} onLayout={placeField?.(field)}>
            <FormInput
              {...look}
              errorText={isInvalid ? text(`${texts}_${hint}_input_invalid_error`) : undefined}
              hint={text(`${texts}_${hint}_input_hint`)}
              isInvalid={isInvalid}
              onChangeText={(value) => onChange(field, field === 'zipCode' ? shapeZipCode(value) : value)}
              value={person[field]}
            />
          </View>
        );
      })}
      <PhoneNumberInput
        hint={text(`${texts}_mobile_number_input_hint`)}
        maxLength={phoneCountry.prefix === DEFAULT_COUNTRY_PREFIX ? 9 : undefined}
        onChangeText={(value) => onChange('phoneNumber', value)}
        phoneCountry={phoneCountry}
        returnKeyType="done"
        value={person.phoneNumber}
      />
    </>
  );
};
