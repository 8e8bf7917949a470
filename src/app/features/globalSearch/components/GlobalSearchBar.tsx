import { useEffect, useRef } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { StyleProp, TextInput, ViewStyle } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';
import { SearchField } from '@/features/stores/components/SearchField';

interface GlobalSearchBarProps {
  value: string;
  onChangeText: (text: string) => void;
  onClosePress: () => void;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
}

/** The keyboard comes when the screen stands still. */
const focusDelay = 600;

export const GlobalSearchBar = ({ value, onChangeText, onClosePress, placeholder, style }: GlobalSearchBarProps) => {
  const input = useRef<TextInput>(null);

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), focusDelay);
    return () => clearTimeout(timer);
  }, []);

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
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Limpar pesquisa"
          activeOpacity={defaultActionButtonActiveOpacity}
          hitSlop={16}
          onPress={onClosePress}
        >
          <AppImage source={Images.icClose} tintColor={Colors.gray90} style={styles.closeIcon} />
        </TouchableOpacity>
      )}
    </SearchField>
  );
};

const styles = StyleSheet.create({
  field: { borderWidth: 1, borderColor: Colors.gray10 },
  filledField: { borderColor: Colors.gray50 },
  closeIcon: { width: 14, height: 14 },
});
