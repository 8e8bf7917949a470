/*
 * Draws a number in a pill filled with the theme's two gradient colours. The number comes from the
 * caller, and only the colours are read from the store. The whole block ignores touches, so it
 * never takes a press itself.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { ACTIVE_SERVICES_ITEM_HEIGHT } from './ActiveServicesItem';

/** How many of a service are in use, at the end of its row. */
export const ActiveServicesItemCountIndicator = ({ value }: { value: number }) => {
  const theme = useAppSelector(ConfigSelectors.themeConfig);
  return (
    <View pointerEvents="none" style={styles.block}>
      <LinearGradient colors={[theme.gradient_top_color, theme.gradient_bottom_color]} style={styles.pill}>
        <AppText numberOfLines={1} style={styles.value}>
          {value}
        </AppText>
      </LinearGradient>
    </View>
  );
};

/**
 * The block is as high as a row, which centres the pill in it. The radius of 12 is half the height
 * of 24, so a text up to 12 wide (24 less 6 on either side) gives a circle, and a longer number
 * stretches it.
 */
const styles = StyleSheet.create({
  block: { width: 56, height: ACTIVE_SERVICES_ITEM_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  pill: {
    minWidth: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 12,
  },
  value: { ...fonts.lato.bold, fontSize: 14, color: Colors.white1 },
});
