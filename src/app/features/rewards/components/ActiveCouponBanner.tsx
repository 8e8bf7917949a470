/*
 * Shows the coupon in use as a pressable item and renders nothing without one. A press hands the
 * coupon, together with its codes and time of use, to the screen that displays the code.
 */
import { navigatePromotionQRCodeScan } from '@/navigation/navigate';
import type { UserCoupon } from '@/store/user/userRecords';

import { PromotionActiveItem } from './PromotionActiveItem';

interface ActiveCouponBannerProps {
  activeCoupon?: UserCoupon;
}

/** Leads back to the code of the coupon in use. */
export const ActiveCouponBanner = ({ activeCoupon }: ActiveCouponBannerProps) => {
  const showCode = () => {
    // Hooks the type down to a real coupon; without one there is no item to press either.
    if (!activeCoupon) return;
    const { code, externalCode, externalCodeImageUrl, useRewardDateTime } = activeCoupon;
    navigatePromotionQRCodeScan({
      data: activeCoupon,
      code,
      externalCode,
      useRewardDateTime,
      externalCouponImage: externalCodeImageUrl,
    });
  };

  return activeCoupon ? <PromotionActiveItem item={activeCoupon} onPress={showCode} /> : null;
};
