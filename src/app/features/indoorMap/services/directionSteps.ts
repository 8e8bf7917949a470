/*
 * Turns one route instruction into what a list of directions shows: a text, an icon and a
 * distance, each worked out on its own from the same record. Text and icon both go by the type of
 * the action, and for a change of floor both ask connectionOf what kind of passage it is. A step
 * of another type gets an empty text and no icon.
 */
import { Images } from '@/constants/Images';
import type { MapFloor, MapInstruction } from '@/platform/indoorMap/mapRecords';
import { fillPlaceholders } from '@/services/texts';

interface StepNames {
  startName?: string;
  destinationName?: string;
  maps: MapFloor[];
}

/**
 * Other places, such as 'ramp', count as no connection and get the plain text and the straight
 * icon.
 */
const connections = ['escalator', 'stairs', 'elevator'];

const connectionOf = ({ atLocation }: MapInstruction) =>
  connections.includes(atLocation?.type ?? '') ? atLocation?.type : undefined;

/** The text of a step: the centre's texts are found by what is to be done, in capitals. */
export const getStepText = (
  step: MapInstruction,
  texts: Record<string, string | undefined> | undefined,
  { startName, destinationName, maps }: StepNames,
): string => {
  const { type, bearing, direction, toMap } = step.action ?? {};
  // Joins the parts that are there into the key of a text: TakeVortex, elevator and up become
  // TAKEVORTEX_ELEVATOR_UP, while a turn without a bearing looks up plain TURN.
  const write = (parts: (string | undefined)[], values = {}) =>
    fillPlaceholders(texts?.[parts.filter(Boolean).join('_').toUpperCase()], values);

  switch (type) {
    case 'Departure':
      return write([type], { location: startName });
    case 'Arrival':
      return write([type], { location: destinationName });
    case 'TakeVortex': {
      const connection = connectionOf(step);
      const floor = maps.find(({ id }) => id === toMap?.id)?.name;
      // Without a known connection the direction is left out too, so the key is TAKEVORTEX alone.
      return write(connection ? [type, connection, direction] : [type], { floor });
    }
    case 'Turn':
      return write([type, bearing]);
    default:
      return '';
  }
};

/**
 * A bearing that is not listed here, such as 'Back', finds undefined and so has no icon.
 */
const turnIcons: Record<string, number> = {
  Straight: Images.icMapStraight,
  Left: Images.icMapLeft,
  Right: Images.icMapRight,
  SlightLeft: Images.icMapSlightLeft,
  SlightRight: Images.icMapSlightRight,
};

/** None for a step that this app does not know. */
export const getStepIcon = (step: MapInstruction): number | undefined => {
  // Only the icon takes a missing bearing for straight on; the text has no such default.
  const { type, bearing = 'Straight' } = step.action ?? {};
  switch (type) {
    case 'Departure':
      return Images.icMapDeparture;
    case 'Arrival':
      return Images.icMapArrival;
    case 'TakeVortex': {
      const connection = connectionOf(step);
      if (!connection) return Images.icMapStraight;
      // Stairs share the icon of the escalator.
      return connection === 'elevator' ? Images.icMapElevator : Images.icMapEscalator;
    }
    case 'Turn':
      return turnIcons[bearing];
    default:
      return undefined;
  }
};

/** How far it is to a step; nothing for what is at hand. */
export const getStepDistance = ({ distance = 0 }: MapInstruction, template: string): string => {
  // Rounded before it is compared, so that 0.4 counts as 0 and never reads as '0 m'.
  const metres = Math.round(distance);
  return metres > 0 ? fillPlaceholders(template, { distance: metres }) : '';
};
