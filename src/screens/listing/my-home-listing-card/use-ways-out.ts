import { toContactAgentParams } from '@/features/listing/lead-buttons';
import { getAgentValuationUrl } from '@/features/property/vocabulary';
import { openAbove, SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';
import { useShownUprn } from '@/services/current-user';

import type { ListingSectionProps } from '../listing-details/section-props';
import { MY_HOME_LISTING_CARD_TAXONOMY } from './analytics';

const VALUATION_WEB_VIEW_TITLE = 'Agent valuation';

type WayOut = 'View Full Listing Details' | 'Agent Valuation Clickout' | 'Click Email Agent';

export function useWaysOut({ listing, featuredType }: ListingSectionProps) {
  const navigation = useAppNavigation();
  const uprn = useShownUprn();

  function report(event: { eventName: WayOut; uprn?: string }) {
    trackEvent({ ...event, taxonomy: MY_HOME_LISTING_CARD_TAXONOMY });
  }

  function viewFullListing() {
    report({ eventName: 'View Full Listing Details', uprn });
    openAbove(navigation, SCREEN.LISTING_DETAILS, { listingId: listing.listingId });
  }

  function getValuation(home: string) {
    const branchId = encodeURIComponent(listing.branchV2?.branchId ?? '');
    report({ eventName: 'Agent Valuation Clickout', uprn });
    openAbove(navigation, SCREEN.WEB_VIEW, {
      title: VALUATION_WEB_VIEW_TITLE,
      url: `${getAgentValuationUrl(home)}?branchIds=${branchId}`,
      screenName: SCREEN.MY_HOME,
      withCredentials: true,
    });
  }

  function emailAgent() {
    const params = toContactAgentParams(listing);
    report({ eventName: 'Click Email Agent' });
    openAbove(navigation, SCREEN.CONTACT_AGENT, {
      ...params,
      featuredType,
      analyticsTaxonomy: { ...params.analyticsTaxonomy, activity: 'contact_agent' },
    });
  }

  return { viewFullListing, emailAgent, getValuation: uprn ? () => getValuation(uprn) : undefined };
}
