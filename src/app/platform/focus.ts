import type { View } from 'react-native';

import { keyboard } from '@/platform/keyboard';

/** Who gets the keys. On phones that is a text field or nobody, and a keyboard that shows is all there is to move. */
export const focus = {
  /** Something opens: the field below it keeps no keyboard that would cover it. */
  leave: () => keyboard.dismiss(),
  /** What has opened takes the focus. */
  enter: (_opened: View | null): void => undefined,
  /** What lay above has closed: back to where the focus was in here. */
  comeBack: (_uncovered: View | null): void => undefined,
};
