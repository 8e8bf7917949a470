/*
 * Wraps the search field for the global search: it takes the focus by itself shortly after
 * appearing and offers a button for clearing once there is text. The text belongs to the parent,
 * which gets each change through onChangeText.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { StyleProp, TextInput, ViewStyle } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { SearchField } from '@/features/stores/components/SearchField';

interface GlobalSearchBarProps {
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Called by the clearing button. The bar does not empty the text itself, so the parent has to.
   */
  onClosePress: () => void;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
}

/** The keyboard comes when the screen stands still. */
const focusDelay = 600;

export const GlobalSearchBar = ({ value, onChangeText, onClosePress, placeholder, style }: GlobalSearchBarProps) => {
  const input = useRef<TextInput>(null);

  // Runs once per mount, so later typing does not set the focus again. Clearing the timer keeps it
  // from firing after the bar has gone.
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), focusDelay);
    return () => clearTimeout(timer);
  }, []);

  // The passed style comes last and wins over both border styles.
  return (
    <SearchField
      ref={input}
      autoCorrect={false}
      placeholder={placeholder}
      value={value}
      onChangeText={onChangeText}
      style={[styles.field, value !== '' && styles.filledField, style]}
    >
      {value !== '' && (
        <IconButton
          icon={Images.icClose}
          size={14}
          color={Colors.gray90}
          accessibilityLabel={ownWords.clearSearch}
          onPress={onClosePress}
        />
      )}
    </SearchField>
  );
};

const styles = StyleSheet.create({
  field: { borderWidth: 1, borderColor: Colors.gray10 },
  filledField: { borderColor: Colors.gray50 },
});
