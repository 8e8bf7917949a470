/*
 * Turns the motive for a store's status into a coloured badge with a translated text. Two looks
 * exist, "open soon" and closed for a time; the configuration affects only the colour of the
 * first.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { StoreOpeningStatusMotive } from '../services/StoreOpeningStatus';

interface StoreOpeningStatusLabelProps {
  /** All but "open_soon" counts as closed for a time. */
  motive?: string;
  /**
   * Applied last, like labelStyle to the text, so a caller can override the colours chosen here.
   */
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** Badge of a store that cannot be visited now. */
export const StoreOpeningStatusLabel = ({ motive, style, labelStyle }: StoreOpeningStatusLabelProps) => {
  const text = useText();
  // A configuration that is not there, or lacks the flag, counts as not highlighted.
  const isHighlighted = useAppSelector(
    (state) => ConfigSelectors.storesConfig(state)?.highlight_open_soon_opening_status_label === true,
  );
  const opensSoon = motive === StoreOpeningStatusMotive.OPEN_SOON;
  // Matters only when the store opens soon: yellow if highlighted, otherwise blue. A closed store
  // is pink either way.
  const openSoonColor = isHighlighted ? Colors.yellow50 : Colors.blue50;

  return (
    <View style={[styles.badge, { backgroundColor: opensSoon ? openSoonColor : Colors.pink10 }, style]}>
      <AppText
        numberOfLines={1}
        style={[styles.label, { color: opensSoon ? Colors.gray100 : Colors.pink60 }, labelStyle]}
      >
        {text(opensSoon ? 'store_opening_status_open_soon_label' : 'store_opening_status_temp_closed_label')}
      </AppText>
    </View>
  );
};

/**
 * The radius is half the height, 22 / 2 = 11, which makes the ends round.
 */
const styles = StyleSheet.create({
  badge: { height: 22, borderRadius: 11, paddingHorizontal: 8, justifyContent: 'center' },
  label: { ...textStyles.badge, letterSpacing: 0.2 },
});
