import type { Page } from '@playwright/test';

/** Runs in the page: what a finger or a screen reader would miss among the things to press that are in sight. */
const findFaults = () => {
  const pressable = '[role="button"], [role="link"], [role="tab"], [role="checkbox"], [role="radio"], [role="switch"]';
  const nameOf = (element: Element) => element.getAttribute('aria-label') || element.textContent?.trim() || '';

  return [...document.querySelectorAll(pressable)].flatMap((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const hitAt = (x: number, y: number) => document.elementFromPoint(left + width * x, top + height * y);
    // Out of sight, scrolled away, covered, or part of a sentence, which gives its links no room.
    if (!element.contains(hitAt(0.5, 0.5)) || getComputedStyle(element).display === 'inline') return [];

    const name = nameOf(element);
    const place = `${name || element.outerHTML.slice(0, 200)} at ${Math.round(left)}, ${Math.round(top)}`;
    const isSmall = (width < 43.5 || height < 43.5) && element.getAttribute('aria-disabled') !== 'true';
    const intruder = [0.1, 0.9]
      .flatMap((x) => [hitAt(x, 0.1), hitAt(x, 0.9)])
      .find((hit) => hit?.hasAttribute('data-reach') && !element.contains(hit));
    return [
      ...(name ? [] : [`no name: ${place}`]),
      ...(isSmall && !element.querySelector('[data-reach]') ? [`hard to hit: ${place}`] : []),
      ...(intruder ? [`covered by the reach of "${nameOf(intruder.parentElement!)}": ${place}`] : []),
    ];
  });
};

/** Everything to press has a name, is large enough for a finger, and does not reach over its neighbour. */
export const findPressFaults = (page: Page): Promise<string[]> =>
  page.isClosed() ? Promise.resolve([]) : page.evaluate(findFaults);
