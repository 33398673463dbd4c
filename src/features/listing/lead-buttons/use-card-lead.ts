import { useState } from 'react';

import { saveContactedListing, type ListingItem } from '@/features/listing/model';
import type { Taxonomy } from '@/services/analytics';
import { useLatest } from '@/utils/hooks';

import { startLead, type ContactKind } from './start-lead';
import { useAgentNumber } from './use-agent-number';
import { useEmailAgent } from './use-email-agent';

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
  const { callAgent } = useAgentNumber();
  const emailAgent = useEmailAgent({ showsFailure });

  // The list recycles the buttons for other homes, which must not inherit a spinner.
  const [pressed, setPressed] = useState<{ kind: ContactKind; listingId: string }>();
  const isBusy = (kind: ContactKind) => pressed?.kind === kind && pressed.listingId === listingId;

  const latest = useLatest((kind: ContactKind) =>
    startLead(kind, listingId, async (isWanted) => {
      const press = { kind, listingId };
      setPressed(press);
      onPress(kind);
      if (kind === 'email') await emailAgent(listing, isWanted, taxonomy);
      else {
        saveContactedListing(listingId);
        await callAgent({
          defaultNumber: agent.phone,
          listingId: Number(listingId),
          branchId: Number(agent.branchId),
          ecommerceVariant: featuredType,
          isWanted,
        });
      }
      setPressed((newest) => (newest === press ? undefined : newest));
    }),
  );
  // The same for every listing, so that neither button is drawn again when its card is recycled.
  const [presses] = useState(() => ({
    call: () => void latest.current('call'),
    email: () => void latest.current('email'),
  }));

  return { ...presses, isCalling: isBusy('call'), isEmailing: isBusy('email') };
}
