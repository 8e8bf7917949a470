import type { ComponentProps } from 'react';
import { Animated } from 'react-native';

type AppAnimatedTextProps = ComponentProps<typeof Animated.Text>;

/** An animated text that keeps its size whatever the system's font size. */
export const AppAnimatedText = (props: AppAnimatedTextProps) => <Animated.Text allowFontScaling={false} {...props} />;
