import { type ChangeEvent, useEffect, useRef, useState } from 'react';

import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';

import type { DatePickerProps } from './datePicker';

const toText = (date: Date): string =>
  [String(date.getFullYear()).padStart(4, '0'), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');

const toDate = (text: string): Date | undefined => {
  const [year, month, day] = text.split('-').map(Number);
  return year && month && day ? new Date(year, month - 1, day) : undefined;
};

/** The browser's own date field. It may hold half a date while one is typed; only whole ones are told. */
export const DatePicker = ({ value, minimumDate, maximumDate, onChange }: DatePickerProps) => {
  const field = useRef<HTMLInputElement>(null);
  const [text, setText] = useState(() => toText(value));
  const [earliest, latest] = [minimumDate && toText(minimumDate), maximumDate && toText(maximumDate)];

  useEffect(() => {
    field.current?.focus();
    try {
      field.current?.showPicker();
    } catch {
      // Not every browser lets a page open the calendar; the field itself is there.
    }
  }, []);

  const handleChange = (event: ChangeEvent<HTMLInputElement>) => {
    const typed = event.target.value;
    setText(typed);
    const date = toDate(typed);
    // A typed year passes through 0001 and 0019 on its way to 1985, and the limits hold only for the calendar.
    if (date && date.getFullYear() >= 1900 && (!earliest || typed >= earliest) && (!latest || typed <= latest)) {
      onChange(date);
    }
  };

  return (
    <input
      ref={field}
      type="date"
      value={text}
      min={earliest}
      max={latest}
      onChange={handleChange}
      style={style}
      data-testid="date-picker"
    />
  );
};

const style = {
  ...fonts.lato.medium,
  boxSizing: 'border-box',
  width: '100%',
  height: 48,
  padding: '0 16px',
  border: `1px solid ${Colors.gray20}`,
  borderRadius: 8,
  backgroundColor: Colors.gray0,
  color: Colors.gray90,
  fontSize: 16,
} as const;
