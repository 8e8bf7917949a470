/*
 * Collects one coupon code and dispatches its redemption. The code comes either from the camera by
 * way of check, or from the typing screen by way of the route parameters, and both ways end in the
 * same state. While that state is undefined the camera scans; once it is set, the next button
 * redeems it.
 */
import { useState } from 'react';

import { navigateLoyaltyShopkeeperEnterQRCode } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { LoyaltyShopkeeperCameraScreen } from '../components/LoyaltyShopkeeperCameraScreen';
import { useCouponCheck } from '../components/useCouponCheck';
import { redeemCoupon } from '../store/customerCoupons';

/** Takes a customer's coupon: its code is read or typed, checked, and redeemed. */
const LoyaltyShopkeeperRedeemCameraScreen = () => {
  const { redeem, couponCode } = useScreenParams<'LoyaltyShopkeeperRedeemCamera'>();
  const dispatch = useAppDispatch();
  const text = useText();
  /** The code that can be redeemed. */
  const [code, setCode] = useState<string>();
  // Looking ends as soon as a code is set, so the hook ignores whatever the camera reads after
  // that.
  const check = useCouponCheck('redeem', code === undefined);

  // Each typed code comes with a result of its own.
  const [taken, setTaken] = useState<object>();
  // Results are compared by identity during the render. Storing the new one makes the condition
  // false on the next pass, which keeps this from looping and from taking the same result twice.
  // The typed code replaces one that was set before.
  if (redeem && redeem !== taken) {
    setTaken(redeem);
    if (couponCode) setCode(couponCode);
  }

  return (
    <LoyaltyShopkeeperCameraScreen
      headerBarTitle={text('loyalty_shopkeeper_redeem_camera_screen_header_bar')}
      onEnterCodePress={() =>
        dispatch(
          checkNetworkConnection(() => navigateLoyaltyShopkeeperEnterQRCode({ navRouteParamAfterFlow: 'redeem' })),
        )
      }
      onNextPress={() => code && void dispatch(redeemCoupon(code))}
      onQRCodeScan={(read) => void check(read, setCode)}
      scanLabel={text('loyalty_shopkeeper_redeem_camera_screen_scan_label')}
      state={code === undefined ? 'scan' : 'validated'}
    />
  );
};

export default LoyaltyShopkeeperRedeemCameraScreen;
