import { useMemo, type RefObject } from 'react';

import { Screen } from '@/design-system/screen';
import { palette } from '@/design-system/tokens';
import type { WebViewHandle } from '@/platform/ui/web-view';
import type { KnownUser } from '@/services/current-user';

import { isQuarvoUrl } from '../page-addresses';
import { getWebviewHeaders, handleWebViewAnalyticsMessage, injectJavascript } from '../product-pages';
import { testIds } from '../test-ids';
import { useCookieSetup } from '../use-cookie-setup';
import { useNavigationFilter } from '../use-navigation-filter';
import { QuarvoWebView } from './quarvo-web-view';

type Props = {
  webView: RefObject<WebViewHandle | null>;
  startUrl: string;
  title: string;
  withCredentials: boolean;
  user: KnownUser | undefined;
};

export function Page({ webView, startUrl, title, withCredentials, user }: Props) {
  const areCookiesReady = useCookieSetup(webView, { user, withCredentials });
  const filter = useNavigationFilter(webView, { startUrl, withCredentials });
  const source = useMemo(() => ({ uri: startUrl, headers: getWebviewHeaders(startUrl) }), [startUrl]);

  return (
    <Screen safeAreaEdges={['bottom']} backgroundColor={palette.white}>
      <QuarvoWebView
        {...filter}
        ref={webView}
        testID={testIds.webView}
        accessibilityLabel={title}
        source={source}
        isWaiting={!areCookiesReady}
        startScript={injectJavascript(startUrl)}
        mediaNeedsGesture={isQuarvoUrl(startUrl)}
        onMessage={(message) => handleWebViewAnalyticsMessage(message, startUrl)}
      />
    </Screen>
  );
}
