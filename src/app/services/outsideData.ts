import { reportFailure } from '@/platform/reportFailure';

/**
 * Readers for what comes from outside: back ends, the remote configuration, links, files. Their types tell what should
 * come; one entry or field of another kind must not take a screen down, nor be stored and do so for good.
 */

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A text as it is, a number as text; anything else counts as absent. */
export const readText = (value: unknown): string | undefined =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

/** A number, also one that was sent as text; anything else counts as absent. */
export const readNumber = (value: unknown): number | undefined => {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
};

/** What a back end may send where a list should be; the content site sends false for an empty one. */
type ListField<Entry> = readonly Entry[] | false | '' | null | undefined;

const entriesOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** The texts of a list within a record; none when there is no list. */
export const readTexts = (value: unknown): string[] => entriesOf(value).flatMap((entry) => readText(entry) ?? []);

/** The records of a list within a record, without entries that are none; none when there is no list. */
export const readRecords = <Entry>(value: ListField<Entry>): NonNullable<Entry>[] =>
  entriesOf(value).filter(isRecord) as NonNullable<Entry>[];

/**
 * Maps the records of an answer that is a list. Entries that are no record or cannot be mapped are left out. Fails when
 * there is no list, and when none of its records can be mapped: that is no empty list.
 */
export const mapRecords = <Entry, Model>(
  answer: readonly Entry[],
  map: (entry: NonNullable<Entry>) => Model,
): Model[] => {
  if (!Array.isArray(answer)) throw new TypeError('The answer is no list.');
  const failures: unknown[] = [];
  const models = readRecords<Entry>(answer).flatMap((entry) => {
    try {
      return [map(entry)];
    } catch (failure) {
      failures.push(failure);
      return [];
    }
  });
  if (failures.length && !models.length) throw failures[0];
  if (failures.length) reportFailure(`Reading ${failures.length} of ${answer.length} records`, failures[0]);
  return models;
};
