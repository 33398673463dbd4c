import { LISTING_SECTION, QUARVO_WEBVIEW_BASE_URL, QUERY_TIMEOUT } from '@/config';
import { useSave } from '@/features/common/saving';
import { GET_AGENT_DETAILS_QUERY, REPORT_LISTING, type ReportListingInput } from '@/graphql';
import type { ListingReportRouteParams } from '@/navigation';
import { getRefusal, RefusedError, send, useQuery } from '@/services/network';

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
  };
}

function explain(error: unknown): string {
  if (!(error instanceof RefusedError)) return FAILURES.notSent;
  return getRefusal(error, REPORT_LISTING) ? FAILURES.refused : FAILURES.noAnswer;
}

export function useReport(listing: ListingReportRouteParams) {
  const { data } = useQuery(GET_AGENT_DETAILS_QUERY, { variables: { branchId: Number(listing.branchId) } });
  const { save, isSaving, isSaved, failure } = useSave(
    (values: ReportValues, captchaToken: string) =>
      send(
        REPORT_LISTING,
        { input: { ...toInput(listing, values), captchaToken } },
        { context: { timeout: QUERY_TIMEOUT.ENQUIRY } },
      ),
    { successToast: { when: 'elsewhere', heading: 'Your report has been sent' }, explain },
  );

  return {
    agentBranch: data?.agentBranch,
    isSubmitting: isSaving,
    submitSuccess: isSaved,
    errorMessage: failure,
    onSubmitReportListing: save,
  };
}
