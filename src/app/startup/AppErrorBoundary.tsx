import { Component, type ReactNode } from 'react';

import { StartupErrorPlaceholder } from './AppInitializationErrorPlaceholder';

/**
 * Each screen fails by itself. What fails around them, such as tabs that the configuration describes wrongly, ends here
 * instead of in an empty page.
 */
export class AppErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  state = { hasFailed: false };

  render() {
    return this.state.hasFailed ? <StartupErrorPlaceholder /> : this.props.children;
  }
}
