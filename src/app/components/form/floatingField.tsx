import { useCallback, useEffect, useRef, useState, type ComponentProps, type ReactNode } from 'react';
import { Animated } from 'react-native';
import type { ColorValue, StyleProp, TextInput, TextInputProps, TextStyle, ViewStyle } from 'react-native';

import { AppAnimatedText } from '@/components/text/AppAnimatedText';
import { AppText } from '@/components/text/AppText';

interface HintProps {
  hint?: string;
  /** Adds " *" behind the hint. */
  isRequired?: boolean;
  /** Colour of that mark; the hint's own without it. */
  requiredMarkColor?: ColorValue;
}

/** What the fields with a floating hint take beside the inputs of their text input. */
export interface FloatingFieldProps extends HintProps {
  /** Font of the hint in the empty field, and of the floated one; their colours and sizes do not count. */
  hintStyle?: StyleProp<TextStyle>;
  focusHintStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** Of the whole field: margins and the like. */
  style?: StyleProp<ViewStyle>;
  LeftComponent?: ReactNode;
  RightComponent?: ReactNode;
  /** Stands under the input. */
  HelpTextComponent?: ReactNode;
  refKey?: string;
  onRef?: (key: string, input: TextInput | null) => void;
}

type FieldInput = Pick<FloatingFieldProps, 'refKey' | 'onRef'> & Pick<TextInputProps, 'value' | 'onFocus' | 'onBlur'>;

/** Follows a field's text input: the hint floats above the text while the field is in use or filled. */
export const useFloatingField = ({ value, refKey, onRef, onFocus, onBlur }: FieldInput) => {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const isActive = isFocused || !!value;
  /** 0 in the empty field, 1 above the text. */
  const [progress] = useState(() => new Animated.Value(isActive ? 1 : 0));

  useEffect(() => {
    const floating = Animated.timing(progress, { toValue: isActive ? 1 : 0, duration: 200, useNativeDriver: false });
    floating.start();
    return () => floating.stop();
  }, [progress, isActive]);

  const attachInput = useCallback(
    (attached: TextInput | null) => {
      input.current = attached;
      if (refKey !== undefined) {
        onRef?.(refKey, attached);
      }
    },
    [refKey, onRef],
  );

  const handleFocus: TextInputProps['onFocus'] = (event) => {
    setIsFocused(true);
    onFocus?.(event);
  };

  const handleBlur: TextInputProps['onBlur'] = (event) => {
    setIsFocused(false);
    onBlur?.(event);
  };

  return {
    isFocused,
    isActive,
    attachInput,
    handleFocus,
    handleBlur,
    giveUpFocus: () => input.current?.blur(),
    /** A number that follows the hint on its way. */
    between: (idle: number, active: number) =>
      progress.interpolate({ inputRange: [0, 1], outputRange: [idle, active] }),
  };
};

interface FloatingHintProps extends HintProps {
  style: ComponentProps<typeof AppAnimatedText>['style'];
}

export const FloatingHint = ({ hint, isRequired, requiredMarkColor, style }: FloatingHintProps) => (
  <AppAnimatedText accessible={false} numberOfLines={1} style={style}>
    {hint}
    {isRequired && <AppText style={requiredMarkColor != null && { color: requiredMarkColor }}> *</AppText>}
  </AppAnimatedText>
);
