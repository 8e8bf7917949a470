import RenderHTML, { type MixedStyleDeclaration } from '@native-html/render';
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';

import { pressKeys } from '@/components/buttons/pressKeys';
import { fonts, systemFonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';
import { openLink } from '@/services/links';

export interface HtmlTextProps {
  /** A fragment; one that was cut anywhere is drawn as far as it goes. */
  html?: string | null;
  style?: MixedStyleDeclaration;
}

const usableFonts = [...systemFonts];

const renderersProps = { a: { onPress: (_: unknown, address: string) => void openLink(address) } };

const bold = { ...fonts.lato.bold };
const block = { marginTop: 0, marginBottom: 8 };
const tagsStyles = {
  b: bold,
  strong: bold,
  p: block,
  ul: { ...block, paddingLeft: 16 },
  ol: { ...block, paddingLeft: 16 },
};

/** Links are texts too, and the only ones that take keys. */
const textProps = { allowFontScaling: false, ...pressKeys() };

/** What draws an `HtmlText`: large, and loaded apart from it. */
export const HtmlDrawing = ({ html, style }: HtmlTextProps) => {
  const { width } = useWindowDimensions();
  const source = useMemo(() => ({ html: html ?? '' }), [html]);
  const baseStyle = useMemo(() => ({ ...textStyles.body, ...fonts.lato.regular, ...style }), [style]);

  return (
    <RenderHTML
      baseStyle={baseStyle}
      contentWidth={width}
      defaultTextProps={textProps}
      renderersProps={renderersProps}
      source={source}
      systemFonts={usableFonts}
      tagsStyles={tagsStyles}
    />
  );
};
