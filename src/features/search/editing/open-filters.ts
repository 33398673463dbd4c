import { openAbove, SCREEN, type SearchRecord, type useSearchNavigation } from '@/navigation';

/** Opens the filters of the search on show, above it. */
export function openFilters(navigation: ReturnType<typeof useSearchNavigation>, search: SearchRecord): void {
  openAbove(navigation, SCREEN.SEARCH_FILTERS, { ...search, skipSemanticFlow: true });
}
