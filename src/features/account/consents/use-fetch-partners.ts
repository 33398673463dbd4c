/*
 * Fetches both partner lists in one query and turns each into an item that an accordion can show.
 * A request that is loading or has failed marks both items alike, whereas a CMS error marks only
 * the list it came with.
 */
import { useEffect, useMemo } from 'react';

import { FETCH_PARTNER_LIST, type FetchPartnerListsQuery } from '@/graphql';
import { useQuery } from '@/services/network';
import { logger } from '@/utils/logger';

import { extractTextFromRichText, isRichTextArray } from './rich-text';

const PartnerListKeys = { DEVELOPERS: 'developers', PARTNERS: 'partners' } as const;

export type PartnerItem = { header: string; keyName: string } & (
  { status: 'loading' | 'error' } | { status: 'success'; data: string[] }
);

type Entry = FetchPartnerListsQuery['marketingPartners'];

function getPartnerAccordionItem(
  header: string,
  keyName: string,
  { loading, data, error }: { loading: boolean; data?: Entry; error?: unknown },
): PartnerItem {
  // Loading is tested first, so it wins over an error or data that are there at the same time.
  if (loading) return { header, keyName, status: 'loading' };
  if (error) return { header, keyName, status: 'error' };
  // A CMS error arrives as data of a request that succeeded, so `error` is unset and the type name
  // has to be checked.
  if (data?.__typename === 'CMSError') {
    logger.error('Error fetching partners.', { header, keyName, errorCode: data.errorCode });
    return { header, keyName, status: 'error' };
  }

  const nodes = data?.content?.content;
  return isRichTextArray(nodes)
    ? { header, keyName, status: 'success', data: extractTextFromRichText(nodes) }
    : { header, keyName, status: 'loading' };
}

/** The two lists, developers first. Each can fail while the other shows. */
export function useFetchPartners(newHomesDevelopersId: string, marketingPartnersId: string): PartnerItem[] {
  const { loading, data, error } = useQuery(FETCH_PARTNER_LIST, {
    variables: { newHomesDevelopersId, marketingPartnersId },
  });

  // In an effect keyed on the error, so that rendering again does not report the same one twice.
  useEffect(() => {
    if (error) logger.captureException(error);
  }, [error]);

  return useMemo(
    () => [
      getPartnerAccordionItem('New homes developers', PartnerListKeys.DEVELOPERS, {
        loading,
        error,
        data: data?.newHomesDevelopers,
      }),
      getPartnerAccordionItem('Partner offers', PartnerListKeys.PARTNERS, {
        loading,
        error,
        data: data?.marketingPartners,
      }),
    ],
    [loading, data, error],
  );
}
