/*
 * Tries releases of a sheet with 300 points of content around its middle at 150, and flings just
 * at and just below the limit of 0.5.
 */
import { getFoldTarget } from './foldTarget';

it.each([
  ['beyond the middle it folds', 160, 0, 20, 300],
  ['before the middle it unfolds', 140, 0, 20, 0],
  ['in the very middle it unfolds', 150, 0, 20, 0],
  ['flung up it unfolds', 200, -0.5, -30, 0],
  ['pushed up slowly it folds again', 200, -0.4, -30, 300],
  ['flung down it folds', 100, 0.5, 30, 300],
])('%s', (_what, offset, velocity, travel, expected) => {
  expect(getFoldTarget({ offset, velocity, travel, contentHeight: 300 })).toBe(expected);
});
