/*
 * Draws a coupon as a row with logo, texts and an icon, in one of two forms. The filter of the
 * surrounding list, not the coupon itself, decides: in the archive the row tells when the coupon
 * was claimed and cannot be pressed, elsewhere it tells until when it is valid and hands the
 * coupon to onPress.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { formatLastDay, getDateHourFormatted, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import type { UserCoupon } from '@/store/user/userRecords';

import { type BenefitsFilter, BenefitsFilters } from '../services/benefits';
import { StoreLogo } from './StoreLogo';

interface PromotionWalletListItemProps {
  item: UserCoupon;
  /**
   * Gets the coupon as argument, so a list can share one handler among all rows. A new function at
   * each render would undo the effect of memo.
   */
  onPress: (item: UserCoupon) => void;
  /** The list that it stands in; coupons of the archive are only for looking at. */
  filter: BenefitsFilter;
  /**
   * Read only in the archive; other lists can leave it out.
   */
  claimedAt?: string;
  storeLogo?: string;
  storeName?: string;
  /**
   * Applied after the row's own style, so it can override padding, border or background.
   */
  style?: StyleProp<ViewStyle>;
}

export const PromotionWalletListItem = memo(function PromotionWalletListItem({
  item,
  onPress,
  filter,
  claimedAt,
  storeLogo,
  storeName = '',
  style,
}: PromotionWalletListItemProps) {
  const text = useText();
  // Drives four things at once: whether the row can be pressed, which line stands below the title,
  // the icon and its colour. A new filter value gets the form of an available coupon unless it is
  // handled here.
  const isArchived = filter === BenefitsFilters.ARCHIVE;

  // The title may take three lines, whereas the store's name and the validity are held to one. The
  // archive gets a green check, since the arrow would promise a page that a disabled row does not
  // open.
  return (
    <PressArea disabled={isArchived} onPress={() => onPress(item)} style={[styles.row, style]}>
      <StoreLogo image={storeLogo} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={textStyles.caption}>
          {storeName}
        </AppText>
        <AppText numberOfLines={3} style={textStyles.name}>
          {item.title}
        </AppText>
        {isArchived ? (
          <AppText style={textStyles.caption}>
            {fillPlaceholders(text('deals_and_rewards_promotion_card_claimed_at'), {
              claimed_at: getDateHourFormatted(claimedAt, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT),
            })}
          </AppText>
        ) : (
          <View style={styles.state}>
            <AppText style={styles.available}>{text('deals_and_rewards_screen_reward_available_label')}</AppText>
            <View style={styles.dot} />
            <AppText numberOfLines={1} style={styles.date}>
              {fillPlaceholders(text('deals_and_rewards_promotion_details_screen_valid_until'), {
                validation_date: formatLastDay(item.couponEndDate, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT),
              })}
            </AppText>
          </View>
        )}
      </View>
      <AppImage
        source={isArchived ? Images.icCheck : Images.icArrowForward}
        style={styles.icon}
        tintColor={isArchived ? Colors.green70 : Colors.gray100}
      />
    </PressArea>
  );
});

/**
 * The texts take all the width between logo and icon, which keeps the icons of a list in one
 * column. Only the date shrinks in the state line, so a long date is cut before the availability
 * is.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: gaps.near,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 12,
    backgroundColor: Colors.white1,
  },
  texts: { flex: 1, marginHorizontal: gaps.near },
  state: { flexDirection: 'row', alignItems: 'center' },
  available: { ...textStyles.caption, color: Colors.green70 },
  dot: { width: 3, height: 3, marginHorizontal: 6, borderRadius: 1.5, backgroundColor: Colors.gray50 },
  date: { ...textStyles.caption, flexShrink: 1 },
  icon: { width: 24, height: 24 },
});
