import { useEffect, useRef } from 'react';

import { EmptyState } from '@/design-system/empty-state';
import { Screen } from '@/design-system/screen';
import { SCREEN, type ScreenProps } from '@/navigation';

import { Dashboard } from './components/dashboard';
import { MyHomeActions } from './components/my-home-actions';
import { MyHomeOnboarding } from './components/my-home-onboarding';
import { useShownHome } from './use-shown-home';

export function MyHomeScreen({ route: { params }, navigation }: ScreenProps<typeof SCREEN.MY_HOME>) {
  const { home, loggedIn, retry } = useShownHome();
  const link = params?.isDeepLink ? params : undefined;
  const answeredLink = useRef<typeof link>(undefined);

  // A link asks once. The tab stays mounted, and a later sign-out must not bring sign-in up again.
  useEffect(() => {
    if (!link || link === answeredLink.current || loggedIn === undefined) return;
    answeredLink.current = link;
    if (loggedIn) return;
    navigation.navigate(SCREEN.AUTHENTICATION, {
      authenticationType: 'sign-in',
      action: { type: 'navigate-to-my-home' },
    });
  }, [link, loggedIn, navigation]);

  function renderContent() {
    if (home.state === 'none') return <MyHomeOnboarding />;
    if (home.state !== 'failed') return <Dashboard home={home} initialTab={params?.initialTab} />;
    return (
      <>
        {home.uprn && <MyHomeActions />}
        <EmptyState
          hero="Something went wrong"
          body="We couldn’t load your home."
          heroImage="homeIllustration"
          cta={{ text: 'Try again', action: retry }}
        />
      </>
    );
  }

  return (
    <Screen testID="my-home-screen" safeAreaEdges={['top']}>
      {renderContent()}
    </Screen>
  );
}
