import type { ConfigType } from 'dayjs';

import { dayjs } from '@/services/dates';

/** The site keeps its times in UTC. */
export const nowDate = () => dayjs.utc();

/** ISO 8601 in UTC; empty for what is no date. */
export const isoDateString = (value: ConfigType): string => {
  const date = dayjs.utc(value ?? '');
  return date.isValid() ? date.toISOString() : '';
};

/** An absent value, and a text, list or record without elements, become the empty text. */
export const defaultValueToEmpty = <Value>(value: Value): NonNullable<Value> | '' => {
  if (value === undefined || value === null) return '';
  const isEmpty = typeof value === 'string' || typeof value === 'object' ? Object.keys(value).length === 0 : false;
  return isEmpty ? '' : value;
};

/** The site does not always tell numbers from texts, and sends an empty text or false for an empty field. */
export const defaultValueToStringOrUndefined = (value: unknown): string | undefined =>
  value === undefined || value === null || value === false ? undefined : String(value) || undefined;
