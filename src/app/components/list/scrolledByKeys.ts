import { Platform } from 'react-native';

/** For a list in which nothing can be pressed: a browser's arrow keys move it only while it has the focus itself. */
export const scrolledByKeys = Platform.OS === 'web' && { tabIndex: 0 as const };
