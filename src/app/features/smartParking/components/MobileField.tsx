import { FormInput } from '@/components/form/borderedField';
import { type Country, DEFAULT_COUNTRY_PREFIX } from '@/constants/Countries';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';

interface MobileFieldProps {
  value: string;
  onChangeText: (number: string) => void;
  /** That of the dialling prefix */
  country?: Country;
  onCountryPress: () => void;
}

/** The number that MB WAY knows a visitor by. */
export const MobileField = ({ value, onChangeText, country, onCountryPress }: MobileFieldProps) => {
  const text = useText();
  return (
    <FormInput
      autoCapitalize="none"
      autoComplete="tel-national"
      countryCode={country}
      hint={text('login_screen_mobile_number_input_hint')}
      keyboardType="number-pad"
      maxLength={country?.phone_prefix === DEFAULT_COUNTRY_PREFIX ? 9 : undefined}
      onChangeText={onChangeText}
      onCountryCodePress={onCountryPress}
      onSubmitEditing={keyboard.dismiss}
      returnKeyType="done"
      textContentType="telephoneNumber"
      value={value}
    />
  );
};
