import { FloatingButton } from '@/design-system/floating-buttons';
import { useSheetManager } from '@/design-system/sheet';
import { signInFirst } from '@/features/account/sign-in-first';
import { useSave } from '@/features/common/saving';
import { handleUnSaveSearchAttempt, SAVE_SEARCH_SHEET_ID, useIsBeingSaved } from '@/features/search/saved';
import type { SearchRecord } from '@/navigation';
import { trackEvent, type Taxonomy } from '@/services/analytics';

type Props = {
  savedSearchId: string | null;
  /** The search on show. */
  search: SearchRecord;
  /** The search's own. */
  analyticsTaxonomy: Taxonomy;
  /** What the press is reported with: it also says whether this is the list or the map. */
  pressTaxonomy: Taxonomy;
};

export function SaveSearchButton({ savedSearchId, search, analyticsTaxonomy, pressTaxonomy }: Props) {
  const { showSheet } = useSheetManager();
  const isBeingSaved = useIsBeingSaved(search.filterParams.filters);

  function save() {
    if (isBeingSaved) return undefined;
    trackEvent({
      eventName: 'Click Save Search',
      eventLabel: 'save_search',
      eventAction: 'click',
      taxonomy: pressTaxonomy,
    });
    const { geoSuggestion, filterParams } = search;
    const errand = { filters: filterParams.filters, analyticsTaxonomy, searchKey: search.key };
    return signInFirst({
      action: { type: 'save-search', ...errand },
      show: () => showSheet(SAVE_SEARCH_SHEET_ID, { payload: { ...errand, geoSuggestion } }),
    });
  }

  const { save: unsave, isSaving: isDeleting } = useSave(handleUnSaveSearchAttempt, {
    about: search.geoSuggestion.geoLabel,
    describeFailure: (name) => `We couldn’t delete ${name}.`,
  });

  return (
    <FloatingButton
      testID="floating-save-search-button"
      startIcon={savedSearchId ? 'saved' : 'save'}
      accessibilityLabel={savedSearchId ? 'Delete saved search' : 'Save search'}
      accessibilityHint={savedSearchId ? 'Deletes the saved search' : 'Saves the search'}
      loading={isDeleting || isBeingSaved}
      onPress={savedSearchId ? () => unsave(savedSearchId) : save}
    >
      {savedSearchId ? 'Saved' : 'Save search'}
    </FloatingButton>
  );
}
