/*
 * Shows the home and the form to write to its agent, and decides where the user goes after the
 * lead. The route's parameters fill the screen at once, and the server's newer details replace
 * some of them later. Both the header and the form get that merged listing, and `moveOn` passes it
 * to the next screen.
 */
import { Screen } from '@/design-system/screen';
import { aboutListing } from '@/features/listing/model';
import { GET_LISTINGS_DETAILS_QUERY } from '@/graphql';
import { SCREEN, type ContactAgentRouteParams, type ScreenProps } from '@/navigation';
import { useAnalytics } from '@/services/analytics';
import { useQuery } from '@/services/network';

import { useFollowUpFormEnabled, useNuskSeriousBuyerExperiment } from '../follow-up-gate';
import { Block } from '../frame';
import { ContactAgentForm } from './components/contact-agent-form';
import { ListingDetails } from './components/listing-details';
import { getContactTaxonomy } from './contact-taxonomy';
import { CONTACT_AGENT_SCREEN_TEST_ID as TEST_ID } from './test-ids';

const SAFE_AREA_EDGES = ['bottom'] as const;

/** The home as the route's parameters describe it, with newer details once the server has answered. */
function useListing(opened: ContactAgentRouteParams): ContactAgentRouteParams {
  const { data } = useQuery(GET_LISTINGS_DETAILS_QUERY, { variables: aboutListing(opened.listingId) });
  const answer = data?.listingDetails;
  // Covers the time before an answer, a failed request and an answer of another type.
  if (answer?.__typename !== 'ListingData') return opened;
  const { pricing, title, displayAddress } = answer;
  // Only these three are replaced; agent, image and section stay as the route gave them.
  return { ...opened, pricing, title, displayAddress };
}

export function ContactAgentScreen({ route, navigation }: ScreenProps<typeof SCREEN.CONTACT_AGENT>) {
  const listing = useListing(route.params);
  const { listingId, analyticsTaxonomy } = listing;
  const { groupId } = analyticsTaxonomy;
  const { followUpFormEnabled } = useFollowUpFormEnabled();
  const { isVariant } = useNuskSeriousBuyerExperiment(groupId);

  useAnalytics({ eventName: 'Viewed Page', taxonomy: getContactTaxonomy(listing) });

  function moveOn() {
    if (!followUpFormEnabled) {
      // Pushing leaves the form underneath, whereas `replace` below takes it off the stack.
      return navigation.push(SCREEN.LEAD_FORM_CONFIRMATION_SCREEN, { listingId, analyticsTaxonomy });
    }
    const { agent, branchId, image, pricing, postcode, section, tenure, uprn } = listing;
    // The follow-up screens take `groupId` by itself, while the confirmation gets the whole
    // taxonomy.
    const params = { agent, branchId, image, listingId, pricing, postcode, section, tenure, uprn, groupId };
    navigation.replace(isVariant ? SCREEN.NUSK_SB_QUESTIONS : SCREEN.FOLLOW_UP_FORM, params);
  }

  return (
    <Screen testID={TEST_ID.screen} preset="scroll" safeAreaEdges={SAFE_AREA_EDGES}>
      <ListingDetails testID={TEST_ID.listingDetails} listing={listing} />
      <Block>
        <ContactAgentForm testID={TEST_ID.contactForm} listing={listing} onLeadSubmitted={moveOn} />
      </Block>
    </Screen>
  );
}
