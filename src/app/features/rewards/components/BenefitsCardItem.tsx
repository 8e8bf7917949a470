/*
 * Draws one promotion as a row whose look and pressability follow from four flags: sold out, level
 * not reached, chosen, and choice already made. `findIcon` turns the flags into the icon at the
 * end, and the component derives from them which parts are faint. The row passes its item to
 * `onItemPress` only while none of the three blocking flags is set.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { getDateHourFormatted, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import type { RewardPromotion } from '@/store/dealsAndRewards/rewardRecords';

import { StoreLogo } from './StoreLogo';

interface BenefitsCardItemProps {
  item: RewardPromotion;
  /**
   * Should stay the same function between renders: `memo` compares props by identity, and a new
   * function would draw each row again.
   */
  onItemPress: (item: RewardPromotion) => void;
  /** The level of its reward is not reached. */
  levelBlocked: boolean;
  /** The visitor has a coupon of it, since `claimedAt`. */
  promotionChoosen: boolean;
  /**
   * Read only when `promotionChoosen` is true; otherwise it is not shown.
   */
  claimedAt: string;
  /** The visitor has chosen from this reward, this promotion or another one. */
  maxCouponsPerLevelAchieved: boolean;
  /** Sold out. */
  disable: boolean;
  logoImage?: string;
  storeName?: string;
}

/**
 * The order of the checks decides. A sold-out promotion has no icon unless the visitor chose it,
 * and a lock goes before the check mark, so a chosen promotion on a blocked level shows the lock.
 * Once a choice is made, only the chosen row gets a mark. The arrow is left for rows that none of
 * this applies to.
 */
const findIcon = ({
  disable,
  promotionChoosen,
  levelBlocked,
  maxCouponsPerLevelAchieved,
}: Pick<BenefitsCardItemProps, 'disable' | 'promotionChoosen' | 'levelBlocked' | 'maxCouponsPerLevelAchieved'>) => {
  if (disable && !promotionChoosen) return undefined;
  if (levelBlocked) return Images.icLocked;
  if (maxCouponsPerLevelAchieved) return promotionChoosen ? Images.icCheck : undefined;
  return Images.icArrowForward;
};

/** One of the promotions among which a visitor chooses. */
export const BenefitsCardItem = memo(function BenefitsCardItem({
  item,
  onItemPress,
  logoImage,
  storeName = '',
  claimedAt,
  ...state
}: BenefitsCardItemProps) {
  const { levelBlocked, promotionChoosen, maxCouponsPerLevelAchieved, disable } = state;
  const text = useText();
  const icon = findIcon(state);
  // The choice from this reward fell on another promotion.
  const isPassedOver = maxCouponsPerLevelAchieved && !promotionChoosen;
  // Fades the whole row, whereas `isTitleFaint` fades the title alone. On a blocked level with
  // stock and no choice made, the row stays full while title and lock are faint. Where both apply,
  // the opacities multiply: 0.5 × 0.5 leaves the title at 0.25.
  const isRowFaint = (disable && !promotionChoosen) || (levelBlocked && isPassedOver);
  const isTitleFaint = levelBlocked || isPassedOver;

  // A logo image fades only when the promotion was passed over; without an image, the logo follows
  // the title and is faint on a blocked level too.
  return (
    <PressArea
      disabled={levelBlocked || maxCouponsPerLevelAchieved || disable}
      onPress={() => onItemPress(item)}
      style={[styles.row, isRowFaint && styles.faint]}
    >
      <StoreLogo image={logoImage} isFaint={logoImage ? isPassedOver : isTitleFaint} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.store}>
          {storeName}
        </AppText>
        <AppText numberOfLines={3} style={[styles.title, isTitleFaint && styles.faint]}>
          {item.promotionTitle}
        </AppText>
        {promotionChoosen ? (
          <AppText style={styles.claimed}>
            {fillPlaceholders(text('deals_and_rewards_promotion_card_claimed_at'), {
              claimed_at: getDateHourFormatted(claimedAt, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT),
            })}
          </AppText>
        ) : (
          !disable &&
          !levelBlocked && (
            <AppText style={styles.available}>{text('deals_and_rewards_screen_reward_available_label')}</AppText>
          )
        )}
      </View>
      {icon && (
        <AppImage
          source={icon}
          style={[styles.icon, levelBlocked && styles.faint]}
          tintColor={promotionChoosen ? Colors.green70 : Colors.gray100}
        />
      )}
    </PressArea>
  );
});

/**
 * `faint` is shared by the row, the title and the icon, so a change to it shows in all three.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: gaps.normal },
  faint: { opacity: 0.5 },
  texts: { flex: 1, marginHorizontal: gaps.near },
  store: textStyles.caption,
  title: textStyles.name,
  claimed: { ...textStyles.caption, color: Colors.gray70 },
  available: { ...textStyles.caption, color: Colors.green70 },
  icon: { width: 24, height: 24 },
});
