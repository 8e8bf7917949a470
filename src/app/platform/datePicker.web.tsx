import { type ChangeEvent, type KeyboardEvent, useEffect, useRef, useState } from 'react';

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

export const isPickerField = true;

/**
 * The browser's own date field. A click in its calendar tells the day at once; a day that is typed passes through many
 * others on its way and is told when the visitor leaves the field.
 */
export const DatePicker = ({ value, minimumDate, maximumDate, label, onChange }: DatePickerProps) => {
  const field = useRef<HTMLInputElement>(null);
  const isTyping = useRef(false);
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

  /** The limits of the field hold only for its calendar. */
  const tell = (day: string) => {
    const date = toDate(day);
    const isAllowed = (!earliest || day >= earliest) && (!latest || day <= latest);
    if (date && isAllowed) onChange(date);
    return date && isAllowed;
  };

  const handleChange = (event: ChangeEvent<HTMLInputElement>) => {
    setText(event.target.value);
    if (!isTyping.current) {
      tell(event.target.value);
    }
  };

  const handleKey = (event: KeyboardEvent<HTMLInputElement>) => {
    isTyping.current = true;
    if (event.key === 'Enter') {
      tell(text);
    }
  };

  const handleBlur = () => {
    const isTold = isTyping.current && tell(text);
    isTyping.current = false;
    if (!isTold) onChange();
  };

  return (
    <input
      ref={field}
      aria-label={label}
      type="date"
      value={text}
      min={earliest}
      max={latest}
      onBlur={handleBlur}
      onChange={handleChange}
      onKeyDown={handleKey}
      style={style}
      data-testid="date-picker"
    />
  );
};

const style = {
  ...fonts.lato.medium,
  boxSizing: 'border-box',
  width: '100%',
  // As high as the form's own fields.
  height: 60,
  padding: '0 16px',
  border: `1px solid ${Colors.gray20}`,
  borderRadius: 8,
  backgroundColor: Colors.gray0,
  color: Colors.gray90,
  fontSize: 16,
} as const;
