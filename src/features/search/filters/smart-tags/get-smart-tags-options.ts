/*
 * Turns tags into dropdown rows, with the show-all row first and each tag's key as its value.
 */
import type { SupportedSmartTag } from '@/state/search';
import { SHOW_ALL_OPTION, type FilterOption } from '@/state/search-filters';

export function getSmartTagsOptions(tags: readonly SupportedSmartTag[]): FilterOption[] {
  return [SHOW_ALL_OPTION, ...tags.map(({ key, name }) => ({ key, label: name, value: key }))];
}
