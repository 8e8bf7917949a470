import { useState } from 'react';

import { LateComponent, loadLateComponent } from '@/components/loading/LateComponent';
import { AppText } from '@/components/text/AppText';
import { textStyles } from '@/constants/textStyles';
import { removeHTMLFromText, sanitizeHTMLEncodedText } from '@/services/texts';

import type { HtmlTextProps } from './HtmlDrawing';

const load = async () => (await import('./HtmlDrawing')).HtmlDrawing;

/** Ahead of the first text, so that nothing jumps when one shows. */
export const prepareHtmlTexts = async () => {
  await loadLateComponent(load).catch(() => undefined);
};

/** A text that a back office has written as HTML, drawn as native text. What draws it is large, and loaded apart. */
export const HtmlText = (props: HtmlTextProps) => {
  const [isPlain, setIsPlain] = useState(false);
  return isPlain ? (
    <AppText style={textStyles.body}>{sanitizeHTMLEncodedText(removeHTMLFromText(props.html))}</AppText>
  ) : (
    <LateComponent componentProps={props} load={load} onFailure={() => setIsPlain(true)} />
  );
};
