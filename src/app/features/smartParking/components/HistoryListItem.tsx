/*
 * Draws one stay as a tile that can be pressed, with plate, day and duration above and payment
 * state and price below. `getPaymentLook` turns the session into a set of colours and a label key,
 * and the describing functions make the texts. That leaves the component to decide on the layout
 * and on whether a second price shows. A press hands the whole session back to the caller.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { speakPrices, SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';

import {
  describeAmount,
  describeDay,
  describeDuration,
  describeFullPrice,
  getPaymentLook,
} from '../services/sessionTexts';

interface HistoryListItemProps {
  item: ParkingSession;
  onPress: (session: ParkingSession) => void;
  /** As wide as the screen, instead of two side by side. */
  big?: boolean;
  /**
   * Comes last in the style list, so it can override even the computed width.
   */
  style?: StyleProp<ViewStyle>;
}

/** A stay that is over, in short. */
export const HistoryListItem = ({ item, onPress, big = false, style }: HistoryListItemProps) => {
  const text = useText();
  // Read through the hook so that the tile's width follows a rotation or a resized window.
  const { width } = useWindowDimensions();
  const look = getPaymentLook(item);
  // When this is empty there is nothing to cross out: the amount stands alone and no spoken label
  // is built.
  const fullPrice = describeFullPrice(item);

  // At 390 wide a big tile is 358, which leaves 16 on each side. A small one is 173, and two of
  // them leave 44 for the margins and the gap.
  return (
    <PressArea
      onPress={() => onPress(item)}
      style={[styles.tile, { width: big ? width - 32 : width / 2 - 22, borderColor: look.border }, style]}
    >
      <View style={[styles.upper, { borderBottomColor: look.border }]}>
        <View style={styles.texts}>
          <AppText numberOfLines={1} style={[textStyles.name, { color: look.plate }]}>
            {item.licensePlate}
          </AppText>
          <AppText numberOfLines={1} style={styles.time}>
            {describeDay(item)}
            <AppText style={styles.dot}> • </AppText>
            {describeDuration(item)}
          </AppText>
        </View>
        <AppImage source={Images.icArrowForward} style={styles.arrow} tintColor={Colors.gray100} />
      </View>
      <View style={[styles.lower, { backgroundColor: look.footer }]}>
        <AppText numberOfLines={1} style={styles.state}>
          {text(look.labelKey)}
        </AppText>
        <SpokenAsOne
          isInButton
          label={fullPrice ? speakPrices(fullPrice, describeAmount(item)) : undefined}
          style={styles.prices}
        >
          {!!fullPrice && <AppText style={styles.fullPrice}>{fullPrice}</AppText>}
          <AppText style={[styles.amount, { color: look.amount }]}>{describeAmount(item)}</AppText>
        </SpokenAsOne>
      </View>
    </PressArea>
  );
};

/**
 * The footer lies inside a border 1 wide, so its lower corners use 12 - 1 = 11 to follow the inner
 * curve. With square corners its background would paint over the round ones of the tile.
 */
const radius = 12;

const styles = StyleSheet.create({
  tile: { height: 86, borderWidth: 1, borderRadius: radius, backgroundColor: Colors.white1, ...Shadows.dp2 },
  upper: { flex: 65, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, borderBottomWidth: 1 },
  texts: { flex: 1 },
  time: textStyles.caption,
  dot: { color: Colors.gray50 },
  arrow: { width: 16, height: 16, marginLeft: 8 },
  lower: {
    flex: 35,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderBottomLeftRadius: radius - 1,
    borderBottomRightRadius: radius - 1,
  },
  state: { ...textStyles.badge, ...fonts.lato.bold, flex: 1, color: Colors.gray80 },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fullPrice: { ...textStyles.badge, color: Colors.gray50, textDecorationLine: 'line-through' },
  amount: textStyles.name,
});
