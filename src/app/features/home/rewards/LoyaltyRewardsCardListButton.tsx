/*
 * Draws a raised white row with a picture, a label and an arrow, and hands the press to its
 * parent, which decides where it leads. Its height comes from the shared card sizes, because
 * LoyaltyRewardsCardList adds the same constant to the height of its box.
 */
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { useText } from '@/services/useText';

import { LOYALTY_REWARDS_CARD_LIST_BUTTON_HEIGHT } from './loyaltyRewardsCardSizes';

/** Leads to the visitor's own rewards. */
export const LoyaltyRewardsCardListButton = ({ onPress }: { onPress: () => void }) => {
  const text = useText();

  return (
    <PressArea onPress={onPress} style={[styles.row, Shadows.dp4]}>
      <AppImage contentPosition="bottom" source={Images.imgMyLoyaltyRewards} style={styles.picture} />
      <AppText numberOfLines={2} style={styles.label}>
        {text('loyalty_rewards_card_list_button')}
      </AppText>
      <AppImage source={Images.icArrowNext} style={styles.arrow} tintColor={Colors.mineShaft1} />
    </PressArea>
  );
};

/**
 * The label takes what the picture and arrow leave. In a window of 390 the row is 390 - 2 * 20 =
 * 350 wide; less 101 for the picture and 9 + 2 * 32 = 73 for the arrow, 176 remain for the text.
 * The picture is aligned to the end, so it stands on the lower edge while label and arrow are
 * centred.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: LOYALTY_REWARDS_CARD_LIST_BUTTON_HEIGHT,
    marginHorizontal: 20,
    borderRadius: 6,
    backgroundColor: Colors.white1,
  },
  picture: { alignSelf: 'flex-end', width: 101, height: 57 },
  label: { ...fonts.oswald.regular, flex: 1, fontSize: 16, color: Colors.mineShaft1 },
  arrow: { width: 9, height: 11, marginHorizontal: 32 },
});
