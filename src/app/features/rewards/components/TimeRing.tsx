import type { ColorValue } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

interface TimeRingProps {
  /** Share of the time that has passed, from 0 to 1. */
  share: number;
  /** Diameter. */
  size: number;
  thickness?: number;
  /** Of the time that has passed. */
  passedColor: ColorValue;
  /** Of the time that is left. */
  color: ColorValue;
  /** Of the passed part alone: both lie on the same ring. */
  passedOpacity?: number;
}

/** A ring that runs out from the top, clockwise. */
export const TimeRing = ({ share, size, thickness = 3, passedColor, color, passedOpacity }: TimeRingProps) => {
  const radius = (size - thickness) / 2;
  const length = 2 * Math.PI * radius;
  const passed = Math.min(Math.max(share, 0), 1) * length;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: thickness, fill: 'none' };

  return (
    <Svg height={size} style={fromTheTop} width={size}>
      <Circle {...ring} stroke={passedColor} strokeDasharray={`${passed} ${length}`} strokeOpacity={passedOpacity} />
      <Circle {...ring} stroke={color} strokeDasharray={`${length - passed} ${length}`} strokeDashoffset={-passed} />
    </Svg>
  );
};

const fromTheTop = { transform: [{ rotate: '-90deg' }] };
