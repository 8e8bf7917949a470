import type { View } from 'react-native';

/** What had the focus at each opening, the latest last. */
let trail: HTMLElement[] = [];

const elementOf = (view: View | null) => view as unknown as HTMLElement | null;

const isField = (element: Element | null) => element?.matches('input, textarea') === true;

/** On a touch screen, a field that gets the focus brings up a keyboard that nobody asked for. */
const hasTouchKeyboard = () => window.matchMedia('(pointer: coarse)').matches;

/** The dialog itself, not its first field, for the same reason. */
const focusDialog = (area: HTMLElement) => {
  const dialog = area.querySelector<HTMLElement>('[role="dialog"]') ?? area;
  dialog.tabIndex = -1;
  dialog.style.outline = 'none';
  dialog.focus({ preventScroll: true });
};

export const focus = {
  leave: () => {
    if (document.activeElement instanceof HTMLElement) trail.push(document.activeElement);
  },

  enter: (opened: View | null) => {
    const area = elementOf(opened);
    const { activeElement } = document;
    const hasOwnField = isField(activeElement) && area?.contains(activeElement);
    if (area && !hasOwnField) focusDialog(area);
  },

  comeBack: (uncovered: View | null) => {
    const area = elementOf(uncovered);
    const last = trail.findLastIndex((element) => element !== document.body && area?.contains(element));
    const [target] = last < 0 ? [] : trail.splice(last);
    const { activeElement } = document;
    const isFree = !activeElement || activeElement === document.body || activeElement.closest('[inert]');
    // Whoever has taken the focus since then keeps it.
    if (isFree && target && !(isField(target) && hasTouchKeyboard())) {
      target.focus({ preventScroll: true });
    }
  },
};
