import { useWindowDimensions, View } from 'react-native';

import { SHOPPING_STATUS_HEIGHT, ShoppingStatus } from '@/features/home/visit/ShoppingStatus';

import { LoyaltyRewardsBannerContent } from './LoyaltyRewardsBannerContent';

/** The rewards programme in a square as wide as the window, under the hours of the centre. */
export const LoyaltyRewardsHeroBanner = () => {
  const { width } = useWindowDimensions();

  return (
    <View style={{ width, height: width }}>
      <LoyaltyRewardsBannerContent style={{ width, height: width, paddingTop: SHOPPING_STATUS_HEIGHT + 30 }} />
      <ShoppingStatus isOverlay />
    </View>
  );
};
