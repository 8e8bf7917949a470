/*
 * Takes a typed coupon code, has it checked, and hands the code and the result to a camera screen
 * as route parameters. The name in this screen's own parameters decides which camera that is and
 * under which key the result travels. When the check gives no result the screen stays open with
 * the code still in the field.
 */
import { useState } from 'react';

import { FormInput } from '@/components/form/underlinedField';
import { navigateLoyaltyShopkeeperRedeemCamera, navigateLoyaltyShopkeeperSwapCamera } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { StaffForm } from '../components/StaffForm';
import { checkCoupon, tellOfEqualCodes } from '../store/customerCoupons';

/** For a code that the camera cannot read. A good one goes back to the camera's screen. */
const LoyaltyShopkeeperEnterQRCodeScreen = () => {
  const { navRouteParamAfterFlow: name, firstCouponCode } = useScreenParams<'LoyaltyShopkeeperEnterQRCode'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const [couponCode, setCouponCode] = useState('');

  const check = async () => {
    // Equal codes are turned down before any check. For 'swap1' no first code is passed, so the
    // comparison fails and the check goes ahead; for 'swap2' with a first code of A, typing A ends
    // here.
    if (name !== 'redeem' && couponCode === firstCouponCode) {
      dispatch(tellOfEqualCodes());
      return;
    }
    const result = await dispatch(checkCoupon(couponCode, name === 'redeem' ? 'redeem' : 'swap'));
    if (!result) return;
    // The computed key makes { swap2: result, couponCode } out of 'swap2', and the swap screen
    // tells by that key which of its codes was typed.
    if (name === 'redeem') navigateLoyaltyShopkeeperRedeemCamera({ redeem: result, couponCode });
    else navigateLoyaltyShopkeeperSwapCamera({ [name]: result, couponCode });
  };

  return (
    <StaffForm
      buttonLabel={text('loyalty_shopkeeper_enter_qr_code_screen_next_button')}
      description={text('loyalty_shopkeeper_enter_qr_code_screen_description_label')}
      isFilled={couponCode !== ''}
      onSubmit={() => void check()}
      title={text('loyalty_shopkeeper_enter_qr_code_screen_title_label')}
    >
      <FormInput
        autoCapitalize="none"
        autoCorrect={false}
        hint={text('loyalty_shopkeeper_enter_qr_code_screen_qr_code_input_hint')}
        onChangeText={setCouponCode}
        returnKeyType="done"
        value={couponCode}
      />
    </StaffForm>
  );
};

export default LoyaltyShopkeeperEnterQRCodeScreen;
