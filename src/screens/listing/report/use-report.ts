import { useQuery } from '@apollo/client/react';

import { LISTING_SECTION, QUARVO_WEBVIEW_BASE_URL } from '@/config';
import { GET_AGENT_DETAILS_QUERY, REPORT_LISTING, type ReportListingInput } from '@/graphql';
import type { ListingReportRouteParams } from '@/navigation';
import { client } from '@/services/network';
import { useStatus } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import type { ReportValues } from './report-form';

const FAILURES = {
  noAnswer: 'We were unable to send your report. Please try again shortly.',
  refused: 'Something went wrong while submitting your report. Please try again.',
  notSent: 'Sorry, we couldn’t submit your report right now. Please check your connection and try again.',
};

function toInput({ listingId, section }: ListingReportRouteParams, values: ReportValues): ReportListingInput {
  const path = Object.values(LISTING_SECTION).find((known) => known === section) ?? LISTING_SECTION.FOR_SALE;

  return {
    primaryBrand: 'quarvo',
    section,
    listingId: Number(listingId),
    msgBodyName: values.name,
    msgReplyToAddress: values.email,
    msgBodyRelationship: values.senderRelationshipStatus.value,
    msgBodyNature: values.senderReportNature.value,
    msgBodyContent: values.description,
    msgBodyConfirm: 1,
    reportedUrl: `${QUARVO_WEBVIEW_BASE_URL}/${path}/details/${listingId}/`,
    captchaToken: values.captchaToken,
  };
}

/** Answers what to tell the user about a failure, or nothing for an accepted report. */
async function sendReport(input: ReportListingInput): Promise<string | undefined> {
  try {
    const { data } = await client.mutate({ mutation: REPORT_LISTING, variables: { input } });
    if (!data?.reportListingError) return FAILURES.noAnswer;
    return 'errors' in data.reportListingError ? FAILURES.refused : undefined;
  } catch (error) {
    logger.error('Error submitting report listing', {
      error: error instanceof Error ? error.message : error,
    });
    return FAILURES.notSent;
  }
}

export function useReport(listing: ListingReportRouteParams) {
  const { data } = useQuery(GET_AGENT_DETAILS_QUERY, { variables: { branchId: Number(listing.branchId) } });
  const { status, message, updateStatus } = useStatus();

  /** Never rejects. */
  async function onSubmitReportListing(values: ReportValues) {
    updateStatus('in-progress');
    const failure = await sendReport(toInput(listing, values));
    updateStatus(failure ? 'error' : 'success', { message: failure });
  }

  return {
    agentBranch: data?.agentBranch,
    isSubmitting: status === 'in-progress',
    submitSuccess: status === 'success',
    errorMessage: message,
    onSubmitReportListing,
  };
}
