import type { Ref } from 'react';
import { Platform, TextInput, type TextInputProps, type TextStyle } from 'react-native';

type AppTextInputProps = TextInputProps & { ref?: Ref<TextInput> };

/** Browsers frame the focused input; the fields around it show the focus themselves. */
const webStyle = Platform.OS === 'web' && ({ outlineStyle: 'none' } as unknown as TextStyle);

/** A text input that keeps its size whatever the system's font size. */
export const AppTextInput = ({ style, ...rest }: AppTextInputProps) => (
  <TextInput allowFontScaling={false} {...rest} style={[webStyle, style]} />
);
