/*
 * Draws a thin bar with a coloured dot, the word for open or closed, and today's hours. All of it
 * is read from the store; if the centre's information is missing and not already on its way, the
 * bar has it requested. It stands in a list or lies over a picture, and its exported height lets
 * LoyaltyRewardsHeroBanner keep its text clear of it.
 */
import { StyleSheet, View } from 'react-native';

import { useMissingData } from '@/components/section/useMissingData';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { StatusDot } from '@/features/footfall/components/StatusDot';
import { requestShoppingInfo } from '@/features/shopping/info/store/requestShoppingInfo';
import { dayjs, TIME_24H_1_FORMAT } from '@/services/dates';
import { useText } from '@/services/useText';
import { useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { ShoppingOpeningHours } from '@/store/shopping/shoppingRecords';
import { ShoppingSelectors } from '@/store/shopping/shoppingSlice';

/**
 * The bar is exactly this high in both forms. The hero banner adds 30 to it for its upper padding,
 * 63 in all.
 */
export const SHOPPING_STATUS_HEIGHT = 33;

interface ShoppingStatusProps {
  /** Laid over the top of a picture instead of standing in the list. */
  isOverlay: boolean;
}

/**
 * The keys must match the activeState values passed to StatusDot below.
 */
const dotColors = { OPEN: Colors.lima, CLOSED: Colors.cardinal };

/** The hour after midnight still belongs to the day: 00:30 is written as 24H30. */
const formatHours = ({ startHour, endHour }: ShoppingOpeningHours): string => {
  // The format kk counts hours from 1 to 24, so midnight is 24 and not 00; the H in brackets is a
  // plain letter. From 10:00 and 00:30 comes '10H00 > 24H30'. If either time cannot be read, the
  // result is an empty string.
  const times = [startHour, endHour].map((hour) => dayjs(hour, TIME_24H_1_FORMAT));
  // Better none than half of them.
  return times.every((time) => time.isValid()) ? times.map((time) => time.format('kk[H]mm')).join(' > ') : '';
};

/** Whether the centre is open, and its hours of today. */
export const ShoppingStatus = ({ isOverlay }: ShoppingStatusProps) => {
  const text = useText();
  const isOpen = useAppSelector(ShoppingSelectors.isOpen);
  const hours = useAppSelector(ShoppingSelectors.openingHours);
  // Asked apart from the hours, since either of them is enough to show the bar's contents.
  const hasInfo = useAppSelector((state) => Boolean(ShoppingSelectors.info(state)));
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.GET_FETCH_SHOPPING_INFO));
  // The loading check keeps the bar from asking again while a request is under way, including one
  // started elsewhere under the same loading type.
  useMissingData(!hasInfo && !isLoading, requestShoppingInfo);

  // The bar itself is drawn even without contents, so its height is taken from the start and
  // nothing moves when the answer comes. Status may be shown without hours, in which case the last
  // text stays empty.
  return (
    <View style={[styles.bar, isOverlay && styles.overlay]}>
      {/* Before the first answer ever, nobody knows; a closed centre would be a guess. */}
      {(hasInfo || hours) && (
        <>
          <StatusDot dotSize={9} states={dotColors} activeState={isOpen ? 'OPEN' : 'CLOSED'} />
          <AppText numberOfLines={1} ellipsizeMode="tail" style={[styles.label, styles.status]}>
            {text(isOpen ? 'shopping_status_open_label' : 'shopping_status_closed_label')}
          </AppText>
          <AppText style={styles.label}>{hours && formatHours(hours)}</AppText>
        </>
      )}
    </View>
  );
};

/**
 * Overlay comes second in the style list, so its half-transparent background replaces the solid
 * one. Only the status may shrink, so a long word is cut short before the hours are.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    height: SHOPPING_STATUS_HEIGHT,
    paddingHorizontal: 16,
    backgroundColor: Colors.mineShaft1,
  },
  overlay: { position: 'absolute', top: 0, right: 0, left: 0, backgroundColor: Colors.mineShaft1_50Pct },
  label: { ...fonts.lato.bold, fontSize: 13, lineHeight: 16, color: Colors.white1 },
  status: { flexShrink: 1, textTransform: 'uppercase', letterSpacing: 3 },
});
