import { useEffect } from 'react';

import { BackButton, useHeader } from '@/design-system/header';
import { SCREEN, useAppNavigation, type ScreenProps } from '@/navigation';
import { setupScreenOrientation, unLockScreenOrientation } from '@/platform/system/orientation';
import { useFetchUser } from '@/services/current-user';

import { Page } from './components/page';
import { getStartUrl } from './page-addresses';
import { testIds } from './test-ids';

export function WebViewScreen({ route }: ScreenProps<typeof SCREEN.WEB_VIEW>) {
  const { url, title, screenName, withCredentials = false, originalUrl } = route.params;
  const navigation = useAppNavigation();
  const { userResponse, loading } = useFetchUser();
  const user = userResponse?.user;
  // While a known user is fetched again the page stays, with whatever has been typed into it.
  const isUserSettled = user !== undefined || !loading;
  const needsSignIn = url.includes('myaccount') && !user?.loggedIn;

  const closesOnTheRight = url.includes('agent-comparison');
  useHeader(
    {
      title,
      titleTestID: testIds.webViewHeader,
      hideBackButton: closesOnTheRight,
      RightActionComponent: closesOnTheRight ? (
        <BackButton icon="close" accessibilityLabel="Close" />
      ) : undefined,
    },
    [url],
  );

  useEffect(() => {
    if (!isUserSettled || !needsSignIn) return;
    // In place of this screen, which would have nothing to show to a user who closes sign-in.
    navigation.replace(SCREEN.AUTHENTICATION, {
      authenticationType: 'sign-in',
      action: { type: 'navigate-to-authenticated-webview', meta: { url: originalUrl ?? url } },
    });
  }, [isUserSettled, navigation, needsSignIn, originalUrl, url]);

  useEffect(() => {
    if (title !== 'Virtual tour') return;
    void unLockScreenOrientation();
    return () => void setupScreenOrientation();
  }, [title]);

  if (!url || !isUserSettled || needsSignIn) return null;

  const startUrl = getStartUrl(url, screenName);
  return (
    <Page key={startUrl} startUrl={startUrl} title={title} withCredentials={withCredentials} user={user} />
  );
}
