import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

type AppTextProps = TextProps & { ref?: Ref<Text> };

/** A text that keeps its size whatever the system's font size. */
export const AppText = (props: AppTextProps) => <Text allowFontScaling={false} {...props} />;
