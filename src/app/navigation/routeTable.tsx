import type { ComponentType } from 'react';

import { MainTabNavigator } from '@/navigation/MainTabNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import type { RouteName } from '@/navigation/routeNames';
import { lateScreen } from '@/navigation/screenLoading';
import type { ScreenLoader } from '@/navigation/screenLoading';

/** Where each screen comes from. A screen is loaded when it is first opened. */
const screens: Partial<Record<RouteName, ScreenLoader>> = {
};

const ComingScreen = lateScreen(() => import('@/navigation/ComingScreen'));

const componentOf = (name: RouteName): ComponentType => {
  // The tabs are the first thing that most visitors see, and the first screen is never reported: nothing may be late.
  if (name === 'Main') {
    return MainTabNavigator;
  }
  const load = screens[name];
  return load ? lateScreen(load) : ComingScreen;
};

export const routes = ROUTE_NAMES.map((name) => ({ name, component: componentOf(name) }));
