/*
 * Shows a workshop's price beside a line about its remaining places. Both the colours and the
 * wording depend on the count, and an unknown count is treated like none left.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';

interface WorkshopPriceProps {
  /** Not shown as long as it is not known; an empty one and "0" are free. */
  price?: string;
  /** Places that are left. */
  availableBookings?: number;
}

/**
 * Undefined and 0 both give false, 1 gives true.
 */
export const hasPlacesLeft = (availableBookings?: number): boolean => (availableBookings ?? 0) > 0;

/** What a workshop costs, and how many can still come. */
export const WorkshopPrice = ({ price, availableBookings }: WorkshopPriceProps) => {
  const text = useText();
  const hasPlaces = hasPlacesLeft(availableBookings);
  // The places line takes this colour in either case, the price only when no places are left.
  const color = hasPlaces ? Colors.green70 : Colors.gray70;
  // Compared as text, not as a number; a price such as "12.50" is shown just as it came, as "€
  // 12.50".
  const isFree = price === '' || price === '0';

  return (
    <View style={styles.row}>
      {price !== undefined && (
        <AppText style={[styles.price, !hasPlaces && { color }]}>
          {isFree ? text('quva_workshop_free_label') : `€ ${price}`}
        </AppText>
      )}
      <AppText numberOfLines={1} style={[styles.places, { color }]}>
        {availableBookings
          ? fillPlaceholders(text('quva_personal_shopper_workshop_form_screen_available_bookings'), {
              available_bookings: availableBookings,
            })
          : text('quva_personal_shopper_workshop_form_screen_unavailable_bookings')}
      </AppText>
    </View>
  );
};

/**
 * The places line may shrink, so a long text is cut before it pushes the price out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  price: { ...textStyles.name },
  places: { ...textStyles.caption, flexShrink: 1 },
});
