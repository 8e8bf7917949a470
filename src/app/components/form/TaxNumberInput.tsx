import { FormInput, type FormInputProps } from '@/components/form/borderedField';
import { fitInto, readTaxNumber } from '@/services/typedNumbers';

interface TaxNumberInputProps extends FormInputProps {
  value: string;
  /** Counts what is left without blanks, dots and dashes. Without a limit the number may be from abroad, with letters. */
  maxLength?: number;
}

/** The field for a tax number, which people keep in groups: "123 456 789". */
export const TaxNumberInput = ({ value, maxLength, onChangeText, ...rest }: TaxNumberInputProps) => (
  <FormInput
    autoCapitalize="none"
    autoCorrect={false}
    keyboardType={maxLength === undefined ? 'default' : 'number-pad'}
    {...rest}
    onChangeText={(typed) => onChangeText?.(fitInto(maxLength, value, readTaxNumber(typed, maxLength)))}
    value={value}
  />
);
