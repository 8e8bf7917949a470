import { useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Line, Polyline, Rect, Text } from 'react-native-svg';

import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

import { makeScale } from '../services/chartScale';
import type { FootfallChartPoint } from '../services/footfallRecords';

export const FOOTFALL_CHART_SIDE_MARGIN = 20;
const HEIGHT = 150;
const PADDING = { left: 30, right: 30, top: 30, bottom: 40 };

export interface FootfallChartBars {
  points: FootfallChartPoint[];
  width: number;
  color: string;
  opacity?: number;
  /** From the place of its value to the bar's left edge; half the width to the left when left out. */
  offset?: number;
}

interface FootfallChartProps {
  xRange: readonly [number, number];
  yRange: readonly [number, number];
  /** Values at which a line goes across. */
  guideLines?: number[];
  bars?: FootfallChartBars[];
  lines?: { points: FootfallChartPoint[]; color: string; opacity?: number }[];
  /** A tick with a colour of its own stands out. */
  ticks: { x: number; label: string; color?: string }[];
  /** What the drawing tells, for those who do not see it. */
  accessibilityLabel: string;
}

export const useFootfallChartWidth = () => useWindowDimensions().width - 2 * FOOTFALL_CHART_SIDE_MARGIN;

/** Width between the first and the last value. */
export const useFootfallChartPlotWidth = () => useFootfallChartWidth() - PADDING.left - PADDING.right;

/** Bars and lines over an axis. */
export const FootfallChart = ({
  xRange,
  yRange,
  guideLines = [],
  bars = [],
  lines = [],
  ticks,
  accessibilityLabel,
}: FootfallChartProps) => {
  const width = useFootfallChartWidth();
  const floor = HEIGHT - PADDING.bottom;
  const toX = makeScale(xRange, [PADDING.left, width - PADDING.right]);
  const toY = makeScale(yRange, [floor, PADDING.top]);

  return (
    // The drawing itself is silent on iPhones.
    <View accessibilityLabel={accessibilityLabel} accessibilityRole="image" accessible>
      <Svg height={HEIGHT} width={width}>
        {guideLines.map((y) => (
          <Line
            key={y}
            stroke={Colors.gallery}
            strokeWidth={1}
            x1={PADDING.left}
            x2={width - PADDING.right}
            y1={toY(y)}
            y2={toY(y)}
          />
        ))}
        {bars.flatMap((series, index) =>
          series.points.map(({ x, y }) => (
            <Rect
              key={`${index}_${x}`}
              fill={series.color}
              fillOpacity={series.opacity}
              height={Math.max(floor - toY(y), 0)}
              width={series.width}
              x={toX(x) + (series.offset ?? -series.width / 2)}
              y={toY(y)}
            />
          )),
        )}
        {lines.map(({ points, color, opacity }, index) =>
          // A line needs two ends; in January this year has one.
          points.length === 1 ? (
            <Circle key={index} cx={toX(points[0].x)} cy={toY(points[0].y)} fill={color} fillOpacity={opacity} r={3} />
          ) : (
            <Polyline
              key={index}
              fill="none"
              points={points.map(({ x, y }) => `${toX(x)},${toY(y)}`).join(' ')}
              stroke={color}
              strokeLinecap="round"
              strokeLinejoin="round"
              strokeOpacity={opacity}
              strokeWidth={2}
            />
          ),
        )}
        <Line
          stroke={Colors.gallery}
          strokeWidth={1}
          x1={PADDING.left}
          x2={width - PADDING.right}
          y1={floor}
          y2={floor}
        />
        {ticks.map(({ x, label, color }) => (
          <Text
            key={x}
            {...(color ? fonts.lato.bold : fonts.lato.regular)}
            fill={color ?? Colors.silverChalice1}
            fontSize={11}
            textAnchor="middle"
            x={toX(x)}
            y={floor + 15}
          >
            {label}
          </Text>
        ))}
      </Svg>
    </View>
  );
};
