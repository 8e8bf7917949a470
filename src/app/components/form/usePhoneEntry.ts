import { useState } from 'react';

import type { Country } from '@/constants/Countries';
import { fitInto, phoneNumberLimit, readPhoneNumber } from '@/services/typedNumbers';
import { useText } from '@/services/useText';

interface PhoneEntry {
  /** Figures without a prefix. */
  value: string;
  onChangeText?: (number: string) => void;
  /** That of the field, with its "+". */
  prefix?: string;
  /** Takes the country that a pasted number comes from; absent where only numbers with the field's own prefix count. */
  onCountryChange?: (country: Country) => void;
}

/**
 * What a field for a phone number shows and hands on, for every such field. It takes numbers as they are pasted or as
 * the phone suggests them; `maxLength` on the text input would cut them before anybody has read them.
 */
export const usePhoneEntry = ({ value, onChangeText, prefix, onCountryChange }: PhoneEntry) => {
  const text = useText();
  /** Stands in the field but is no number for it: the form has none meanwhile. */
  const [unread, setUnread] = useState('');

  const handleChangeText = (typed: string) => {
    const read = readPhoneNumber(typed, prefix);
    if (!read || (read.country && !onCountryChange)) {
      setUnread(typed);
      onChangeText?.('');
      return;
    }
    setUnread('');
    if (read.country) onCountryChange?.(read.country);
    // The country may be chosen after the number; those that begin with 9 are taken for Portuguese.
    const isPortuguese = read.number.startsWith('9') || (value.startsWith('9') && read.number.endsWith(value));
    const mayBeForeign = Boolean(onCountryChange) && !isPortuguese;
    const limit = mayBeForeign ? undefined : phoneNumberLimit(read.country?.phone_prefix ?? prefix);
    onChangeText?.(fitInto(limit, value, read.number));
  };

  // A prefix has up to three figures; before that it may still be being typed.
  const isMisfit = value === '' && unread.replace(/\D/g, '').length >= 3;
  const chooseCountryText = onCountryChange && text('book_baby_stroller_form_screen_phone_input_invalid_error');

  return {
    value: value || unread,
    onChangeText: handleChangeText,
    /** Goes to the field after its own error. */
    misfit: isMisfit
      ? {
          isInvalid: true,
          errorText: chooseCountryText || text('quva_auth_login_screen_mobile_number_input_invalid_error'),
        }
      : undefined,
  };
};
