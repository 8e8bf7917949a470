/*
 * Stacks four layers in a box of the full window width: picture, coloured gradient, label and
 * opening status. Later children are drawn over earlier ones, so their order matters. The picture
 * and the gradient fill the box absolutely, which leaves the label and the status alone in the
 * centred layout.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { ShoppingStatus } from '../visit/ShoppingStatus';

/** The centre in one picture, and whether it is open. */
export const HeroBanner = () => {
  const text = useText();
  const { width } = useWindowDimensions();
  const theme = useAppSelector(ConfigSelectors.themeConfig);
  const picture = useStorageUrl(useAppSelector(ConfigSelectors.generalConfig)?.shopping_storage_image_url);

  // The gradient's points hold just for this ratio of two to one. With width 2 and height 1,
  // `angledGradient` gives a length of 2.12 at 315 degrees, so the start lies 0.75 / 2 = 0.375
  // right of the centre and 0.75 / 1 below it: 0.875 and 1.25. Another height needs new points.
  return (
    <View style={[styles.banner, { height: width / 2 }]}>
      <AppImage source={picture} fit="cover" priority="high" style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={[theme.gradient_top_color, theme.gradient_bottom_color]}
        // 315 degrees in a box that is twice as wide as high
        start={{ x: 0.875, y: 1.25 }}
        end={{ x: 0.125, y: -0.25 }}
        style={[StyleSheet.absoluteFill, styles.gradient]}
      />
      <AppText numberOfLines={3} ellipsizeMode="tail" style={styles.label}>
        {text('hero_banner_label')}
      </AppText>
      <ShoppingStatus isOverlay />
    </View>
  );
};

const styles = StyleSheet.create({
  banner: { alignItems: 'center', justifyContent: 'center', padding: 33 },
  gradient: { opacity: 0.9 },
  label: { ...fonts.oswald.regular, fontSize: 25, lineHeight: 35, textAlign: 'center', color: Colors.white1 },
});
