/*
 * Draws a fixed town in a box of 390 by 273 units, hidden from screen readers. What comes later
 * covers what came before: ground, water, greens and buildings, then the streets, and the pin
 * last. The box is scaled until it fills the parent and its overhang is cut off evenly on both
 * sides, so only the middle is sure to be seen; the pin's tip stands there, at 195, 136.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

const ground = '#F0EEE8';
const water = '#BFDDE6';
const green = '#CFE3C4';
const building = '#E3DFD6';
/**
 * Fills the hole in the pin's head too.
 */
const street = '#FFFFFF';
const pin = '#D32121';

/**
 * Each line starts and ends outside the box, so that no street is seen to stop. The path is also
 * the React key: no two may be alike.
 */
const streets = [
  'M-20 70 L420 30',
  'M-20 150 C120 130 260 150 420 110',
  'M60 -20 L100 290',
  'M170 -20 L188 290',
  'M268 -20 L262 290',
  'M350 -20 L330 290',
];
/**
 * Thinner than the streets; some end inside the town, as the first does at 180, 95.
 */
const lanes = ['M-20 110 L180 95', 'M182 190 L420 165', 'M130 -20 L146 140', 'M225 40 L226 290', 'M308 30 L296 210'];

/**
 * A calm picture of a town with the place in its middle, for where no map can be shown. It names no street, so that
 * nobody takes it for one.
 */
export const DrawnMap = () => (
  <View aria-hidden style={StyleSheet.absoluteFill}>
    <Svg height="100%" preserveAspectRatio="xMidYMid slice" viewBox="0 0 390 273" width="100%">
      <Rect fill={ground} height={273} width={390} />
      <Path d="M-20 222 C90 190 170 246 262 220 S370 190 420 200 V300 H-20 Z" fill={water} />
      <Path d="M280 44 L338 38 L332 92 L276 98 Z" fill={green} />
      <Path d="M-10 160 L80 152 L86 206 L-10 224 Z" fill={green} />
      <G fill={building}>
        <Rect height={26} rx={2} width={34} x={12} y={82} />
        <Rect height={34} rx={2} width={22} x={112} y={24} />
        <Rect height={24} rx={2} width={30} x={192} y={62} />
        <Rect height={30} rx={2} width={24} x={232} y={106} />
        <Rect height={26} rx={2} width={40} x={112} y={160} />
        <Rect height={22} rx={2} width={26} x={286} y={130} />
        <Rect height={30} rx={2} width={26} x={352} y={56} />
      </G>
      <G fill="none" stroke={street}>
        {streets.map((path) => (
          <Path key={path} d={path} strokeWidth={9} />
        ))}
        {lanes.map((path) => (
          <Path key={path} d={path} strokeWidth={4} />
        ))}
      </G>
      <G transform="translate(195 136)">
        <Circle cx={0} cy={1} fill="#000000" fillOpacity={0.18} r={5} />
        <Path d="M0 0 C-5 -9 -15 -15 -15 -26 A15 15 0 1 1 15 -26 C15 -15 5 -9 0 0 Z" fill={pin} />
        <Circle cx={0} cy={-26} fill={street} r={6} />
      </G>
    </Svg>
  </View>
);
