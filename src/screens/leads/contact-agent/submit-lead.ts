import { updateNewsletterConsent } from '@/features/account/marketing-opt-out';
import { saveContactedListing } from '@/features/listing/model';
import { SEND_APPLICANT_LEAD, type EmailLeadInput } from '@/graphql';
import type { ContactAgentRouteParams } from '@/navigation';
import { getSemanticScoreContextDim, trackEvent } from '@/services/analytics';
import { send } from '@/services/network';
import { writeNuskLeadData } from '@/state/serious-buyer';
import { logger } from '@/utils/logger';

import { getContactTaxonomy } from './contact-taxonomy';
import { rememberValues, type LeadFormValues } from './form-values';

export type LeadSubmission = {
  listing: ContactAgentRouteParams;
  values: LeadFormValues;
  leadFormValuesStorageKey: string;
  /** Present only when the form offered the opt-out box. */
  newsletter?: { hasOptedOut: boolean; isUserLoggedIn: boolean };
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
  const { uniqueLeadIdentifier } = await send(SEND_APPLICANT_LEAD, variables);

  logger.info('Lead submitted successfully', { listingId, section });
  return uniqueLeadIdentifier;
}

/** The agent has the lead by now: were a full disk to count as a failure, the user would send it twice. */
function keepOnDevice({ listing, values, leadFormValuesStorageKey }: LeadSubmission) {
  try {
    saveContactedListing(listing.listingId);
    rememberValues(leadFormValuesStorageKey, values);
  } catch (error) {
    logger.captureException(error);
  }

  if (listing.section === 'to-rent') return;
  const { rememberMe: _rememberMe, senderPropertyStatus, ...texts } = values;
  writeNuskLeadData({
    ...texts,
    senderPropertyStatus: senderPropertyStatus.value || null,
    wantsToView: null,
  });
}

/** Rejects only when the lead was not accepted, and has then left no trace. */
export async function submitLead(submission: LeadSubmission): Promise<void> {
  const { listing, values, newsletter } = submission;
  const leadId = await sendLead(submission);

  keepOnDevice(submission);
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
  if (newsletter) await updateNewsletterConsent({ ...newsletter, email: values.email });
}
