import type { ReactNode } from 'react';

import { Screen } from '@/design-system/screen';

import { LISTING_DETAILS_SCREEN_TEST_ID } from '../../test-ids';
import { ListingDetailsScreenHeader } from '../header';

/** The frame of what is shown in place of a listing. Its header always offers a way back. */
export function StatePage({ testID, children }: { testID?: string; children: ReactNode }) {
  return (
    <Screen testID={testID}>
      <ListingDetailsScreenHeader testID={LISTING_DETAILS_SCREEN_TEST_ID.header} />
      {children}
    </Screen>
  );
}
