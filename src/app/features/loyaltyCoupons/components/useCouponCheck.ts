import { useEffect, useRef } from 'react';

import type { StoreTask } from '@/store/appStore';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { useAppDispatch } from '@/store/hooks';

import { checkCoupon, tellOfEqualCodes } from '../store/customerCoupons';

const isDialogOpen = (): StoreTask<boolean> => (_, getState) => DialogSelectors.isShowingDialog(getState());

/**
 * Checks what the camera reads while it looks for a code. One code at a time; the answer for a code is dropped when
 * another one has been taken meanwhile, such as one that was typed. The second code of a swap must not be `firstCode`.
 */
export const useCouponCheck = (purpose: 'redeem' | 'swap', isScanning: boolean, firstCode?: string) => {
  const dispatch = useAppDispatch();
  const isChecking = useRef(false);
  const isLooking = useRef(isScanning);
  useEffect(() => {
    isLooking.current = isScanning;
  }, [isScanning]);

  return async (code: string, take: (code: string) => void) => {
    if (!isLooking.current || isChecking.current || dispatch(isDialogOpen())) return;
    if (code === firstCode) {
      dispatch(tellOfEqualCodes());
      return;
    }
    isChecking.current = true;
    try {
      const result = await dispatch(checkCoupon(code, purpose));
      if (result && isLooking.current) take(code);
    } finally {
      isChecking.current = false;
    }
  };
};
