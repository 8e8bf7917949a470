interface Listeners {
  onBack: () => boolean;
  onFragment: () => void;
}

const listeners: Listeners = { onBack: () => false, onFragment: () => undefined };
let isListening = false;
/** How many entries of the page's own lie below the current one. */
let depth = 0;

const push = () => {
  depth += 1;
  window.history.pushState({ depth }, '');
};

/**
 * The page keeps one entry more than it needs, so that Back moves inside it and can be taken as the hardware button.
 * An entry without a number is a new fragment, typed or followed: a link to the running app.
 */
const handleMove = () => {
  const reached: number | undefined = window.history.state?.depth;
  if (reached === undefined) {
    depth += 1;
    window.history.replaceState({ depth }, '');
    listeners.onFragment();
    return;
  }
  depth = reached;
  if (listeners.onBack()) {
    push();
    return;
  }
  // Nobody wanted the press: leave, as a phone would. Where there is no page to go to, the next touch arms Back again.
  window.addEventListener('pointerdown', push, { once: true });
  window.history.go(-depth - 1);
};

export const browserHistory = {
  listen: (added: Partial<Listeners>) => {
    Object.assign(listeners, added);
    if (isListening) return;
    isListening = true;
    // After a reload the entries of before are still there.
    depth = window.history.state?.depth ?? 0;
    window.history.replaceState({ depth }, '');
    if (depth === 0) push();
    window.addEventListener('popstate', handleMove);
  },
};
