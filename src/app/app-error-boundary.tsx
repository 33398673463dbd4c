import { Component, type ErrorInfo, type ReactNode } from 'react';

import { ErrorFallback } from '@/screens/system/crash';
import { logger } from '@/utils/logger';

/** Our own boundary, not the crash reporter's, because it must also work where that is off. */
export class AppErrorBoundary extends Component<{ children: ReactNode }, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    logger.captureException(error, { componentStack });
  }

  private resetError = () => this.setState({ hasCrashed: false });

  override render() {
    return this.state.hasCrashed ? <ErrorFallback resetError={this.resetError} /> : this.props.children;
  }
}
