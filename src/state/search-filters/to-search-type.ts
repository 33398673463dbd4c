import { SEARCH_TYPE, type SearchType } from '@/config';

/** Whatever is not to rent, such as new homes, is for sale. */
export function toSearchType(section: string | undefined): SearchType {
  return section === SEARCH_TYPE.TO_RENT ? SEARCH_TYPE.TO_RENT : SEARCH_TYPE.FOR_SALE;
}
