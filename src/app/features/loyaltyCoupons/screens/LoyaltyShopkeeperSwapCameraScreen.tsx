/*
 * Collects two coupon codes one after the other and dispatches their swap. Each accepted code
 * stops the scanning; the next button starts it again after the first code and sends both after
 * the second. Scanned codes arrive through check and take, typed ones through the route
 * parameters, and both ways fill the same two states.
 */
import { useState } from 'react';

import { navigateLoyaltyShopkeeperEnterQRCode } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { LoyaltyShopkeeperCameraScreen } from '../components/LoyaltyShopkeeperCameraScreen';
import { useCouponCheck } from '../components/useCouponCheck';
import { swapCoupon } from '../store/customerCoupons';

/** Swaps a customer's coupon for another one: both codes are read or typed, one after the other, and checked. */
const LoyaltyShopkeeperSwapCameraScreen = () => {
  const { swap1, swap2, couponCode } = useScreenParams<'LoyaltyShopkeeperSwapCamera'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const [firstCode, setFirstCode] = useState<string>();
  const [secondCode, setSecondCode] = useState<string>();
  // Cannot be worked out from the codes: with only the first one set, the screen may be pausing on
  // it or already looking for the second.
  const [isScanning, setIsScanning] = useState(true);
  const check = useCouponCheck('swap', isScanning, firstCode);

  // The slot depends on whether there is a first code yet, and the pause that follows keeps a
  // further read from filling the next slot before the button is pressed.
  const take = (code: string) => {
    if (firstCode === undefined) setFirstCode(code);
    else setSecondCode(code);
    setIsScanning(false);
  };

  // Each typed code comes with a result of its own; the results of both stay in the parameters.
  const [taken, setTaken] = useState<{ swap1?: object; swap2?: object }>({});
  // Runs during the render, and storing both results makes the next pass find them equal, which
  // ends it. When A and then B are typed, the second return has the same swap1 and a new swap2, so
  // B becomes the second code.
  if (swap1 !== taken.swap1 || swap2 !== taken.swap2) {
    setTaken({ swap1, swap2 });
    if (couponCode) {
      if (swap1 !== taken.swap1) setFirstCode(couponCode);
      else setSecondCode(couponCode);
      setIsScanning(false);
    }
  }

  // With only the first code set the button resumes the scanning; with both it dispatches the
  // swap, first code first.
  const onNextPress = () => {
    if (firstCode !== undefined && secondCode !== undefined) void dispatch(swapCoupon(firstCode, secondCode));
    else setIsScanning(true);
  };

  // The first code goes along with 'swap2' so that the typing screen can turn down an equal one.
  const onEnterCodePress = () =>
    dispatch(
      checkNetworkConnection(() =>
        navigateLoyaltyShopkeeperEnterQRCode(
          firstCode === undefined
            ? { navRouteParamAfterFlow: 'swap1' }
            : { navRouteParamAfterFlow: 'swap2', firstCouponCode: firstCode },
        ),
      ),
    );

  return (
    <LoyaltyShopkeeperCameraScreen
      headerBarTitle={text('loyalty_shopkeeper_swap_camera_screen_header_bar')}
      onEnterCodePress={onEnterCodePress}
      onNextPress={onNextPress}
      onQRCodeScan={(code) => void check(code, take)}
      scanLabel={text(`loyalty_shopkeeper_swap_camera_screen_scan_${firstCode === undefined ? 1 : 2}_label`)}
      state={isScanning ? 'scan' : 'validated'}
    />
  );
};

export default LoyaltyShopkeeperSwapCameraScreen;
