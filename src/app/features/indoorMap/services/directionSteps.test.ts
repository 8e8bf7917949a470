/*
 * Runs map instructions through the text and icon functions together, so that each row shows what
 * one step yields in both, and then checks the rounding of distances. The rows cover known steps,
 * a floor that is not in the list, and steps for which there is no text or no icon.
 */
import { Images } from '@/constants/Images';
import type { MapInstruction } from '@/platform/indoorMap/mapRecords';

import { getStepDistance, getStepIcon, getStepText } from './directionSteps';

/**
 * TAKEVORTEX_STAIRS_UP is absent, so the row with stairs expects an empty text although its icon
 * is found.
 */
const texts = {
  DEPARTURE: 'From {location}',
  ARRIVAL: 'At {location}',
  TAKEVORTEX: 'To {floor}',
  TAKEVORTEX_ELEVATOR_UP: 'Lift up to {floor}',
  TURN_SLIGHTLEFT: 'Slightly left',
};
/**
 * Floor '1' is the only one, so a step to floor '9' leaves its placeholder empty and reads 'To '.
 */
const names = { startName: 'A', destinationName: 'B', maps: [{ id: '1', name: 'Piso 1', elevation: 1 }] };
const up = { type: 'TakeVortex', direction: 'up', toMap: { id: '1' } };

it.each<[string, MapInstruction, number | undefined]>([
  ['From A', { action: { type: 'Departure' } }, Images.icMapDeparture],
  ['At B', { action: { type: 'Arrival' } }, Images.icMapArrival],
  ['Lift up to Piso 1', { action: up, atLocation: { type: 'elevator' } }, Images.icMapElevator],
  ['', { action: up, atLocation: { type: 'stairs' } }, Images.icMapEscalator],
  ['To Piso 1', { action: up, atLocation: { type: 'ramp' } }, Images.icMapStraight],
  ['To ', { action: { ...up, toMap: { id: '9' } } }, Images.icMapStraight],
  ['Slightly left', { action: { type: 'Turn', bearing: 'SlightLeft' } }, Images.icMapSlightLeft],
  ['', { action: { type: 'Turn', bearing: 'Back' } }, undefined],
  ['', { action: { type: 'ExitVortex' } }, undefined],
  ['', {}, undefined],
])('tells "%s"', (expected, step, icon) => {
  expect(getStepText(step, texts, names)).toBe(expected);
  expect(getStepIcon(step)).toBe(icon);
});

it('tells whole metres, and none for what is at hand', () => {
  // Rounding decides: 0.4 becomes 0 and gives no text, 0.5 becomes 1 and 12.5 becomes 13.
  const distances = [undefined, 0.4, 0.5, 12.5].map((distance) => getStepDistance({ distance }, '{distance} m'));
  expect(distances).toEqual(['', '', '1 m', '13 m']);
});
