import { useState } from 'react';

import { EmptyState } from '@/design-system/empty-state';
import { Screen } from '@/design-system/screen';
import { useSignInFirst } from '@/features/account/sign-in-first';
import type { SCREEN, ScreenProps } from '@/navigation';
import { useIsSignedIn } from '@/services/current-user';

import { Dashboard } from './components/dashboard';
import { MyHomeActions } from './components/my-home-actions';
import { MyHomeOnboarding } from './components/my-home-onboarding';
import { useShownHome } from './use-shown-home';

export function MyHomeScreen({ route: { params } }: ScreenProps<typeof SCREEN.MY_HOME>) {
  const { home, retry } = useShownHome();
  const isSignedIn = useIsSignedIn();
  // An owner whose session turns out to have ended is no newcomer.
  const [wasSignedIn, setWasSignedIn] = useState(isSignedIn);
  if (isSignedIn && !wasSignedIn) setWasSignedIn(true);
  useSignInFirst({
    action: { type: 'navigate-to-my-home' },
    when: wasSignedIn || (params?.isDeepLink ?? false),
    closesTo: 'this-screen',
  });

  function renderContent() {
    if (home.state === 'none') return <MyHomeOnboarding />;
    if (home.state !== 'failed') return <Dashboard home={home} initialTab={params?.initialTab} />;
    return (
      <>
        {home.uprn && <MyHomeActions home={home} />}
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
