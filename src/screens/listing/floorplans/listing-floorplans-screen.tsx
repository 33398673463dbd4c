import { Screen } from '@/design-system/screen';
import { getFloorPlans } from '@/features/listing/model';
import type { SCREEN, ScreenProps } from '@/navigation';

import { FloorPlanFiles } from '../floor-plan-files';

const LISTING_FLOORPLANS_TEST_ID = { pdfs: 'listing-details-screen-listing-floorplans-pdfs' } as const;

export function ListingFloorplansScreen({
  navigation,
  route,
}: ScreenProps<typeof SCREEN.LISTING_FLOORPLANS>) {
  const plans = getFloorPlans(route.params);

  return (
    <Screen>
      {plans?.type === 'pdf' && (
        <FloorPlanFiles
          testID={LISTING_FLOORPLANS_TEST_ID.pdfs}
          files={plans.uris}
          onBeforeOpen={() => navigation.goBack()}
        />
      )}
    </Screen>
  );
}
