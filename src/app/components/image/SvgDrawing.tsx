import { SvgCss } from 'react-native-svg/css';

export interface SvgDrawingProps {
  xml: string;
  width?: number;
  height?: number;
}

const ignoreError = () => undefined;

/** Draws the text of an SVG file with the style sheets in it; a text that is no drawing leaves the place blank. */
export const SvgDrawing = ({ xml, width, height }: SvgDrawingProps) => (
  <SvgCss height={height} onError={ignoreError} width={width} xml={xml} />
);
