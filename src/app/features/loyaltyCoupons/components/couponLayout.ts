import { Dimensions } from 'react-native';

export const LOYALTY_COUPON_DETAILS_CONTAINER_HORIZONTAL_PADDING = 20;

/** Of the picture at the head of a coupon, in the window as it is now. */
export const loyaltyCouponDetailsImageHeight = (): number => Dimensions.get('window').width * (323 / 375);
