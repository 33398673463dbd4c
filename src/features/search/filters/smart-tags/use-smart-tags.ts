import { useEffect, useMemo } from 'react';

import { SEARCH_TYPE, type SearchType } from '@/config';
import { GET_SUPPORTED_SMART_TAGS } from '@/graphql';
import { client } from '@/services/network';
import {
  clearExpiredSmartTags,
  clearExpiredSmartTagsRent,
  searchTypeSelector,
  selectSearch,
  setSmartTags,
  setSmartTagsRent,
} from '@/state/search';
import { useAppDispatch, useAppSelector, type AppDispatch } from '@/state/store';
import { compact } from '@/utils/list';

export const SIX_HOURS_MS = 6 * 60 * 60 * 1000;

const CACHES = {
  [SEARCH_TYPE.FOR_SALE]: {
    tags: 'smartTags',
    storedAt: 'smartTagsTimestamp',
    store: setSmartTags,
    clear: clearExpiredSmartTags,
  },
  [SEARCH_TYPE.TO_RENT]: {
    tags: 'smartTagsRent',
    storedAt: 'smartTagsRentTimestamp',
    store: setSmartTagsRent,
    clear: clearExpiredSmartTagsRent,
  },
} as const;

async function renewSmartTags(section: SearchType, dispatch: AppDispatch) {
  const cache = CACHES[section];
  dispatch(cache.clear());
  try {
    const { data } = await client.query({
      query: GET_SUPPORTED_SMART_TAGS,
      variables: { input: { category: 'residential', section } },
      // The client's cache would hand the expired list back as fresh.
      fetchPolicy: 'no-cache',
    });
    dispatch(cache.store(compact(data?.supportedSmartTags)));
  } catch {
    // Searching works without the tags, and the next screen that wants them asks again.
  }
}

/** The property features that the server can search for: in the given section, or else in the chosen one. */
export function useSmartTags(givenSection?: SearchType) {
  const dispatch = useAppDispatch();
  const section = useAppSelector((state) => givenSection ?? searchTypeSelector(state).selectedValue);
  const tags = useAppSelector((state) => selectSearch(state)[CACHES[section].tags]);
  const storedAt = useAppSelector((state) => selectSearch(state)[CACHES[section].storedAt]);
  const isExpired = !storedAt || Date.now() - storedAt > SIX_HOURS_MS;

  useEffect(() => {
    if (isExpired) void renewSmartTags(section, dispatch);
  }, [isExpired, section, dispatch]);

  const activeSmartTags = useMemo(() => tags.filter((tag) => tag.active), [tags]);
  return { activeSmartTags };
}
