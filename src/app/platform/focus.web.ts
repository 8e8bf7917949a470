import type { View } from 'react-native';

let shownScreen: HTMLElement | undefined;
/** What had the focus at each opening, the latest last. */
let trail: HTMLElement[] = [];

const elementOf = (view: View | null) => view as unknown as HTMLElement | null;

const isField = (element: Element | null) => element?.matches('input, textarea') === true;

/** On a touch screen, a field that gets the focus brings up a keyboard that nobody asked for. */
const hasTouchKeyboard = () => window.matchMedia('(pointer: coarse)').matches;

/** Nothing has the focus, or something that is covered or gone by now and about to lose it. */
const isFree = () => {
  const { activeElement } = document;
  return (
    !activeElement ||
    activeElement === document.body ||
    activeElement.closest('[inert]') !== null ||
    activeElement.getClientRects().length === 0
  );
};

/**
 * A whole screen or dialog can take the focus only until the next press. Else each press beside something would give it
 * the focus, and the keys would no longer scroll what lies in it.
 */
const makeFocusable = (area: HTMLElement) => {
  area.tabIndex = -1;
  window.addEventListener('pointerdown', () => area.removeAttribute('tabindex'), { capture: true, once: true });
};

const take = (target?: HTMLElement) => {
  if (!target || (isField(target) && hasTouchKeyboard())) return;
  if (target.tabIndex < 0 && !target.hasAttribute('tabindex')) makeFocusable(target);
  target.focus({ preventScroll: true });
};

/** The dialog itself, not its first field, for the same reason. */
const focusDialog = (area: HTMLElement) => {
  const dialog =
    area.querySelector<HTMLElement>('[role="dialog"]') ?? area.closest<HTMLElement>('[role="dialog"]') ?? area;
  dialog.style.outline = 'none';
  take(dialog);
};

export const focus = {
  /** The browser knows where the focus is. */
  remember: () => undefined,

  leave: () => {
    if (document.activeElement instanceof HTMLElement) trail.push(document.activeElement);
  },

  enter: (opened: View | null) => {
    const area = elementOf(opened);
    const { activeElement } = document;
    const hasOwnField = isField(activeElement) && area?.contains(activeElement);
    if (area && !hasOwnField) focusDialog(area);
  },

  comeBack: (uncovered?: View | null) => {
    const area = elementOf(uncovered ?? null) ?? document.body;
    const last = trail.findLastIndex((element) => element !== document.body && area.contains(element));
    const [target] = last < 0 ? [] : trail.splice(last);
    // Whoever has taken the focus since then keeps it.
    if (!isFree()) return;
    take(target);
    // Another screen may have come meanwhile, under what has closed.
    if (isFree() && shownScreen && area.contains(shownScreen)) take(shownScreen);
  },

  goOn: (screen: View | null, last?: unknown) => {
    shownScreen = elementOf(screen) ?? undefined;
    if (!isFree()) return;
    if (last instanceof HTMLElement) take(last);
    if (isFree()) take(shownScreen);
  },

  isMovedByKeys: () => document.activeElement?.matches(':focus-visible') === true,
};
