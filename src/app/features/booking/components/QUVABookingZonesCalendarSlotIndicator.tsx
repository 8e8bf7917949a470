/*
 * Turns the state of a calendar time into a round mark, and builds the legend from the same mark
 * so that both look alike. Each legend entry wraps a small indicator and adds a translated word.
 * The colour of a selected mark comes from the theme in the store, the others are fixed.
 */
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import type { IndicatorType } from '../services/calendarCells';

interface QUVABookingZonesCalendarSlotIndicatorProps {
  type: IndicatorType;
  size: 'small' | 'large';
}

/**
 * Diameters in layout units; half of one is the border radius, so large gives 24 by 24 with a
 * radius of 12.
 */
const sizes = { small: 16, large: 24 };

/** The round mark of a time in the older calendar. */
export const QUVABookingZonesCalendarSlotIndicator = ({ type, size }: QUVABookingZonesCalendarSlotIndicatorProps) => {
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  const side = sizes[size];
  // The Record type makes the compiler ask for a colour for each indicator type. An available mark
  // is transparent and gets a ring instead. Both types that start with "selected" carry the check,
  // so a choice that is no longer free keeps it on maroon.
  const colors: Record<IndicatorType, string> = {
    available: Colors.transparent,
    unavailable: Colors.maroonFlush,
    selected: actionColor,
    selected_but_unavailable: Colors.maroonFlush,
  };
  return (
    <View
      style={[
        styles.circle,
        { width: side, height: side, borderRadius: side / 2, backgroundColor: colors[type] },
        type === 'available' && styles.ring,
      ]}
    >
      {type.startsWith('selected') && (
        <AppImage source={Images.icCheck} style={styles.check} tintColor={Colors.white1} />
      )}
    </View>
  );
};

/**
 * Leaves out selected_but_unavailable, which is a mix of two entries shown here.
 */
const legend = ['available', 'unavailable', 'selected'] as const;

/** What the marks mean. */
export const QUVABookingZonesCalendarLegend = () => (
  <View style={styles.legend}>
    {legend.map((type) => (
      <QUVABookingZonesCalendarLegendItem key={type} type={type} />
    ))}
  </View>
);

const QUVABookingZonesCalendarLegendItem = ({ type }: { type: IndicatorType }) => {
  const text = useText();
  // Both selected types share one text key, as in
  // "quva_booking_zones_calendar_screen_legend_selected_label".
  const name = type === 'selected_but_unavailable' ? 'selected' : type;
  return (
    <View style={styles.entry}>
      <QUVABookingZonesCalendarSlotIndicator size="small" type={type} />
      <AppText numberOfLines={1} style={textStyles.caption}>
        {text(`quva_booking_zones_calendar_screen_legend_${name}_label`)}
      </AppText>
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  ring: { borderWidth: 1, borderColor: Colors.dustyGray1 },
  check: { width: 8, height: 6 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginHorizontal: 20 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
