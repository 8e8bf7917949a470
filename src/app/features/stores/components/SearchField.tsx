import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppTextInput } from '@/components/text/AppTextInput';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';

interface SearchFieldProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  style?: StyleProp<ViewStyle>;
  /** Stands behind the text. */
  children?: ReactNode;
}

/** Rounded field for what the visitor looks for. */
export const SearchField = ({ style, children, ...rest }: SearchFieldProps) => (
  <View style={[styles.field, style]}>
    <AppImage source={Images.icSearch} tintColor={Colors.gray70} style={styles.icon} />
    <AppTextInput
      // Results come while the visitor types; the keyboard's search key must not take them away.
      blurOnSubmit={false}
      returnKeyType="search"
      placeholderTextColor={Colors.gray70}
      {...rest}
      style={styles.input}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({
  field: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Colors.gray10,
  },
  icon: { width: 20, height: 20 },
  // Browsers give inputs a width of their own.
  input: {
    ...fonts.lato.regular,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    fontSize: 16,
    color: Colors.gray100,
  },
});
