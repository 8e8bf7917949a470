import { Component, type ReactNode } from 'react';

import { reportFailure } from '@/platform/reportFailure';

import { StartupErrorPlaceholder } from './AppInitializationErrorPlaceholder';

/**
 * Each screen fails by itself. What fails around them, such as tabs that the configuration describes wrongly, ends here
 * instead of in an empty page.
 */
export class AppErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  state = { hasFailed: false };

  componentDidCatch(error: unknown) {
    reportFailure('Drawing the app', error);
  }

  render() {
    return this.state.hasFailed ? <StartupErrorPlaceholder /> : this.props.children;
  }
}
