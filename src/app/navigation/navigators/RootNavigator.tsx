/*
 * Puts the whole app inside one navigation container: a native stack built from the route table,
 * with the snackbar, the polls and a start-up helper mounted beside it. The container's state
 * drives analytics through two callbacks that share one ref: readiness stores the first screen
 * path, and later state changes are compared with it before a view is reported. Store values
 * choose the first route and the start-up question once, at mount.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';

import { ScreenFocus } from '@/components/screen/ScreenFocus';
import { Snackbar } from '@/components/snackbar/Snackbar';
import { Colors } from '@/constants/Colors';
import { trackScreenView } from '@/navigation/analytics';
import { AppWidePolls } from '@/navigation/navigators/AppWidePolls';
import { checkAskExtraInfoAtStart } from '@/navigation/askExtraInfo';
import { navigationService } from '@/navigation/navigationService';
import { routes } from '@/navigation/navigators/routeTable';
import { getScreenPath } from '@/navigation/screenPath';
import { useStartupWebViewFeature } from '@/navigation/useStartupWebViewFeature';
import { backButton } from '@/platform/backButton';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { NavSelectors } from '@/store/nav/navSlice';
import { UserSelectors } from '@/store/user/userSlice';

const Stack = createNativeStackNavigator();

const { ref: containerRef } = navigationService;

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.white1 } };

const screenOptions: NativeStackNavigationOptions = { gestureEnabled: false, headerShown: false, animation: 'none' };

/**
 * The answer is taken before going back and returned after it. With two screens on the stack it is
 * true, although asking again after the step would give false for the screen then in view.
 */
const goBackOneScreen = () => {
  const canGoBack = navigationService.canGoBack();
  if (canGoBack) {
    navigationService.goBack();
  }
  return canGoBack;
};

/**
 * A component of its own, so that state kept by the hook re-renders this empty node and not the
 * navigator with its stack.
 */
const StartupWebView = () => {
  useStartupWebViewFeature();
  return null;
};

/** Every screen of the app. */
export const RootStackNavigator = () => {
  const dispatch = useAppDispatch();
  // Only an exact false starts on the walkthrough; any other value, undefined included, starts on
  // Main.
  const isWalkthroughShown = useAppSelector(NavSelectors.isWalkthroughShown);
  const isUserLogged = useAppSelector(UserSelectors.isUserLogged);
  // What was so when the navigator first showed: later changes move no screen and ask nothing.
  const [firstRoute] = useState(isWalkthroughShown === false ? 'Walkthrough' : 'Main');
  const [wasUserLogged] = useState(isUserLogged);
  // A ref and not state, because writing the path must not render the navigator again.
  const screenPath = useRef<readonly string[]>(undefined);

  // Whatever subscribe returns becomes the effect's cleanup, which React runs when the navigator
  // unmounts. The handler lives outside the component, so the empty dependency list cannot leave
  // an old one subscribed.
  useEffect(() => backButton.subscribe(goBackOneScreen, 'navigator'), []);

  useEffect(() => {
    if (wasUserLogged) {
      void dispatch(checkAskExtraInfoAtStart());
    }
  }, [dispatch, wasUserLogged]);

  // Stores the starting path without reporting it. Without this, the first state change would be
  // compared with undefined and count as a new screen even if the visitor had not moved.
  const rememberFirstScreen = () => {
    screenPath.current = getScreenPath(containerRef.getRootState());
  };

  const trackScreen: React.ComponentProps<typeof NavigationContainer>['onStateChange'] = (state) => {
    const nextPath = getScreenPath(state);
    // Every way to a screen brings a list of its own, so the same list means the same visit.
    if (nextPath !== screenPath.current) {
      trackScreenView({ screenPath: nextPath });
    }
    // Must come after the comparison, or no change would ever be seen. A state change that keeps
    // the same list leaves the ref as it was and sends nothing.
    screenPath.current = nextPath;
  };

  return (
    <NavigationContainer
      ref={containerRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      // Tabs are reached by their names from the screens above them.
      navigationInChildEnabled
      onReady={rememberFirstScreen}
      onStateChange={trackScreen}
    >
      <Stack.Navigator
        initialRouteName={firstRoute}
        screenLayout={({ children }) => <ScreenFocus>{children}</ScreenFocus>}
        screenOptions={screenOptions}
      >
        {routes.map(({ name, component }) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
      <Snackbar />
      <AppWidePolls />
      <StartupWebView />
    </NavigationContainer>
  );
};
