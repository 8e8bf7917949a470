/*
 * Decides what stands on the screen from the start on. Until the startup reports that it is ready
 * nothing is drawn; then either the error placeholder or the navigator with its sheet appears,
 * with notices and loading above both. The network listener is mounted only while the app is in
 * the foreground, and its reports go to the store.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActiveServicesBottomSheet } from '@/features/reservations/activeServicesSheet/ActiveServicesBottomSheet';
import { AppNotices } from '@/startup/AppNotices';
import { RootStackNavigator } from '@/navigation/navigators/RootNavigator';
import { appState } from '@/platform/appState';
import type { NetworkReport } from '@/platform/network';
import { splashScreen } from '@/platform/splashScreen';
import { AppErrorBoundary } from '@/startup/AppErrorBoundary';
import { AppInitializationErrorPlaceholder } from '@/startup/AppInitializationErrorPlaceholder';
import { AppLoading } from '@/startup/AppLoading';
import { NetInfoStateListener } from '@/startup/NetInfoStateListener';
import { useExpiryChecks } from '@/startup/useExpiryChecks';
import { useIncomingLinks } from '@/startup/useIncomingLinks';
import { useStartup } from '@/startup/useStartup';
import { useAppDispatch } from '@/store/hooks';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';

/**
 * Starts the app and holds what lives as long as it. It follows nothing in the store: each drawing starts its timers
 * anew, and what changes often would keep them from ever running.
 */
export const App = () => {
  const dispatch = useAppDispatch();
  const { isReady, error } = useStartup();
  const [isActive, setActive] = useState(() => appState.getCurrent() === 'active');
  // The outer function is only the initializer that useState calls once; the inner one is the
  // handler, which so stays the same function in each drawing.
  const [handleNetworkChange] = useState(() => (report: NetworkReport) => {
    dispatch(NetInfoActions.update(report));
  });

  useEffect(() => appState.subscribe((state) => setActive(state === 'active')), []);
  useExpiryChecks();
  // Links wait for a start without error, as there is no navigator to receive them before.
  useIncomingLinks(isReady && !error);

  // A failed start that is ready hides the splash screen as well, or it would cover the error
  // placeholder.
  useEffect(() => {
    if (isReady) void splashScreen.hide();
  }, [isReady]);

  if (!isReady) return null;
  return (
    <View style={styles.container}>
      {isActive && <NetInfoStateListener onStateChange={handleNetworkChange} />}
      <AppErrorBoundary>
        {error ? <AppInitializationErrorPlaceholder error={error} /> : <RootStackNavigator />}
        {!error && <ActiveServicesBottomSheet />}
        <AppNotices />
        <AppLoading />
      </AppErrorBoundary>
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1 },
});
