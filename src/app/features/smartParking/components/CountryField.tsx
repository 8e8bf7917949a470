import { FormInput } from '@/components/form/borderedField';
import type { Country } from '@/constants/Countries';
import { useText } from '@/services/useText';

interface CountryFieldProps {
  country?: Country;
  isEditable?: boolean;
  /** Opens the list to choose from. */
  onPress: () => void;
}

/** Shows a country and leads to the list of all. */
export const CountryField = ({ country, isEditable = true, onPress }: CountryFieldProps) => {
  const text = useText();
  return (
    <FormInput
      countryName={country}
      editable={isEditable}
      hint={text('smart_parking_register_data_screen_country')}
      onCountryNamePress={onPress}
      onPress={isEditable ? onPress : undefined}
      value={country?.name ?? ''}
    />
  );
};
