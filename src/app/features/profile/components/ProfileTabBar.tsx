/*
 * Draws the profile's tabs in equal widths, with a coloured line that slides under the selected
 * one. The parent owns the selection: a press only reports the index, and the line moves once the
 * new `selected` comes back. An animated value follows that index, and the layout turns it into
 * pixels.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { SIDE_MARGIN } from '@/constants/spacing';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import type { ProfileTab } from '../store/listProfileTabs';

interface ProfileTabBarProps {
  tabs: readonly ProfileTab[];
  /**
   * An index into `tabs`, not a key.
   */
  selected: number;
  onSelect: (index: number) => void;
}

export const ProfileTabBar = ({ tabs, selected, onSelect }: ProfileTabBarProps) => {
  const { width } = useWindowDimensions();
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  // Created once and kept across renders. It starts at the selected tab, so the line does not
  // slide in when the bar first appears.
  const [position] = useState(() => new Animated.Value(selected));
  // The line's position is counted in tabs and multiplied by this width. With 360 inside the
  // margins and three tabs, a tab is 120 wide and index 2 puts the line at 240. A resized window
  // therefore moves the line at once, without a new animation.
  const tabWidth = (width - 2 * SIDE_MARGIN) / tabs.length;

  useEffect(() => {
    // The native driver can run this because only a transform is animated; on the web the
    // animation runs in JavaScript.
    const sliding = Animated.timing(position, {
      toValue: selected,
      duration: 200,
      useNativeDriver: Platform.OS !== 'web',
    });
    sliding.start();
    // Stops a slide still under way when the selection changes or the bar unmounts; the next slide
    // starts from where the line then is.
    return () => sliding.stop();
  }, [position, selected]);

  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map(({ key, title }, index) => (
        <PressArea
          key={key}
          accessibilityRole="tab"
          aria-selected={index === selected}
          onPress={() => onSelect(index)}
          style={styles.tab}
        >
          <AppText
            ellipsizeMode="tail"
            numberOfLines={1}
            style={[styles.label, { color: index === selected ? Colors.mineShaft1 : Colors.silver3 }]}
          >
            {title}
          </AppText>
        </PressArea>
      ))}
      <View pointerEvents="none" style={styles.baseLine} />
      <Animated.View
        pointerEvents="none"
        style={[
          styles.indicator,
          {
            width: tabWidth,
            backgroundColor: color,
            transform: [{ translateX: Animated.multiply(position, tabWidth) }],
          },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 48, marginHorizontal: SIDE_MARGIN },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { ...fonts.lato.regular, fontSize: 12, lineHeight: 16, letterSpacing: 2.77, textTransform: 'uppercase' },
  baseLine: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 2, backgroundColor: Colors.alto5 },
  indicator: { position: 'absolute', bottom: 0, left: 0, height: 2 },
});
