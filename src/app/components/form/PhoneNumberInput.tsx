import { FormInput, type FormInputProps } from '@/components/form/borderedField';
import { usePhoneEntry } from '@/components/form/usePhoneEntry';
import type { Country } from '@/constants/Countries';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';

interface PhoneNumberInputProps extends Omit<FormInputProps, 'maxLength'> {
  value: string;
  /** Its country, which a tap on the flag or a pasted number changes; `usePhoneCountry` gives all of it. */
  phoneCountry: {
    country?: Country;
    chooseCountry: (country: Country) => void;
    showCountriesPrefixDialog: () => void;
  };
}

/** The field for a mobile number, with the country before it. */
export const PhoneNumberInput = ({ phoneCountry, value, onChangeText, ...rest }: PhoneNumberInputProps) => {
  const text = useText();
  const { country, chooseCountry, showCountriesPrefixDialog } = phoneCountry;
  const { misfit, ...entry } = usePhoneEntry({
    value,
    onChangeText,
    prefix: country?.phone_prefix,
    onCountryChange: chooseCountry,
  });
  return (
    <FormInput
      autoCapitalize="none"
      autoComplete="tel-national"
      countryCode={country}
      hint={text('login_screen_mobile_number_input_hint')}
      keyboardType="number-pad"
      onCountryCodePress={showCountriesPrefixDialog}
      onSubmitEditing={keyboard.dismiss}
      returnKeyType="next"
      textContentType="telephoneNumber"
      {...rest}
      {...entry}
      {...misfit}
    />
  );
};
