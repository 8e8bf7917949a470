import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppAnimatedText } from '@/components/text/AppAnimatedText';

type LabelStyle = ComponentProps<typeof AppAnimatedText>['style'];

export interface ButtonProps {
  label?: string;
  /** Where several buttons have the same label: which one this is. */
  accessibilityLabel?: string;
  /** Background; wins over one in `style`. */
  color?: ColorValue;
  onPress?: () => void;
  /** Ignores taps; the look stays, callers give a grey `color` themselves. */
  disabled?: boolean;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  labelStyle?: LabelStyle;
  testID?: string;
  /** Of several buttons the one that is chosen; absent where nothing is chosen. */
  isChosen?: boolean;
}

interface BaseButtonProps extends ButtonProps {
  activeOpacity: number;
}

/** A pressable row with a one-line label in its middle; the exported buttons give it its look. */
export const BaseButton = ({
  label,
  accessibilityLabel,
  color,
  onPress,
  disabled,
  leftComponent,
  rightComponent,
  style,
  labelStyle,
  activeOpacity,
  testID,
  isChosen,
}: BaseButtonProps) => (
  <PressArea
    accessibilityLabel={accessibilityLabel}
    aria-selected={isChosen}
    activeOpacity={activeOpacity}
    disabled={disabled}
    onPress={onPress}
    style={[styles.row, style, color != null && { backgroundColor: color }]}
    testID={testID}
  >
    {leftComponent}
    <AppAnimatedText ellipsizeMode="tail" numberOfLines={1} style={[styles.label, labelStyle]}>
      {label}
    </AppAnimatedText>
    {rightComponent}
  </PressArea>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 13,
    paddingHorizontal: 16,
  },
  label: { flexShrink: 1, textAlign: 'center' },
});
