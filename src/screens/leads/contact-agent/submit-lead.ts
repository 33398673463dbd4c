import { QUERY_TIMEOUT } from '@/config';
import { saveContactedListing } from '@/features/listing/model';
import { SEND_APPLICANT_LEAD, type EmailLeadInput } from '@/graphql';
import type { ContactAgentRouteParams } from '@/navigation';
import { getSemanticScoreContextDim, trackEvent } from '@/services/analytics';
import { send, watchSession } from '@/services/network';
import { writeNuskLeadData } from '@/state/serious-buyer';
import type { StorageKey } from '@/storage';
import { logger } from '@/utils/logger';

import { getContactTaxonomy } from './contact-taxonomy';
import { rememberValues, type AccountValues, type LeadFormValues } from './form-values';

export type LeadSubmission = {
  listing: ContactAgentRouteParams;
  values: LeadFormValues;
  /** Missing while it is not known who is signed in. Nothing is remembered then. */
  leadFormValuesStorageKey: StorageKey | undefined;
  account: AccountValues;
};

function toLeadInput({ listing: { section }, values }: LeadSubmission): EmailLeadInput {
  const { name, email, phone, message, postcode, senderPropertyStatus } = values;
  const lead = { name, email, phone, message, isMobileApp: true };
  if (section === 'to-rent') return lead;

  return {
    ...lead,
    postcode,
    senderPropertyStatus: senderPropertyStatus.value,
    requestPropertyDetails: section === 'new-homes',
  };
}

/** Gives the lead's id, and rejects unless the API has accepted it. */
async function sendLead(submission: LeadSubmission) {
  // Logs travel with crash reports, so they hold nothing that the user typed.
  const { listingId, section } = submission.listing;
  logger.info('Preparing lead submission', { listingId, section });
  const variables = { id: Number(listingId), lead: toLeadInput(submission) };

  logger.info('Submitting email lead', { listingId, section });
  const { uniqueLeadIdentifier } = await send(SEND_APPLICANT_LEAD, variables, {
    context: { timeout: QUERY_TIMEOUT.ENQUIRY },
  });

  logger.info('Lead submitted successfully', { listingId, section });
  return uniqueLeadIdentifier;
}

function keepOnDevice({ listing, values, leadFormValuesStorageKey, account }: LeadSubmission) {
  saveContactedListing(listing.listingId);
  if (leadFormValuesStorageKey) rememberValues(leadFormValuesStorageKey, values, account);

  if (listing.section === 'to-rent') return;
  const { rememberMe: _rememberMe, senderPropertyStatus, ...texts } = values;
  writeNuskLeadData({
    ...texts,
    senderPropertyStatus: senderPropertyStatus.value || null,
    wantsToView: null,
  });
}

/** Rejects only when the lead was not accepted. Nothing is stored or reported as sent then. */
export async function submitLead(submission: LeadSubmission): Promise<void> {
  const { listing } = submission;
  const hasUserLeft = watchSession();
  const leadId = await sendLead(submission);

  // After a sign-out meanwhile, the next user would find these details in their own forms.
  if (!hasUserLeft()) keepOnDevice(submission);
  trackEvent({
    eventName: 'Listing Lead Sent',
    taxonomy: {
      ...getContactTaxonomy(listing),
      step: '2',
      leadId,
      ecommerce_variant: listing.featuredType,
      context_dim_2: getSemanticScoreContextDim(listing.semanticScore),
    },
    ecommerce: { listingId: listing.listingId, price: listing.pricing?.internalValue },
  });
}
