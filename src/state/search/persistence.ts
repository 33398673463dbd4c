import { SEARCH_TYPE, SearchSortOrder } from '@/config';
import {
  allOf,
  filterEntriesLike,
  isBoolean,
  isNumber,
  isText,
  listOf,
  memberOf,
  optional,
  recordOf,
  type SlicePersistence,
} from '@/state/persistence';
import { filtersOptions } from '@/state/search-filters';
import { StorageKeys } from '@/storage';

import { changeFilters, migrations } from './migrations';
import type { SearchState } from './reducer';

export const searchPersistence: SlicePersistence<SearchState> = {
  key: StorageKeys.QUARVO_SEARCH,
  migrations,
  // An entry that the record lacks starts as its initial one, so no reader has to ask whether it exists.
  complete: changeFilters((filters) => ({ ...filtersOptions, ...filters })),
  fields: {
    filters: allOf(
      filterEntriesLike(filtersOptions),
      recordOf({ section: recordOf({ selectedValue: memberOf(SEARCH_TYPE) }) }),
    ),
    sortOrder: memberOf(SearchSortOrder),
    smartTags: listOf(recordOf({ key: isText, name: isText })),
    smartTagsTimestamp: optional(isNumber),
    recommendedPlusBoostFlag: isBoolean,
  },
};
