/*
 * Shows the coupon given in the route parameters: a picture that fades while the page scrolls, the
 * validity, title and conditions, and an action that fits the coupon's state. The scroll offset
 * feeds a value that fades the picture, a second value that tints the close icon, and a flag that
 * switches the header's background. These share one threshold, so they reach their end at the same
 * offset. CouponAction works out the action from the coupon alone and keeps its own state.
 */
import { useState } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { headerBarHeight } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useScreenParams } from '@/navigation/useScreenParams';
import { formatLastDay, ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT } from '@/services/dates';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import type { UserLoyaltyCoupon } from '@/store/user/userRecords';

import {
  LOYALTY_COUPON_DETAILS_CONTAINER_HORIZONTAL_PADDING,
  loyaltyCouponDetailsImageHeight,
} from '../components/couponLayout';
import { ImageOverlay } from '../components/ImageOverlay';
import { LoyaltyActionButton } from '../components/LoyaltyActionButton';
import { LoyaltyCouponDetailsDashedLine } from '../components/LoyaltyCouponDetailsDashedLine';
import { LoyaltyCouponDetailsDotsMask } from '../components/LoyaltyCouponDetailsDotsMask';
import { LoyaltyCouponDetailsPrizeDrawView } from '../components/LoyaltyCouponDetailsPrizeDrawView';
import { LoyaltyCouponDetailsQRCode } from '../components/LoyaltyCouponDetailsQRCode';
import { LoyaltyCouponDetailsValidatedView } from '../components/LoyaltyCouponDetailsValidatedView';
import { UserLoyaltyCouponState, UserLoyaltyCouponType } from '../services/loyaltyCouponRecords';
import { emailCouponCodes } from '../store/emailCouponCodes';

/** A coupon of the loyalty-coupon programme, drawn like a ticket. */
const LoyaltyCouponDetailsScreen = () => {
  const { data } = useScreenParams<'LoyaltyCouponDetails'>();
  const text = useText();
  // Besides giving the width, this hook renders the screen again when the window changes size,
  // which is what makes the image height below get read afresh.
  const { width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // Moved by Animated.event and used for the picture's opacity, on the native side except on the
  // web. The state initializer makes it once, so renders keep the same value and its tie to the
  // scroll view.
  const [scrollY] = useState(() => new Animated.Value(0));
  /** The same for the icon: colours cannot follow the scrolling on the native side. */
  const [iconProgress] = useState(() => new Animated.Value(0));
  // A flag and not the offset itself: setting the same value again changes nothing, so the header
  // switches only when the scrolling crosses the threshold.
  const [isAbovePage, setIsAbovePage] = useState(false);
  // In proportion to the window's width: 375 gives 323, and 750 gives 646.
  const imageHeight = loyaltyCouponDetailsImageHeight();
  /** Where the picture has gone under the header. */
  const threshold = imageHeight - headerBarHeight - top;
  // The draw's view needs both conditions: a prize draw in another state, such as awarded, is
  // shown without it.
  const isDraw = data.state === UserLoyaltyCouponState.ACTIVE && data.couponType === UserLoyaltyCouponType.PRIZE_DRAW;
  // Becomes part of the badge's text key: a state that reads "used" in lower case looks up
  // loyalty_coupon_details_screen_used_label. A missing state leaves that part empty, so the key
  // then has two underscores in a row.
  const state = (data.state ?? '').toLowerCase();

  // Called as the listener next to the mapping to scrollY. An offset equal to the threshold
  // already counts as above the page, which is also where the picture's opacity reaches 0 and the
  // icon turns black.
  const onScroll = ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) => {
    iconProgress.setValue(nativeEvent.contentOffset.y);
    setIsAbovePage(nativeEvent.contentOffset.y >= threshold);
  };

  // The header stands after the scroll view and is positioned absolutely, so it lies over the
  // picture and stays put while the page moves. Clamping holds the opacity and the icon's colour
  // at their end values outside the range, for instance when iOS lets the page be pulled below
  // offset 0.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.alabaster} />
      <Animated.ScrollView
        contentContainerStyle={{ paddingBottom: bottom + gaps.wide }}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          useNativeDriver: Platform.OS !== 'web',
          listener: onScroll,
        })}
        overScrollMode="never"
        scrollEventThrottle={1}
      >
        <Animated.View
          style={{
            opacity: scrollY.interpolate({ inputRange: [0, threshold], outputRange: [1, 0], extrapolate: 'clamp' }),
          }}
        >
          <AppImage fit="cover" priority="high" source={data.image} style={{ width, height: imageHeight }} />
          <ImageOverlay />
          <View style={styles.badge}>
            <AppText numberOfLines={1} style={styles.badgeLabel}>
              {text(`loyalty_coupon_details_screen_${state}_label`)}
            </AppText>
          </View>
        </Animated.View>
        <LoyaltyCouponDetailsDotsMask />
        <View style={styles.details}>
          <AppText style={styles.validity}>
            {`${text('loyalty_coupon_details_screen_valid_until_label')} ${formatLastDay(
              data.couponExpiryDate,
              ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT,
            )}`}
          </AppText>
          <AppText accessibilityRole="header" style={textStyles.heading}>
            {data.title}
          </AppText>
          {isDraw && <LoyaltyCouponDetailsPrizeDrawView data={data} />}
          <LoyaltyCouponDetailsDashedLine />
          <CouponAction data={data} />
          <View>
            <AppText style={styles.conditionsTitle}>{text('loyalty_coupon_details_screen_conditions_label')}</AppText>
            <AppText style={textStyles.body}>{data.description}</AppText>
          </View>
        </View>
      </Animated.ScrollView>
      <HeaderBar
        backgroundColor={isAbovePage ? Colors.alabaster : Colors.alabaster_0Pct}
        backIcon={Images.icClose}
        backIconTintColor={iconProgress.interpolate({
          inputRange: [0, threshold],
          outputRange: [Colors.white1, Colors.black],
          extrapolate: 'clamp',
        })}
        style={styles.header}
        title=""
      />
    </View>
  );
};

