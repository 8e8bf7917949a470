import { FormInput, type FormInputProps } from '@/components/form/borderedField';
import type { usePhoneCountry } from '@/components/form/usePhoneCountry';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';

interface PhoneNumberInputProps extends FormInputProps {
  /** Its country, which a tap on the flag changes. */
  phoneCountry: ReturnType<typeof usePhoneCountry>;
}

/** The field for a mobile number, with the country before it. */
export const PhoneNumberInput = ({ phoneCountry, ...rest }: PhoneNumberInputProps) => {
  const text = useText();
  return (
    <FormInput
      autoCapitalize="none"
      autoComplete="tel-national"
      countryCode={phoneCountry.country}
      hint={text('login_screen_mobile_number_input_hint')}
      keyboardType="number-pad"
      onCountryCodePress={phoneCountry.showCountriesPrefixDialog}
      onSubmitEditing={keyboard.dismiss}
      returnKeyType="next"
      textContentType="telephoneNumber"
      {...rest}
    />
  );
};
