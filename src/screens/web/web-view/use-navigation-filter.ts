import { useRef, type RefObject } from 'react';

import { navigateDeepLink } from '@/features/links/routing';
import { openInMatchingApp } from '@/platform/system/external-link';
import type { WebViewHandle } from '@/platform/ui/web-view';

import { decideNavigation, type NavigationDecision, type OpenedPage } from './decide-navigation';

function carryOut(decision: NavigationDecision, url: string): void {
  if (decision === 'external') void openInMatchingApp(url);
  if (decision === 'deeplink') navigateDeepLink({ url });
}

/** The web view's handlers that keep it to the pages which it may show. */
export function useNavigationFilter(webView: RefObject<WebViewHandle | null>, page: OpenedPage) {
  const lastFiltered = useRef<string>(undefined);
  const lastReported = useRef<string>(undefined);

  function shouldLoad(url: string): boolean {
    const decision = decideNavigation(url, page);
    lastFiltered.current = url;
    carryOut(decision, url);
    return decision === 'allow';
  }

  /** Catches a page that changes its own address, which never passes the filter. */
  function onNavigate(url: string): void {
    // One tap reaches the filter and is then reported as it starts and as it ends, but must act only once.
    const isHandled = url === lastFiltered.current || url === lastReported.current;
    lastReported.current = url;

    const decision = decideNavigation(url, page);
    if (decision !== 'allow') webView.current?.stopLoading();
    if (!isHandled) carryOut(decision, url);
  }

  return { shouldLoad, onNavigate: page.withCredentials ? onNavigate : undefined };
}
