import { useState } from 'react';

import { saveContactedListing, type ListingItem } from '@/features/listing/model';
import type { Taxonomy } from '@/services/analytics';
import { useSingleRun } from '@/utils/hooks';

import { useAgentNumber } from './use-agent-number';
import { useEmailAgent } from './use-email-agent';

export type ContactKind = 'call' | 'email';

type Options = {
  /** No event is sent here: what holds the card counts the press. */
  onPress: (kind: ContactKind) => void;
  /** Joins the listing's own for the contact form. */
  taxonomy?: Taxonomy;
  showsFailure?: boolean;
};

/** What the Call and Email buttons of a card do. */
export function useCardLead(listing: ListingItem, { onPress, taxonomy, showsFailure }: Options) {
  const { listingId, agent, featuredType } = listing;
  const { callAgent, status } = useAgentNumber();
  const { emailAgent, loading } = useEmailAgent({ showsFailure });

  // The list recycles the buttons for other homes, which must not inherit a spinner.
  const [pressedId, setPressedId] = useState<string>();
  const wasPressed = pressedId === listingId;

  // Both are the same for every listing, so that neither button is drawn again when its card is recycled.
  const call = useSingleRun(() => {
    setPressedId(listingId);
    saveContactedListing(listingId);
    onPress('call');
    return callAgent({
      defaultNumber: agent.phone,
      listingId: Number(listingId),
      branchId: Number(agent.branchId),
      ecommerceVariant: featuredType,
    });
  });

  const email = useSingleRun(() => {
    setPressedId(listingId);
    onPress('email');
    return emailAgent(listing, taxonomy);
  });

  return {
    call,
    isCalling: wasPressed && status === 'in-progress',
    email,
    isEmailing: wasPressed && loading,
  };
}
