import { Component, lazy, Suspense, useState } from 'react';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { ErrorPlaceholder } from '@/components/placeholders/ErrorPlaceholder';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenColors } from '@/constants/Colors';
import { navigationService } from '@/navigation/navigationService';
import { useText } from '@/services/useText';

/** Gives the file of a screen, which is its default export and takes what the navigator hands it. */
export type ScreenLoader = () => Promise<{ default: ComponentType<any> }>;

interface ScreenFrameProps {
  onRetry?: () => void;
  children: ReactNode;
}

/** Keeps a screen that failed, or whose file is out of reach, from taking the whole app along. */
class ScreenBoundary extends Component<ScreenFrameProps, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  state = { hasFailed: false };

  retry = () => {
    this.props.onRetry?.();
    this.setState({ hasFailed: false });
  };

  render() {
    return this.state.hasFailed ? <FailedScreen onRetry={this.retry} /> : this.props.children;
  }
}

const FailedScreen = ({ onRetry }: { onRetry: () => void }) => {
  const text = useText();
  return (
    <View style={styles.failed}>
      <HeaderBar hasIcon={navigationService.canGoBack()} />
      <ErrorPlaceholder
        description={text('generic_error_dialog_description_label')}
        buttonLabel={text('no_internet_placeholder_button')}
        onButtonPress={onRetry}
      />
    </View>
  );
};

const LoadingScreen = () => (
  <View style={styles.loading}>
    <Loading show handleAndroidBackPress={false} />
  </View>
);

/** Each screen loads and fails by itself. */
export const ScreenFrame = ({ onRetry, children }: ScreenFrameProps) => (
  <ScreenBoundary onRetry={onRetry}>
    <Suspense fallback={<LoadingScreen />}>{children}</Suspense>
  </ScreenBoundary>
);

/** A screen whose file is loaded when it is first opened. */
export const lateScreen = (load: ScreenLoader): ComponentType => {
  // Kept between openings, so that only the first one waits; a retry asks for the file anew.
  let latest = { Screen: lazy(load) };

  const LateScreen = (props: object) => {
    const [{ Screen }, setScreen] = useState(latest);
    const retry = () => {
      latest = { Screen: lazy(load) };
      setScreen(latest);
    };
    return (
      <ScreenFrame onRetry={retry}>
        <Screen {...props} />
      </ScreenFrame>
    );
  };
  return LateScreen;
};

const styles = StyleSheet.create({
  failed: { flex: 1, backgroundColor: ScreenColors.main },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ScreenColors.main },
});
