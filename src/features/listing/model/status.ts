import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';

import { theme } from '@/design-system/tokens';
import {
  ListingStatus,
  PublicationStatus,
  type ListingFragment,
  type SavedListingSummaryFragment,
} from '@/graphql';
import { tryParseDate } from '@/utils/format-date';

import type { ListingItem } from './listing-item';
import { FEATURED_TAG, PREMIUM_TAG } from './tags';

const TAKEN: ListingStatus[] = [
  ListingStatus.Rented,
  ListingStatus.Sold,
  ListingStatus.RentUnderOffer,
  ListingStatus.SaleUnderOffer,
];

export function isThePropertyAvailable({
  lifeCycleStatus,
  publicationStatus,
}: Pick<SavedListingSummaryFragment, 'lifeCycleStatus' | 'publicationStatus'>): boolean {
  return publicationStatus === PublicationStatus.Live && !TAKEN.includes(lifeCycleStatus);
}

/** What a listing's record says of its state. After a failure it is undefined, and a home under offer would look free. */
export function readStatusSummary({ statusSummary }: Pick<ListingFragment, 'statusSummary'>) {
  return statusSummary === undefined ? { label: 'Status unknown' } : (statusSummary ?? undefined);
}

function getListingStatusSummary(label: string): string {
  return label === 'Sold subject to contract' ? 'SOLD STC' : label;
}

/** The same in both themes. */
export function getListingSummaryStatusPillColor(statusSummary?: { label?: string | null } | null): {
  backgroundColor: string;
  fontColor: string;
} {
  const { buttonPrimaryBackgroundDefault, palette, textBody, textContrast } = theme.colors;
  switch (statusSummary?.label) {
    case PREMIUM_TAG:
      return { backgroundColor: buttonPrimaryBackgroundDefault, fontColor: textContrast };
    case FEATURED_TAG:
      return { backgroundColor: palette.blue, fontColor: textContrast };
    case PublicationStatus.Expired:
      return { backgroundColor: palette.red, fontColor: textContrast };
    default:
      return { backgroundColor: palette.orangeT2, fontColor: textBody };
  }
}

export function getListingStatusTags({
  publicationStatus,
  flag,
  statusSummary,
}: Pick<ListingItem, 'publicationStatus' | 'flag' | 'statusSummary'>): { content: string }[] {
  return [
    publicationStatus === PublicationStatus.Expired && publicationStatus,
    flag,
    statusSummary && getListingStatusSummary(statusSummary.label),
  ].flatMap((content) => (content ? [{ content }] : []));
}

/** The market badge of a property, from its live listings. */
export function getListingStatus(
  listings: readonly { transactionType?: string | null }[] | null | undefined,
): 'Off-market' | 'For sale' | 'To rent' {
  if (!listings?.length) return 'Off-market';
  // The API writes it in lower case on some types and in upper case on others.
  return listings.some(({ transactionType }) => transactionType?.toLowerCase() === 'sale')
    ? 'For sale'
    : 'To rent';
}

export function getLastUpdate(isoDate: string | null | undefined): string | undefined {
  return isoDate && tryParseDate(isoDate)
    ? `Last updated ${formatDistanceToNow(new Date(isoDate))} ago`
    : undefined;
}
