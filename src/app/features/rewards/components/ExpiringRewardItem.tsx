/*
 * Turns the date until which a reward can be chosen into a pressable banner. It compares the date
 * with the time from useNow at each render, and renders nothing without a date or once the date
 * has been reached.
 */
import { memo } from 'react';

import { Colors } from '@/constants/Colors';
import { dayjs, getDateHourFormatted, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import { fillPlaceholders } from '@/services/texts';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';

import { BannerBar } from './BannerBar';

interface ExpiringRewardItemProps {
  /** Until when the reward can be chosen; empty for none. */
  date: string;
  onPress: () => void;
}

export const ExpiringRewardItem = memo(function ExpiringRewardItem({ date, onPress }: ExpiringRewardItemProps) {
  const text = useText();
  const now = useNow();

  // The comparison is strict: at the very moment of the date the banner is already gone.
  if (!date || !dayjs(date).isAfter(now)) return null;
  return (
    <BannerBar
      color={Colors.pink50}
      contentColor={Colors.gray0}
      description={fillPlaceholders(text('expiring_reward_banner_description_label'), {
        expirationDate: getDateHourFormatted(date, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT),
      })}
      onPress={onPress}
      title={text('expiring_reward_banner_title_label')}
    />
  );
});
