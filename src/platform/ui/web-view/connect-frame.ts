import type { WebViewProps } from './types';

type Handlers = { readonly current: Omit<WebViewProps, 'source' | 'accessibilityLabel'> };

const isOwnOrigin = (url: string) => url.startsWith(`${window.location.origin}/`);

/** Gives the pages in a frame what Android's web view gives them, until `disconnect` is called. */
export function connectFrame(frame: HTMLIFrameElement, handlers: Handlers) {
  let connectedPage: Document | undefined;
  let requestedUrl = frame.src;
  const earlierUrls: string[] = [];

  function load(url: string) {
    requestedUrl = url;
    // A frame shares the browser's history, where each entry has to stay a screen of the app.
    frame.contentWindow?.location.replace(url);
  }

  function goBack(): boolean {
    const url = earlierUrls.pop();
    if (url) load(url);
    return url !== undefined;
  }

  function followLink(event: MouseEvent) {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
    if (!link || event.defaultPrevented || link.protocol === 'javascript:') return;

    event.preventDefault();
    const { shouldLoad, onOpenWindow } = handlers.current;
    if (onOpenWindow && link.target === '_blank') return onOpenWindow(link.href);
    if (shouldLoad?.(link.href) === false) return;

    const { URL: shownUrl } = link.ownerDocument;
    if (link.href !== shownUrl) earlierUrls.push(shownUrl);
    load(link.href);
  }

  function connectPage() {
    const page = frame.contentDocument;
    const pageWindow = page?.defaultView;
    if (!page || !pageWindow || page === connectedPage) return;
    connectedPage = page;

    const postMessage = (data: unknown) =>
      handlers.current.onMessage?.({ url: page.URL, data: String(data) });
    Object.assign(pageWindow, { ReactNativeWebView: { postMessage } });
    pageWindow.addEventListener('click', followLink);
    pageWindow.eval(handlers.current.startScript ?? '');
  }

  function finishLoading() {
    const { onError, onLoad, onNavigate } = handlers.current;
    // A frame reports no errors, but the browser's error page is of another origin than ours.
    if (!frame.contentDocument && isOwnOrigin(requestedUrl)) return onError?.('failed');

    connectPage();
    onLoad?.();
    onNavigate?.(frame.contentDocument?.URL ?? requestedUrl);
  }

  // The demo's pages announce their start; any other is connected once it has loaded.
  frame.addEventListener('pagestart', connectPage);
  frame.addEventListener('load', finishLoading);
  function disconnect() {
    frame.removeEventListener('pagestart', connectPage);
    frame.removeEventListener('load', finishLoading);
  }
  return { goBack, disconnect };
}
