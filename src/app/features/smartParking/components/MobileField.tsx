import { PhoneNumberInput } from '@/components/form/PhoneNumberInput';
import type { Country } from '@/constants/Countries';

interface MobileFieldProps {
  value: string;
  onChangeText: (number: string) => void;
  /** That of the dialling prefix */
  country?: Country;
  onCountryPress: () => void;
  /** Takes the country of a pasted number. */
  onCountryChange: (country: Country) => void;
}

/** The number that MB WAY knows a visitor by. */
export const MobileField = ({ country, onCountryPress, onCountryChange, ...rest }: MobileFieldProps) => (
  <PhoneNumberInput
    phoneCountry={{ country, chooseCountry: onCountryChange, showCountriesPrefixDialog: onCountryPress }}
    returnKeyType="done"
    {...rest}
  />
);
