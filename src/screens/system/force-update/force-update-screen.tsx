import { Screen } from '@/design-system/screen';
import { useTheme } from '@/design-system/theme';
import { notifyFailure } from '@/design-system/toast';
import { openStorePage } from '@/platform/system/external-link';
import { logger } from '@/utils/logger';

import { ForceUpdateView } from './components/force-update-view';

const SAFE_AREA_EDGES = ['top', 'bottom'] as const;

async function openStore() {
  if (await openStorePage()) return;
  notifyFailure();
  logger.captureException(new Error('The store page could not be opened'));
}

export function ForceUpdateScreen() {
  const { colors } = useTheme();

  return (
    <Screen safeAreaEdges={SAFE_AREA_EDGES} backgroundColor={colors.brandPrimaryT4}>
      <ForceUpdateView onUpdatePress={openStore} />
    </Screen>
  );
}
