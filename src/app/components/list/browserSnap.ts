import { Platform, type ViewStyle } from 'react-native';

/** Styles that only a browser knows. */
const inBrowser = (style: object): ViewStyle => (Platform.OS === 'web' ? style : {});

/** A browser knows no interval at which a row comes to rest; its own styles say the same. */
export const browserSnap = {
  row: (inset = 0) => inBrowser({ scrollSnapType: 'x mandatory', scrollPaddingLeft: inset }),
  item: inBrowser({ scrollSnapAlign: 'start', scrollSnapStop: 'always' }),
};
