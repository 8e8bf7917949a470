/*
 * Draws the bottom tab bar and decides what a press on a tab does. The navigator supplies the
 * routes, and the configured tabs are matched to them by position, so both lists must keep the
 * same order. A press first passes the button's stray tap check, is then tracked, is then emitted
 * as an event that listeners may prevent, and only after that runs a store task that opens the
 * tab.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo, useId } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { touchableKeys } from '@/components/buttons/pressKeys';
import { isStrayTap } from '@/components/buttons/strayTap';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';
import { textStyles } from '@/constants/textStyles';
import { findScreen } from '@/features/mainTabs/mainTabScreens';
import { TrackingEventActions, TrackingEventCategories, trackEvent } from '@/navigation/analytics';
import { navigateAny } from '@/navigation/navigate';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { MainTabConfig } from '@/store/config/remoteConfiguration';
import { useAppDispatch, useAppSelector, useShallowEqualAppSelector } from '@/store/hooks';
import { NavSelectors } from '@/store/nav/navSlice';

/** Most tabs are simply shown; the kind of the content can say otherwise. A tab without content does nothing. */
const enterTab =
  (routeName: string, { content }: MainTabConfig): StoreTask<void> =>
  (dispatch) => {
    if (!content) {
      return;
    }
    // Handed over as a function, so that a special entry can decide for itself whether and when
    // the tab is shown.
    const show = () => navigateAny(routeName);
    // An array of contents has no single type to look up, so it goes straight to show. A type
    // without a screen, or a screen without an enter of its own, also ends as undefined and takes
    // the same way.
    const enter = Array.isArray(content) ? undefined : findScreen(content.type)?.enter?.(content, show);
    if (enter) dispatch(enter);
    else show();
  };

export const TabBar = ({ state, descriptors, navigation }: BottomTabBarProps) => {
  const dispatch = useAppDispatch();
  const tabs = useAppSelector(ConfigSelectors.mainTabs);
  // Compared entry by entry, so a rebuilt object with the same pictures does not render the bar
  // again.
  const images = useShallowEqualAppSelector(NavSelectors.tabImages);
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.bar, { paddingBottom: bottom }]} role="tablist">
      {state.routes.map((route, index) => {
        // The third route has index 2 and takes tabs[2]. With only two configured tabs that is
        // undefined: the button is still drawn and its presses are tracked and emitted, but
        // nothing opens.
        const tab = tabs[index];
        const { options } = descriptors[route.key];
        const label = String(options.tabBarLabel ?? '');
        const isSelected = index === state.index;

        // Tracking comes first, so presses on the selected tab and presses that a listener
        // prevents are counted too.
        const press = () => {
          trackEvent({
            eventCategory: TrackingEventCategories.TABS,
            eventAction: TrackingEventActions.CLICK,
            eventName: label,
          });
          // Emitted for the selected tab as well, since listeners such as React Navigation's
          // scroll-to-top act on a press of the tab already in view. The default can be prevented,
          // which is why the result is read before the tab is entered.
          const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
          if (!isSelected && !event.defaultPrevented && tab) {
            dispatch(enterTab(route.name, tab));
          }
        };

        return (
          <TabBarButton
            key={route.key}
            icon={images[tab?.id]}
            label={label}
            accessibilityLabel={options.tabBarAccessibilityLabel}
            testID={options.tabBarButtonTestID}
            isSelected={isSelected}
            onPress={press}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
          />
        );
      })}
    </View>
  );
};

interface TabBarButtonProps {
  /** Address of the picture; a tab may have none. */
  icon?: string;
  label: string;
  /**
   * Without it, screen readers fall back on the text inside the button.
   */
  accessibilityLabel?: string;
  testID?: string;
  isSelected: boolean;
  onPress: () => void;
  onLongPress: () => void;
  /**
   * Applied last, so it wins over both the base and the pressed style.
   */
  style?: StyleProp<ViewStyle>;
}

const TabBarButton = memo(
  ({ icon, label, accessibilityLabel, testID, isSelected, onPress, onLongPress, style }: TabBarButtonProps) => {
    // Stable for the life of this button and different from its neighbours, so the stray tap check
    // can tell the buttons apart.
    const id = useId();
    const color = isSelected ? Colors.gray100 : Colors.gray70;

    return (
      <Pressable
        accessibilityRole="tab"
        aria-label={accessibilityLabel}
        aria-selected={isSelected}
        testID={testID}
        onPress={(event) => {
          if (!isStrayTap(id, event)) onPress();
        }}
        onLongPress={onLongPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
        {...touchableKeys}
      >
        <AppImage source={icon} tintColor={color} priority="high" style={styles.icon} />
        <AppText numberOfLines={1} ellipsizeMode="tail" style={[styles.label, { color }]}>
          {label}
        </AppText>
      </Pressable>
    );
  },
);

/**
 * The buttons share the width equally through flex. Of the minimum height of 56, the icon takes 20
 * and the gap 4, which leaves 32 for the one line of label.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: ScreenColors.main,
    borderTopWidth: 1,
    borderTopColor: Colors.gray20,
  },
  button: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center', gap: 4 },
  pressed: { opacity: defaultActionButtonActiveOpacity },
  icon: { width: 20, height: 20 },
  label: textStyles.badge,
});
