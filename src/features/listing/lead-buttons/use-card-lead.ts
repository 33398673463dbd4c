import { useState } from 'react';

import { saveContactedListing, type ListingItem } from '@/features/listing/model';
import type { Taxonomy } from '@/services/analytics';
import { useSingleRun } from '@/utils/hooks';

import { callOneAgent } from './start-lead';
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
  const { callAgent } = useAgentNumber();
  const emailAgent = useEmailAgent({ showsFailure });

  // The list recycles the buttons for other homes, which must not inherit a spinner.
  const [pressed, setPressed] = useState<{ kind: ContactKind; listingId: string }>();
  const isBusy = (kind: ContactKind) => pressed?.kind === kind && pressed.listingId === listingId;

  async function press(kind: ContactKind, contact: () => Promise<void>) {
    const press = { kind, listingId };
    setPressed(press);
    onPress(kind);
    await contact();
    setPressed((latest) => (latest === press ? undefined : latest));
  }

  // Both are the same for every listing, so that neither button is drawn again when its card is recycled.
  const call = useSingleRun(
    () =>
      callOneAgent(() => {
        saveContactedListing(listingId);
        return press('call', () =>
          callAgent({
            defaultNumber: agent.phone,
            listingId: Number(listingId),
            branchId: Number(agent.branchId),
            ecommerceVariant: featuredType,
          }),
        );
      }),
    listingId,
  );

  const email = useSingleRun(() => press('email', () => emailAgent(listing, taxonomy)), listingId);

  return { call, isCalling: isBusy('call'), email, isEmailing: isBusy('email') };
}
