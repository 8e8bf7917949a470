/*
 * Draws one loyalty coupon as a card with its picture, title and a date. The coupon's type and
 * state choose that date: an active prize-draw coupon shows its draw, the others their last valid
 * day. On the day of the draw the date gives way to a running countdown. The press is passed up
 * with the whole coupon, and an expired card is faded and cannot be pressed.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Shadows } from '@/constants/Shadows';
import { UserLoyaltyCouponState, UserLoyaltyCouponType } from '@/features/loyaltyCoupons/services/loyaltyCouponRecords';
import { dayjs, formatLastDay, getDateHourFormatted, ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT } from '@/services/dates';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';
import type { UserLoyaltyCoupon } from '@/store/user/userRecords';

import { writeTimeLeft } from '../services/writeTimeLeft';

interface CouponProps {
  item: UserLoyaltyCoupon;
}

/**
 * The name completes a text key; the names in use are valid_until, ends_in and prize_draw_in. The
 * hook may be called inside the JSX because it runs unconditionally on each render.
 */
const Caption = ({ name }: { name: string }) => (
  <AppText numberOfLines={1} style={kuporaUserProfileLoyaltyCouponsTabListItemCommonStyles.dateTitleLabel}>
    {useText()(`user_profile_screen_loyalty_coupons_tab_list_item_${name}_label`)}
  </AppText>
);

const KuporaUserProfileLoyaltyCouponsTabListItemValidUntilLabel = ({ item }: CouponProps) => (
  <View>
    <Caption name="valid_until" />
    <AppText numberOfLines={1} style={kuporaUserProfileLoyaltyCouponsTabListItemCommonStyles.dateValueLabel}>
      {formatLastDay(item.couponExpiryDate, ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT)}
    </AppText>
  </View>
);

/**
 * A component of its own so that the ticking useNow(1000) renders just this text again, not the
 * caption or the card with its picture.
 */
const Countdown = ({ end }: { end?: string }) => (
  <AppText
    numberOfLines={1}
    style={[kuporaUserProfileLoyaltyCouponsTabListItemCommonStyles.dateValueLabel, styles.countdown]}
  >
    {writeTimeLeft(end, useNow(1000))}
  </AppText>
);

/** The day of the draw, and on that day the time until then. */
const KuporaUserProfileLoyaltyCouponsTabListItemPrizeDrawInLabel = ({ item }: CouponProps) => {
  // dayjs(undefined) means the present moment, so a coupon without a draw date would count as
  // drawn today; null gives an invalid date, which is the same day as nothing. The calendar day
  // decides, not the hours left: at 23:00 a draw at 01:00 still shows its date, while a draw at
  // 20:00 seen at 08:00 shows the countdown.
  const isToday = dayjs(item.prizeDrawDate ?? null).isSame(useNow(), 'day');
  return (
    <View>
      <Caption name={isToday ? 'ends_in' : 'prize_draw_in'} />
      {isToday ? (
        <Countdown end={item.prizeDrawDate} />
      ) : (
        <AppText numberOfLines={1} style={kuporaUserProfileLoyaltyCouponsTabListItemCommonStyles.dateValueLabel}>
          {getDateHourFormatted(item.prizeDrawDate, ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT)}
        </AppText>
      )}
    </View>
  );
};

interface ListItemProps extends CouponProps {
  onPress: (item: UserLoyaltyCoupon) => void;
}

export const KuporaUserProfileLoyaltyCouponsTabListItem = ({ item, onPress }: ListItemProps) => {
  const { couponType, image, state, title } = item;
  const hasExpired = state === UserLoyaltyCouponState.EXPIRED;
  // Both conditions are needed: once a prize-draw coupon has left the active state, the card shows
  // its expiry date instead.
  const waitsForDraw = couponType === UserLoyaltyCouponType.PRIZE_DRAW && state === UserLoyaltyCouponState.ACTIVE;

  return (
    <PressArea disabled={hasExpired} onPress={() => onPress(item)} style={[styles.card, hasExpired && styles.expired]}>
      <AppImage fit="cover" source={image} style={styles.picture} />
      <View style={styles.texts}>
        <AppText numberOfLines={3} style={styles.title}>
          {title}
        </AppText>
        {waitsForDraw ? (
          <KuporaUserProfileLoyaltyCouponsTabListItemPrizeDrawInLabel item={item} />
        ) : (
          <KuporaUserProfileLoyaltyCouponsTabListItemValidUntilLabel item={item} />
        )}
      </View>
    </PressArea>
  );
};

/**
 * Stands below the components that use it. That works because they read it when they render, after
 * the whole module has run.
 */
const kuporaUserProfileLoyaltyCouponsTabListItemCommonStyles = StyleSheet.create({
  dateTitleLabel: {
    ...fonts.lato.regular,
    fontSize: 10,
    lineHeight: 14,
    color: Colors.dustyGray2,
    textTransform: 'uppercase',
  },
  dateValueLabel: {
    ...fonts.oswald.regular,
    fontSize: 12,
    lineHeight: 18,
    color: Colors.mineShaft1,
    textTransform: 'uppercase',
  },
});

/**
 * The picture's height repeats the card's 120, and it rounds its own left corners by the card's
 * radius of 6; change these values together.
 */
const styles = StyleSheet.create({
  card: { ...Shadows.dp4, height: 120, flexDirection: 'row', borderRadius: 6, backgroundColor: Colors.white1 },
  expired: { opacity: 0.26 },
  picture: { width: 139, height: 120, borderTopLeftRadius: 6, borderBottomLeftRadius: 6 },
  texts: { flex: 1, justifyContent: 'space-between', padding: 10 },
  title: { ...fonts.oswald.regular, fontSize: 16, lineHeight: 20, color: Colors.mineShaft1 },
  countdown: { fontSize: 20, lineHeight: 26, color: Colors.maroonFlush },
});
