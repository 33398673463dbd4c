import { Component, type PropsWithChildren } from 'react';

import { Caption } from './caption';

/** Keeps a broken preview from taking its neighbours down. It reports nothing: breaking is allowed here. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    return this.state.hasFailed ? <Caption>Preview unavailable</Caption> : this.props.children;
  }
}
