/*
 * Shows a label in capitals and below it the date and hour of the draw, taken from the coupon and
 * formatted for display. Both stand in one SpokenAsOne, so that label and date stay together.
 */
import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { textStyles } from '@/constants/textStyles';
import { getDateHourFormatted, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import type { UserLoyaltyCoupon } from '@/store/user/userRecords';

/** When the prize is drawn that the coupon takes part in. */
export const LoyaltyCouponDetailsPrizeDrawView = ({ data }: { data: UserLoyaltyCoupon }) => {
  const text = useText();
  // The date takes the theme's action colour from the store and changes with the configuration.
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);

  // The capitals are a matter of style; the text itself stays as it was written.
  return (
    <SpokenAsOne>
      <AppText style={[textStyles.caption, { textTransform: 'uppercase' }]}>
        {text('loyalty_coupon_details_screen_prize_draw_label')}
      </AppText>
      <AppText style={[textStyles.subject, { color }]}>
        {getDateHourFormatted(data.prizeDrawDate, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT)}
      </AppText>
    </SpokenAsOne>
  );
};
