import { memo, useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import { DealsAndRewardsActions } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppDispatch } from '@/store/hooks';
import type { UserCoupon } from '@/store/user/userRecords';

import { getCouponMinutes } from '../services/couponRules';
import { BannerBar } from './BannerBar';
import { TimeRing } from './TimeRing';
import { useCouponClock } from './useCouponClock';

interface PromotionActiveItemProps {
  item: UserCoupon;
  onPress: () => void;
  /** In place of the coupon's own. */
  useRewardDateTime?: string;
}

/** A coupon that counts in the shop right now, with the time that is left to show it. */
export const PromotionActiveItem = memo(function PromotionActiveItem({
  item,
  onPress,
  useRewardDateTime = item.useRewardDateTime,
}: PromotionActiveItemProps) {
  const dispatch = useAppDispatch();
  const { isValid, label, passedShare } = useCouponClock(useRewardDateTime, getCouponMinutes(item));
  const isActive = isValid && !item.isRovantaCardPromotion;

  // Status bar and headers of the tabs follow.
  useEffect(() => {
    dispatch(DealsAndRewardsActions.setActiveCoupon(isActive));
  }, [dispatch, isActive]);
  useEffect(
    () => () => {
      dispatch(DealsAndRewardsActions.setActiveCoupon(false));
    },
    [dispatch],
  );

  if (!isValid) return null;
  return (
    <BannerBar
      color={Colors.green50}
      contentColor={Colors.gray100}
      description={item.title}
      onPress={onPress}
      title={item.storeName}
    >
      <TimeRing color={Colors.gray100} passedColor={Colors.gray100} passedOpacity={0.2} share={passedShare} size={26} />
      <AppText style={styles.time}>{label}</AppText>
    </BannerBar>
  );
});

const styles = StyleSheet.create({
  // As wide for every time, so that the ring stands still.
  time: { ...textStyles.name, minWidth: 44, marginLeft: 8, fontVariant: ['tabular-nums'] },
});
