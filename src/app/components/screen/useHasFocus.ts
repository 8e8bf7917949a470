import { useState } from 'react';

import { useNavigationEvents } from '@/components/screen/useNavigationEvents';

/** Whether the screen has the focus: false until it first shows, and while another one covers it. */
export const useHasFocus = (): boolean => {
  const [hasFocus, setHasFocus] = useState(false);
  useNavigationEvents({ onFocus: () => setHasFocus(true), onBlur: () => setHasFocus(false) });
  return hasFocus;
};
