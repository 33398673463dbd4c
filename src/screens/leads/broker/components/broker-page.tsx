import type { ReactNode } from 'react';

import type { BrokerRouteParams } from '@/navigation';
import { useShownEvent } from '@/services/analytics';

import { FollowUpFrame, Terms, useConfirmExit, useReturnToListing, useSuccessToast } from '../../frame';

const EXIT_TEXTS = {
  title: "Are you sure that you want to exit? You won't be able to return",
  cancelText: 'Continue reading',
};

const ZAVOV_SHOWN = {
  eventName: 'Module Shown' as const,
  eventCategory: 'serious_buyer',
  eventAction: 'module_shown',
  eventLabel: 'zavov',
};

type Props = { params: BrokerRouteParams; children: ReactNode; testID: string };

/** What the two broker pages share: their frame, their greeting and their way out. */
export function BrokerPage({ params: { image, listingId, provider }, children, testID }: Props) {
  const isZavov = provider === 'zavov';
  const { confirmExitBottomSheet, onClosePress } = useConfirmExit(useReturnToListing(listingId), EXIT_TEXTS);

  useSuccessToast();
  useShownEvent(isZavov ? ZAVOV_SHOWN : undefined);

  return (
    <>
      <FollowUpFrame
        testID={testID}
        listingImage={image}
        onCloseButtonPress={onClosePress}
        smallPrint={<Terms showMortgageWarning={isZavov} />}
      >
        {children}
      </FollowUpFrame>
      {confirmExitBottomSheet}
    </>
  );
}
