import Svg, { Line } from 'react-native-svg';

interface DashedRuleProps {
  color: string;
  length: number;
  isVertical?: boolean;
}

/** A line one point thick of dashes and gaps of five. */
export const DashedRule = ({ color, length, isVertical = false }: DashedRuleProps) => (
  <Svg height={isVertical ? length : 1} width={isVertical ? 1 : length}>
    <Line
      stroke={color}
      strokeDasharray="5 5"
      strokeWidth={isVertical ? 1 : 2}
      x1={isVertical ? 0.5 : 0}
      x2={isVertical ? 0.5 : length}
      y1={0}
      y2={isVertical ? length : 0}
    />
  </Svg>
);
