import { useEffect, useMemo, useSyncExternalStore } from 'react';

import { SEARCH_TYPE, type SearchType } from '@/config';
import { GET_SUPPORTED_SMART_TAGS } from '@/graphql';
import { client } from '@/services/network';
import {
  clearExpiredSmartTags,
  clearExpiredSmartTagsRent,
  searchTypeSelector,
  selectFilterValue,
  selectSearch,
  selectSmartTags,
  setSmartTags,
  setSmartTagsRent,
} from '@/state/search';
import type { SearchParams } from '@/state/search-filters';
import { useAppDispatch, useAppSelector, type AppDispatch } from '@/state/store';
import { compact } from '@/utils/list';
import { createListeners } from '@/utils/listeners';

export const SIX_HOURS_MS = 6 * 60 * 60 * 1000;

const CACHES = {
  [SEARCH_TYPE.FOR_SALE]: {
    storedAt: 'smartTagsTimestamp',
    store: setSmartTags,
    clear: clearExpiredSmartTags,
  },
  [SEARCH_TYPE.TO_RENT]: {
    storedAt: 'smartTagsRentTimestamp',
    store: setSmartTagsRent,
    clear: clearExpiredSmartTagsRent,
  },
} as const;

/** The sections whose list is being asked for. */
const onTheirWay = new Set<SearchType>();
const listeners = createListeners();

async function renewSmartTags(section: SearchType, dispatch: AppDispatch) {
  const cache = CACHES[section];
  onTheirWay.add(section);
  listeners.notify();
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
  onTheirWay.delete(section);
  listeners.notify();
}

/** The property features that the server can search for: in the given section, or else in the chosen one. */
export function useSmartTags(givenSection?: SearchType) {
  const dispatch = useAppDispatch();
  const section = useAppSelector((state) => givenSection ?? searchTypeSelector(state).selectedValue);
  const tags = useAppSelector(selectSmartTags(section));
  const storedAt = useAppSelector((state) => selectSearch(state)[CACHES[section].storedAt]);
  const isExpired = !storedAt || Date.now() - storedAt > SIX_HOURS_MS;

  useEffect(() => {
    if (isExpired) void renewSmartTags(section, dispatch);
  }, [isExpired, section, dispatch]);

  const activeSmartTags = useMemo(() => tags.filter((tag) => tag.active), [tags]);
  return { activeSmartTags };
}

/**
 * Whether a search must wait for the list of its section, which may lack some of the chosen features. Those of the edited
 * search are from its own section's.
 */
export function useIsAwaitingSmartTags(edited: SearchParams | undefined): boolean {
  const section = useAppSelector(selectFilterValue('section'));
  const hasTags = useAppSelector((state) => selectFilterValue('smartTags')(state).some(Boolean));
  const isOnItsWay = useSyncExternalStore(listeners.subscribe, () => onTheirWay.has(section));
  useSmartTags();
  return isOnItsWay && hasTags && section !== edited?.filters.section;
}