/**
 * CouponAction and styles are constants defined further down. The screen reads them only while
 * rendering, when the whole module has run; code at the top level up here could not use them yet.
 */
export default LoyaltyCouponDetailsScreen;

/** What can be done with the coupon, if anything. */
const CouponAction = ({ data }: { data: UserLoyaltyCoupon }) => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Lasts as long as this component is mounted: a screen opened anew starts with the button again
  // and not with the code.
  const [couponRevealed, setCouponRevealed] = useState(false);

  // Only an active coupon is also told apart by its type. A state without a case, or none at all,
  // shows no action.
  switch (data.state) {
    case UserLoyaltyCouponState.ACTIVE:
      // A draw has no code to show at the counter; the same two conditions make isDraw true in the
      // screen, which shows the draw's own view instead.
      if (data.couponType === UserLoyaltyCouponType.PRIZE_DRAW) return null;
      // The first press swaps the button for the QR code, and nothing here turns it back.
      return couponRevealed ? (
        <LoyaltyCouponDetailsQRCode couponCode={data.couponCode} />
      ) : (
        <LoyaltyActionButton
          label={text('loyalty_coupon_details_screen_use_coupon_button')}
          onPress={() => setCouponRevealed(true)}
        />
      );
    // The thunk is given the whole coupon and not just its code. The styles make the button look
    // like an underlined link on a transparent ground.
    case UserLoyaltyCouponState.AWARDED:
      return (
        <LoyaltyActionButton
          label={text('loyalty_coupon_details_screen_send_coupon_codes_button')}
          labelStyle={styles.linkLabel}
          onPress={() => dispatch(emailCouponCodes(data))}
          style={styles.link}
        />
      );
    case UserLoyaltyCouponState.USED:
      return <LoyaltyCouponDetailsValidatedView />;
    default:
      return null;
  }
};

/**
 * The badge starts at the left edge, so only its right corners are rounded, by 17, half of its
 * height of 34. It grows with its label from 91 up to the full width, where the single line is cut
 * off.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.alabaster },
  // The close icon stands at the right end.
  header: { position: 'absolute', top: 0, right: 0, left: 0, flexDirection: 'row-reverse', borderBottomWidth: 0 },
  badge: {
    position: 'absolute',
    bottom: 45,
    left: 0,
    justifyContent: 'center',
    minWidth: 91,
    maxWidth: '100%',
    height: 34,
    paddingHorizontal: 16,
    borderTopRightRadius: 17,
    borderBottomRightRadius: 17,
    backgroundColor: Colors.white1_64Pct,
  },
  badgeLabel: { ...textStyles.caption, ...fonts.lato.bold, color: Colors.mineShaft1, textTransform: 'uppercase' },
  details: {
    gap: gaps.normal,
    paddingTop: gaps.wide,
    paddingHorizontal: LOYALTY_COUPON_DETAILS_CONTAINER_HORIZONTAL_PADDING,
  },
  validity: { ...textStyles.caption, textTransform: 'uppercase' },
  conditionsTitle: { ...textStyles.name, marginBottom: 4, textTransform: 'uppercase' },
  link: { backgroundColor: Colors.transparent },
  linkLabel: { color: Colors.mineShaft1, textDecorationLine: 'underline' },
});
