import { TRACKED_PROPERTIES_PAGINATION_LIMIT } from '@/config';

import { useMyHomeProperties } from './use-my-home-properties';

const FIRST_PAGE = { offset: 0, limit: TRACKED_PROPERTIES_PAGINATION_LIMIT };

/** The homes to choose from: those of the first page at once, then those that newer trackings pushed off it. */
export function useAllMyHomes() {
  const firstPage = useMyHomeProperties({ variables: FIRST_PAGE });
  const all = useMyHomeProperties({ skip: !firstPage.hasMore });
  const hasAll = all.myHomeProperties.length > 0;
  const { error, refetch } = firstPage.hasMore && !firstPage.error ? all : firstPage;

  return {
    myHomeProperties: hasAll ? all.myHomeProperties : firstPage.myHomeProperties,
    loading: firstPage.loading || all.loading,
    error,
    refetch,
  };
}
