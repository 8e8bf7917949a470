import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

import { AppTextInput } from '@/components/text/AppTextInput';
import { maskMoney, maskTypedMoney, type MoneyMaskOptions } from '@/services/money';

export interface MaskedTextInputProps extends TextInputProps {
  type?: 'money';
  options?: MoneyMaskOptions;
  ref?: Ref<TextInput>;
}

/** A text input that shows its value under a mask and hands the masked text on. It follows the system's font size. */
export const MaskedTextInput = ({ type, options, value, onChangeText, ...rest }: MaskedTextInputProps) => {
  const shown = type === 'money' && value ? maskMoney(value, options) : value;
  return (
    <AppTextInput
      allowFontScaling
      {...rest}
      onChangeText={(typed) => onChangeText?.(type === 'money' ? maskTypedMoney(typed, shown ?? '', options) : typed)}
      value={shown}
    />
  );
};
