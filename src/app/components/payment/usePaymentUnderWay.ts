import { useEffect } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { paymentsUnderWay } from '@/services/paymentsUnderWay';

/** Keeps questions that can wait away from a visitor who pays, for as long as that is what the screen shows. */
export const usePaymentUnderWay = (): void => {
  const hasFocus = useHasFocus();
  useEffect(() => (hasFocus ? paymentsUnderWay.begin() : undefined), [hasFocus]);
};
