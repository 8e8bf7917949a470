import { useContext, useId, useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

import { HeadingsContext } from '@/components/overlay/headings';

/** A text that keeps its size whatever the system's font size. */
export const AppText = ({ accessibilityRole, ...rest }: TextProps) => {
  // Where a title is left out, its room stays, and a screen reader passes over it.
  const role = accessibilityRole === 'header' && !rest.children ? undefined : accessibilityRole;
  const Part = role === 'header' ? HeadingText : Text;
  return <Part accessibilityRole={role} allowFontScaling={false} {...rest} />;
};

/** In a dialog, a panel or a sheet, the first heading is its name. */
const HeadingText = (props: TextProps) => {
  const headings = useContext(HeadingsContext);
  const id = useId();
  const text = useRef<Text>(null);

  useLayoutEffect(() => headings?.add({ id, text }), [headings, id]);

  return <Text ref={text} {...props} {...(headings && { id })} />;
};
