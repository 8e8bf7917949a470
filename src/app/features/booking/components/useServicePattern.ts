import type { PlaceholderValues } from '@/services/texts';
import { useText } from '@/services/useText';

import type { TextPattern } from '../services/serviceKinds';
import { readPattern } from '../store/formatQUVABookingDetails';

/** Gives a component the texts of the table of services, with names put in. */
export const useServicePattern = () => {
  const text = useText();
  return (pattern: TextPattern | undefined, values: PlaceholderValues) => readPattern(text, pattern, values);
};
