import { Image } from 'react-native';

import type { SvgDrawingProps } from './SvgDrawing';

/** As a picture the browser draws it by itself, and scripts in the file do not run. */
export const SvgDrawing = ({ xml, width, height }: SvgDrawingProps) => {
  const drawing = /<svg[^>]*\sxmlns=/.test(xml) ? xml : xml.replace('<svg', '<svg xmlns="http://www.w3.org/2000/svg"');
  return (
    <Image
      resizeMode="contain"
      source={{ uri: `data:image/svg+xml;charset=utf-8,${encodeURIComponent(drawing)}` }}
      style={{ width, height }}
    />
  );
};
