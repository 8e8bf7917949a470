import { useEffect, useRef } from 'react';
import { Platform, Pressable, type StyleProp, StyleSheet, type TextInput, type ViewStyle } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppTextInput } from '@/components/text/AppTextInput';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { useText } from '@/services/useText';

/** The Tab key passes through the field on its way to the map: there a press or the first letter opens the search. */
const IS_WEB = Platform.OS === 'web';

interface SdkV4MapSearchBarProps {
  style?: StyleProp<ViewStyle>;
  value: string;
  /** Opens the search; while it is open this changes nothing. */
  onValuePress?: () => void;
  onInputChange: (text: string) => void;
  /** Takes the focus, also where the search was opened from elsewhere. */
  isSearching?: boolean;
}

/** Takes the name of the place that the visitor looks for. */
export const SdkV4MapSearchBar = ({
  style,
  value,
  onValuePress,
  onInputChange,
  isSearching,
}: SdkV4MapSearchBarProps) => {
  const text = useText();
  const input = useRef<TextInput>(null);
  useEffect(() => {
    if (isSearching) input.current?.focus();
  }, [isSearching]);
  const press = () => {
    onValuePress?.();
    input.current?.focus();
  };
  const type = (next: string) => {
    if (IS_WEB) onValuePress?.();
    onInputChange(next);
  };

  return (
    <Pressable accessible={false} onPress={press} style={[styles.field, style]} tabIndex={-1}>
      <AppImage source={Images.icSearch1} style={styles.icon} tintColor={Colors.gray90} />
      <AppTextInput
        ref={input}
        accessibilityLabel={text('map_screen_search_bar_placeholder_label')}
        autoCorrect={false}
        onChangeText={type}
        onFocus={IS_WEB ? undefined : onValuePress}
        placeholder={text('map_screen_search_bar_placeholder_label')}
        placeholderTextColor={Colors.gray50}
        returnKeyType="search"
        selectionColor={Colors.black}
        style={styles.input}
        value={value}
      />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  field: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    paddingRight: 14,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.gray20,
    backgroundColor: Colors.gray10,
  },
  icon: { width: 20, height: 20 },
  input: {
    ...fonts.lato.medium,
    flex: 1,
    height: '100%',
    paddingLeft: 12,
    paddingVertical: 0,
    fontSize: 14,
    color: Colors.gray100,
  },
});
