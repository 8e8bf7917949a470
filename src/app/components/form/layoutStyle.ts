import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

const isLayoutKey = (key: string) =>
  /^(margin|flex(Grow|Shrink|Basis)?$|width$|minWidth$|maxWidth$|alignSelf$|position$|top$|right$|bottom$|left$|zIndex$)/.test(
    key,
  );

/** Parts a style into what places a field among its neighbours and what concerns the box itself. */
export const splitLayoutStyle = (style: StyleProp<ViewStyle>): { layout: ViewStyle; look: ViewStyle } => {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    layout: Object.fromEntries(entries.filter(([key]) => isLayoutKey(key))),
    look: Object.fromEntries(entries.filter(([key]) => !isLayoutKey(key))),
  };
};
