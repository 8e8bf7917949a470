import type { ColorValue, ViewStyle } from 'react-native';

import { Colors } from '@/constants/Colors';
import { ownWords } from '@/constants/ownWords';

/** What a screen reader says of the wait. */
export const PROGRESS_CIRCLE_NAME = ownWords.loading;

export interface ProgressCircleProps {
  /** Diameter. */
  size?: number;
  thickness?: number;
  /** Of the part that goes round. */
  color?: ColorValue;
  /** Of the ring behind it. */
  unfilledColor?: ColorValue;
}

export const getProgressCircleStyle = ({
  size = 40,
  thickness = 3,
  color = Colors.gray100,
  unfilledColor = Colors.gray20,
}: ProgressCircleProps): ViewStyle => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  borderWidth: thickness,
  borderColor: unfilledColor,
  borderTopColor: color,
});
