import { Screen } from '@/design-system/screen';
import { openStorePage } from '@/platform/system/external-link';
import { logger } from '@/utils/logger';

import { ForceUpdateView } from './components/force-update-view';

async function openStore() {
  if (!(await openStorePage())) logger.captureException(new Error('The store page could not be opened'));
}

export function ForceUpdateScreen() {
  return (
    <Screen>
      <ForceUpdateView onUpdatePress={openStore} />
    </Screen>
  );
}
