import { useState } from 'react';

import { Container, Screen } from '@/design-system/screen';
import { useTheme } from '@/design-system/theme';

import { BugReportForm } from './components/bug-report-form';
import { CrashLink } from './components/crash-link';
import { ErrorMessage } from './components/error-message';
import { ReportSuccess } from './components/report-success';
import { styles } from './styles';

const SAFE_AREA_EDGES = ['top', 'bottom'] as const;

/** Stands outside navigation, the store and the GraphQL provider, and so may use none of them. */
export function ErrorFallback({ resetError }: { resetError: () => void }) {
  const [view, setView] = useState<'error' | 'form' | 'success'>('error');
  const { colors } = useTheme();

  return (
    <Screen
      preset="scroll"
      safeAreaEdges={SAFE_AREA_EDGES}
      backgroundColor={colors.brandPrimaryT4}
      style={styles.screen}
      contentContainerStyle={styles.scrollContent}
    >
      <Container stretch={false} style={styles.content}>
        {view === 'error' && <ErrorMessage onTryAgain={resetError} onReportBug={() => setView('form')} />}
        {view === 'form' && (
          <>
            <BugReportForm category="bug" onSubmitSuccess={() => setView('success')} />
            <CrashLink onPress={() => setView('error')}>Never mind, go back</CrashLink>
          </>
        )}
        {view === 'success' && <ReportSuccess onDone={resetError} />}
      </Container>
    </Screen>
  );
}
