import { useState } from 'react';

import { useHeader } from '@/design-system/header';
import { Screen } from '@/design-system/screen';
import type { SCREEN, ScreenProps } from '@/navigation';

import { LegalPage } from './components/legal-page';

export function LegalScreen({ route }: ScreenProps<typeof SCREEN.LEGAL_SCREEN>) {
  const { path } = route.params;
  const [attempt, setAttempt] = useState(0);
  useHeader({ title: path === 'privacy' ? 'Privacy notice' : 'Terms of use' }, [path]);

  // A new key starts from nothing, so one page's text never stands under the other's title.
  return (
    <Screen safeAreaEdges={['bottom']}>
      <LegalPage key={`${path}-${attempt}`} slug={path} onRetry={() => setAttempt(attempt + 1)} />
    </Screen>
  );
}
