import { Platform } from 'react-native';

export const IS_IOS = Platform.OS === 'ios';

/** The browser build follows the app's Android rules. */
export const IS_ANDROID = !IS_IOS;
