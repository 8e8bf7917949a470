import { useEffect } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { softInputMode } from '@/platform/softInputMode';

/** Keeps its screen above Android's keyboard while the screen has the focus. */
export const AndroidSoftInputModeHandler = () => {
  const hasFocus = useHasFocus();

  useEffect(() => {
    if (!hasFocus) {
      return undefined;
    }
    softInputMode.set('resize');
    // A closed screen is gone before it could be told that it lost the focus.
    return () => softInputMode.set('nothing');
  }, [hasFocus]);

  return null;
};
