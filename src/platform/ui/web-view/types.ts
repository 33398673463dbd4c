import type { Ref } from 'react';

/** What a page handed to `window.ReactNativeWebView.postMessage`. The URL may be missing, or only an origin. */
export type PageMessage = { url?: string; data: string };

export type WebViewHandle = {
  reload(): void;
  stopLoading(): void;
  /** Goes back to the page, or place in it, that was shown before. False where there is none. */
  goBack(): boolean;
};

/** The page could not be fetched, or its process died; or the phone has no web view, at least for the moment. */
export type WebViewProblem = 'failed' | 'no-web-view';

/** The view fills its parent. It draws neither a spinner nor a failure: its owner lays those over it. */
export type WebViewProps = {
  /** The headers go with the first request only, and not at all in the browser. */
  source: { uri: string; headers?: Record<string, string> } | { html: string };
  accessibilityLabel: string;
  /** Runs in each page before its content loads. */
  startScript?: string;
  /** Without a cache, and without cookies or storage of earlier pages. Android empties the shared cookie store for it. */
  isPrivate?: boolean;
  mediaNeedsGesture?: boolean;
  /** Asked before a link or a redirect is followed. */
  shouldLoad?: (url: string) => boolean;
  /** The address has changed, or a page has started or finished loading. */
  onNavigate?: (url: string) => void;
  /** Takes the links that ask for a new window; without it they load in this view. */
  onOpenWindow?: (url: string) => void;
  onMessage?: (message: PageMessage) => void;
  /** A page is there to be seen. */
  onLoad?: () => void;
  /** Mount the view anew to try again. */
  onError?: (problem: WebViewProblem) => void;
  testID?: string;
  ref?: Ref<WebViewHandle>;
};
