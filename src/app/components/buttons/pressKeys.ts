/** Only browsers have them: on a phone, keys press like a finger. */
export const pressKeys = (_press?: () => void) => ({});
export const touchableKeys = {};
