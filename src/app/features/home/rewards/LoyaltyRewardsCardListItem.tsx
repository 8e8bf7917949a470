/*
 * Draws one reward as a card of fixed size: its picture on top, then the day it expires and its
 * title. It keeps no state and loads nothing; the reward comes from the list, which relies on the
 * same width and height constants to lay out its row.
 */
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Shadows } from '@/constants/Shadows';
import type { LoyaltyReward } from '@/features/loyaltyCoupons/services/kuporaService';
import { getDateHourFormatted, ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT } from '@/services/dates';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';

import { LOYALTY_REWARDS_CARD_LIST_ITEM_HEIGHT, LOYALTY_REWARDS_CARD_LIST_ITEM_WIDTH } from './loyaltyRewardsCardSizes';

export const LoyaltyRewardsCardListItem = ({ item }: { item: LoyaltyReward }) => {
  const text = useText();

  // The expiry label is a sentence with a place for the date, so a translation can put the date
  // where its language wants it. Both texts are cut after a set number of lines, because the card
  // cannot grow.
  return (
    <SpokenAsOne style={[styles.card, Shadows.dp4]}>
      <AppImage fit="cover" source={item.image} style={styles.picture} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.expiry}>
          {fillPlaceholders(text('loyalty_rewards_card_list_item_expiry_date_label'), {
            date: getDateHourFormatted(item.endDate, ISO8601_COMPLETE_DATE_LOCAL_3_FORMAT),
          })}
        </AppText>
        <AppText numberOfLines={3} style={styles.title}>
          {item.title}
        </AppText>
      </View>
    </SpokenAsOne>
  );
};

/**
 * The card does not clip what is in it, so the picture repeats the radius of 6 on its upper
 * corners; otherwise square corners would stick out. Below the 179 of the picture, full texts take
 * 20 + 16 + 10 + 3 * 18 + 20 = 120.
 */
const styles = StyleSheet.create({
  card: {
    width: LOYALTY_REWARDS_CARD_LIST_ITEM_WIDTH,
    height: LOYALTY_REWARDS_CARD_LIST_ITEM_HEIGHT,
    borderRadius: 6,
    backgroundColor: Colors.white1,
  },
  picture: {
    width: LOYALTY_REWARDS_CARD_LIST_ITEM_WIDTH,
    height: 179,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
  },
  texts: { padding: 20 },
  expiry: { ...fonts.lato.regular, fontSize: 10, lineHeight: 16, color: Colors.gray80, textTransform: 'uppercase' },
  title: { ...fonts.oswald.regular, marginTop: 10, fontSize: 16, lineHeight: 18, color: Colors.mineShaft1 },
});
