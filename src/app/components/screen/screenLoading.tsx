import { Component, useState } from 'react';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LateComponent } from '@/components/loading/LateComponent';
import { Loading } from '@/components/loading/Loading';
import { ErrorPlaceholder } from '@/components/placeholders/ErrorPlaceholder';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenColors } from '@/constants/Colors';
import { navigationService } from '@/navigation/navigationService';
import { reportFailure } from '@/platform/reportFailure';
import { useText } from '@/services/useText';

/** Gives the file of a screen, which is its default export and takes what the navigator hands it. */
export type ScreenLoader = () => Promise<{ default: ComponentType<any> }>;

/** Keeps a screen that failed from taking the whole app along. */
export class ScreenFrame extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  state = { hasFailed: false };

  componentDidCatch(error: unknown) {
    reportFailure('Drawing a screen', error);
  }

  render() {
    return this.state.hasFailed ? (
      <FailedScreen onRetry={() => this.setState({ hasFailed: false })} />
    ) : (
      this.props.children
    );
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

/**
 * A screen whose file is loaded when it is first opened, and that fails by itself. Not with `lazy`: React leaves the
 * placeholder of a suspended screen standing for 300 ms, also on phones, where the file is at hand at once.
 */
export const lateScreen = (loadFile: ScreenLoader): ComponentType => {
  const load = async () => (await loadFile()).default;

  const LateScreen = (props: object) => {
    const [hasFailed, setHasFailed] = useState(false);
    return hasFailed ? (
      <FailedScreen onRetry={() => setHasFailed(false)} />
    ) : (
      <LateComponent
        load={load}
        componentProps={props}
        placeholder={<LoadingScreen />}
        onFailure={() => setHasFailed(true)}
      />
    );
  };
  return LateScreen;
};

const styles = StyleSheet.create({
  failed: { flex: 1, backgroundColor: ScreenColors.main },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ScreenColors.main },
});
