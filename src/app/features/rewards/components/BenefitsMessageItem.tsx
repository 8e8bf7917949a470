/*
 * Turns the status of a level's reward into one sentence beside an icon. `writeMessage` picks the
 * text by status and fills in what that status needs: the amount, the level or the days left.
 * Props that the status does not call for are ignored. The box and its icon are drawn even when
 * the sentence is empty.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { fillPlaceholders } from '@/services/texts';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';

import { BenefitsStatus, type BenefitsStatusValue } from '../services/benefits';
import { countDaysLeft } from '../services/rewardStatusRules';

/**
 * `missing` and `level` go into the text as they are, so the caller formats them.
 */
interface BenefitsMessageItemProps {
  status: BenefitsStatusValue;
  /** Euros that are left to spend up to the next level. */
  missing: string;
  /** Number of the level that is looked at. */
  level: string;
  /** Until when its reward can be chosen. */
  expirationDate?: string;
}

/** Today counts as a day, and a day after the end still counts as none. */
const daysText = (expirationDate: string | undefined, now: number): string | undefined => {
  // Adding one makes a count of 0 read as 1 day and a count of -1 as 0 days; at -2 the sum is -1
  // and there is no text. A missing date is treated as a count of 0 and so gives 1 day.
  const days = (expirationDate ? countDaysLeft(expirationDate, now) : 0) + 1;
  return days < 0 ? undefined : ownWords.days(days);
};

/** Tells how the reward of a level stands. */
export const BenefitsMessageItem = memo(function BenefitsMessageItem({
  status,
  missing,
  level,
  expirationDate,
}: BenefitsMessageItemProps) {
  const text = useText();
  const now = useNow();

  // Runs during each render, so the days follow the `now` of that render.
  const writeMessage = (): string => {
    switch (status) {
      case BenefitsStatus.AVAILABLE:
        return text('deals_and_rewards_message_choose_one');
      case BenefitsStatus.MISSING: {
        const amount = fillPlaceholders(text('deals_and_rewards_message_missing'), { missing });
        // The two texts are joined without a space, so one of them has to bring it.
        return `${amount}${text('deals_and_rewards_message_missing_to_unlock_benefits')}`;
      }
      case BenefitsStatus.EXPIRING: {
        const days = daysText(expirationDate, now);
        // Too long after the end there are no days to name, and the message stays empty instead of
        // showing a negative number.
        return days ? fillPlaceholders(text('deals_and_rewards_message_select_before_expire'), { days }) : '';
      }
      case BenefitsStatus.BLOCKED:
        return fillPlaceholders(text('deals_and_rewards_message_unlock_level'), { level });
      case BenefitsStatus.CHOOSEN:
        return text('deals_and_rewards_message_benefit_already_choosen');
      case BenefitsStatus.INVALID:
        return text('deals_and_rewards_message_benefit_invalid');
      // A status without a case of its own gives an empty message.
      default:
        return '';
    }
  };

  return (
    <View style={styles.box}>
      <AppImage source={Images.icError} style={styles.icon} tintColor={Colors.pink60} />
      <AppText style={styles.text}>{writeMessage()}</AppText>
    </View>
  );
});

/**
 * `flex: 1` on the text makes a long message wrap beside the icon instead of running out of the
 * box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: gaps.near,
    borderRadius: 12,
    backgroundColor: Colors.pink10,
  },
  icon: { width: 20, height: 20, marginRight: gaps.tight },
  text: { ...textStyles.label, flex: 1, color: Colors.gray100 },
});
