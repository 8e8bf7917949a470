import { useEffect } from 'react';

import { backButton } from '@/platform/backButton';

interface OverlayKeys {
  hasWindow: boolean;
  isLoading: boolean;
}

/** What belongs to the browser and not to the page, such as loading it anew. */
const isShortcut = ({ ctrlKey, metaKey, altKey, key }: KeyboardEvent) =>
  ctrlKey || metaKey || altKey || /^F\d/.test(key);

/**
 * Escape is the hardware back button of whatever is open. The loading overlay keeps all keys out and leaves the focus
 * where it is, so that a field does not lose its cursor at each request.
 */
export const useOverlayKeys = ({ hasWindow, isLoading }: OverlayKeys) => {
  useEffect(() => {
    if (!hasWindow && !isLoading) return undefined;
    const swallow = (event: Event) => {
      event.preventDefault();
      event.stopImmediatePropagation();
    };
    const handleKey = (event: KeyboardEvent) => {
      if (isLoading) {
        if (!isShortcut(event)) swallow(event);
      } else if (event.key === 'Escape' && !event.isComposing) {
        swallow(event);
        backButton.press();
      }
    };
    // A touch keyboard tells what it types by this event alone.
    const handleInput = (event: Event) => isLoading && swallow(event);

    window.addEventListener('keydown', handleKey, true);
    window.addEventListener('beforeinput', handleInput, true);
    return () => {
      window.removeEventListener('keydown', handleKey, true);
      window.removeEventListener('beforeinput', handleInput, true);
    };
  }, [hasWindow, isLoading]);
};
