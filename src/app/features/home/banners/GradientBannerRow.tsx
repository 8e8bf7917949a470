/*
 * Lays out an icon, a label and an optional arrow inside one press area, over a gradient in the
 * theme's two colours. What is passed as end stands beside the press area, so touches on it do not
 * run onPress. The caller supplies the parts and the action; the colours come from the store.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { commonStyles } from '@/constants/banner';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

interface GradientBannerRowProps {
  label: string;
  /**
   * Comes last in the style array, so it overrides the shared label style and the white colour.
   */
  labelStyle?: StyleProp<TextStyle>;
  icon: ReactNode;
  /** At the right end, not part of what the row's press does. */
  end?: ReactNode;
  /** At the right end of what can be pressed. */
  arrow?: ReactNode;
  onPress: () => void;
}

/** One-line banner on the centre's gradient. */
export const GradientBannerRow = ({ label, labelStyle, icon, end, arrow, onPress }: GradientBannerRowProps) => {
  const theme = useAppSelector(ConfigSelectors.themeConfig);
  // The gradient comes first and fills the container absolutely, so it lies behind the row and
  // takes no room; it runs from the lower left corner to the upper right.
  return (
    <View style={commonStyles.mainContainer}>
      <LinearGradient
        colors={[theme.gradient_top_color, theme.gradient_bottom_color]}
        end={{ x: 1, y: 0 }}
        start={{ x: 0, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <PressArea onPress={onPress} style={styles.press}>
        {icon}
        <AppText ellipsizeMode="tail" numberOfLines={2} style={[commonStyles.label, styles.label, labelStyle]}>
          {label}
        </AppText>
        {arrow}
      </PressArea>
      {end}
    </View>
  );
};

const styles = StyleSheet.create({
  press: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 20 },
  label: { color: Colors.white1 },
});
