import type { Page } from '@playwright/test';

type Box = Pick<DOMRect, 'left' | 'top' | 'right' | 'bottom'>;

/** Runs in the page: what a finger or a screen reader would miss among the things to press that are in sight. */
const findFaults = () => {
  const pressable = '[role="button"], [role="link"], [role="tab"], [role="checkbox"], [role="radio"], [role="switch"]';
  const nameOf = (element: Element) => element.getAttribute('aria-label') || element.textContent?.trim() || '';

  const seen: { element: Element; place: string; reach: Box }[] = [];
  /** What is left of a box within the lists and pages that cut it off. */
  const getSeenBox = (element: Element): Box => {
    let { left, top, right, bottom } = element.getBoundingClientRect();
    for (let holder = element.parentElement; holder; holder = holder.parentElement) {
      if (getComputedStyle(holder).overflowY === 'visible') continue;
      const edge = holder.getBoundingClientRect();
      [left, top] = [Math.max(left, edge.left), Math.max(top, edge.top)];
      [right, bottom] = [Math.min(right, edge.right), Math.min(bottom, edge.bottom)];
    }
    return { left, top, right, bottom };
  };
  const isShared = (one: Box, other: Box) =>
    Math.min(one.right, other.right) - Math.max(one.left, other.left) > 1 &&
    Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > 1;

  return [...document.querySelectorAll(pressable)].flatMap((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const hitAt = (x: number, y: number) => document.elementFromPoint(left + width * x, top + height * y);
    // Out of sight, scrolled away, covered, or part of a sentence, which gives its links no room.
    if (!element.contains(hitAt(0.5, 0.5)) || getComputedStyle(element).display === 'inline') return [];

    const name = nameOf(element);
    const place = `${name || element.outerHTML.slice(0, 200)} at ${Math.round(left)}, ${Math.round(top)}`;
    const isSmall = (width < 43.5 || height < 43.5) && element.getAttribute('aria-disabled') !== 'true';
    /** A button that lies on a card takes its touches on purpose. */
    const isOnTop = (other: DOMRect) =>
      other.left >= left && other.right <= left + width && other.top >= top && other.bottom <= top + height;
    const intruder = [0.1, 0.9]
      .flatMap((x) => [hitAt(x, 0.1), hitAt(x, 0.9)])
      .find(
        (hit) =>
          hit?.hasAttribute('data-reach') &&
          !element.contains(hit) &&
          !isOnTop(hit.parentElement!.getBoundingClientRect()),
      );
    const reach = getSeenBox(element.querySelector('[data-reach]') ?? element);
    // Not a small button within a larger one, whose touches it takes on purpose.
    const isWithin = (other: DOMRect) =>
      other.left <= left && other.right >= left + width && other.top <= top && other.bottom >= top + height;
    const rivals = seen.filter(
      (other) => !isWithin(other.element.getBoundingClientRect()) && isShared(other.reach, reach),
    );
    seen.push({ element, place, reach });
    return [
      ...rivals.map((other) => `fights for touches with ${other.place}: ${place}`),
      ...(name ? [] : [`no name: ${place}`]),
      ...(isSmall && !element.querySelector('[data-reach]') ? [`hard to hit: ${place}`] : []),
      ...(intruder ? [`covered by the reach of "${nameOf(intruder.parentElement!)}": ${place}`] : []),
    ];
  });
};

/** Everything to press has a name, is large enough for a finger, and does not reach over its neighbour. */
export const findPressFaults = (page: Page): Promise<string[]> =>
  page.isClosed() ? Promise.resolve([]) : page.evaluate(findFaults);
