import { Component, type ReactNode } from 'react';

import { reportFailure } from '@/platform/reportFailure';

interface FailureBoundaryProps {
  children: ReactNode;
  onFailure?: () => void;
}

/** Draws nothing in place of what cannot be drawn, and keeps it from taking its surroundings along. */
export class FailureBoundary extends Component<FailureBoundaryProps, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  state = { hasFailed: false };

  componentDidCatch(error: unknown) {
    reportFailure('Drawing a part of a screen', error);
    this.props.onFailure?.();
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
