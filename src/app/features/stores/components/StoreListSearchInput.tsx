/*
 * Narrows SearchField to a controlled field: each edit goes out through onInputChange, and the
 * caller has to hand the new text back as input.
 */
import type { ColorValue, TextInputProps } from 'react-native';

import { ownWords } from '@/constants/ownWords';

import { SearchField } from './SearchField';

/**
 * These are spread first, so they cannot replace the label, value or handler.
 */
interface StoreListSearchInputProps extends Pick<
  TextInputProps,
  'autoCorrect' | 'autoFocus' | 'editable' | 'onBlur' | 'onFocus' | 'placeholder'
> {
  /** The text shown. */
  input: string;
  placeholderColor?: ColorValue;
  onInputChange: (text: string) => void;
}

/** Field for the name of a store. */
export const StoreListSearchInput = ({
  input,
  placeholderColor,
  onInputChange,
  ...rest
}: StoreListSearchInputProps) => (
  <SearchField
    {...rest}
    accessibilityLabel={ownWords.searchStores}
    placeholderTextColor={placeholderColor}
    value={input}
    onChangeText={onInputChange}
  />
);
