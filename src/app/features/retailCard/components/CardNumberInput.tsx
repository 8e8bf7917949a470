/*
 * A numeric form field for the card number that works out its own error text. The caller holds the
 * value and the reason of a refusal; both go through `findCardNumberHint`, whose answer sets the
 * text and the invalid look together.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { FormInput } from '@/components/form/borderedField';
import { useText } from '@/services/useText';

import { CARD_NUMBER_LENGTH, findCardNumberHint } from '../services/cardNumber';

interface CardNumberInputProps {
  value: string;
  onChangeText?: (number: string) => void;
  /** Why the number was refused; empty before. */
  errorHint?: string;
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const CardNumberInput = ({ errorHint = '', editable = true, ...rest }: CardNumberInputProps) => {
  const text = useText();
  // Undefined means that nothing is wrong; an empty string would still mark the field as invalid.
  const hint = findCardNumberHint(rest.value, errorHint, text('rovanta_card_modal_error_hint_label'));

  return (
    <FormInput
      autoCapitalize="none"
      editable={editable}
      errorText={hint}
      hint={text('smart_parking_associate_rovanta_card_screen_input_title')}
      isInvalid={hint !== undefined}
      keyboardType="numeric"
      maxLength={CARD_NUMBER_LENGTH}
      returnKeyType="done"
      {...rest}
    />
  );
};
