import DateTimePicker, { type DateTimePickerEvent } from '@react-native-community/datetimepicker';

export interface DatePickerProps {
  value: Date;
  minimumDate?: Date;
  /** The latest day that can be chosen. */
  maximumDate?: Date;
  /** The name of a picker that is a field itself. */
  label?: string;
  /** Called without a date when the visitor leaves Android's picker without choosing. */
  onChange: (date?: Date) => void;
}

/** Whether the picker is a field itself, which shows in place of the one that opened it. */
export const isPickerField = false;

/** The phone's own spinner for a day: a window of its own on Android, a part of the screen on iOS. */
export const DatePicker = ({ value, minimumDate, maximumDate, onChange }: DatePickerProps) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    themeVariant="light"
    value={value}
    minimumDate={minimumDate}
    maximumDate={maximumDate}
    onChange={(event: DateTimePickerEvent, date?: Date) => onChange(event.type === 'set' ? date : undefined)}
  />
);
