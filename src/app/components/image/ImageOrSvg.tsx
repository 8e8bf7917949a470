import { memo, useEffect, useState } from 'react';
import type { ComponentProps } from 'react';

import { AppImage } from '@/components/image/AppImage';
import { getSVGData } from '@/components/image/plainHttpClient';
import { SvgDrawing } from '@/components/image/SvgDrawing';
import { tintSvg } from '@/components/image/tintSvg';

interface ImageOrSvgProps {
  /** An address that ends with ".svg" is drawn as SVG, any other as a picture. */
  url?: string | null;
  tintColor?: string | null;
  /** Size and place of a picture. */
  imageStyle?: ComponentProps<typeof AppImage>['style'];
  svgWidth?: number;
  svgHeight?: number;
}

const emptyDrawing = '<svg></svg>';

/** A picture of the configuration or a back end, of either kind. */
export const ImageOrSvg = memo(function ImageOrSvg({
  url,
  tintColor,
  imageStyle,
  svgWidth,
  svgHeight,
}: ImageOrSvgProps) {
  const [drawing, setDrawing] = useState(emptyDrawing);
  const isSvg = url?.endsWith('.svg') === true;

  useEffect(() => {
    if (!url || !isSvg) return undefined;
    let isCurrent = true;
    void getSVGData(url).then(({ isSuccessful, data }) => {
      // The answer for an earlier address comes too late.
      if (isCurrent && isSuccessful && data) {
        setDrawing(data);
      }
    });
    return () => {
      isCurrent = false;
    };
  }, [url, isSvg]);

  if (isSvg) {
    return <SvgDrawing height={svgHeight} width={svgWidth} xml={tintColor ? tintSvg(drawing, tintColor) : drawing} />;
  }
  return url ? <AppImage source={{ uri: url }} style={imageStyle} tintColor={tintColor} /> : null;
});
