import { FloatingButton } from '@/design-system/floating-buttons';
import { useSheetManager } from '@/design-system/sheet';
import { signInFirst } from '@/features/account/sign-in-first';
import { useSave } from '@/features/common/saving';
import { handleUnSaveSearchAttempt, SAVE_SEARCH_SHEET_ID } from '@/features/search/saved';
import { trackEvent, type Taxonomy } from '@/services/analytics';
import type { GeoSuggestion, SearchParamsFilters } from '@/state/search-filters';
import { useSingleRun } from '@/utils/hooks';
import { guardSecondTap } from '@/utils/second-tap';

type Props = {
  savedSearchId: string | null;
  filters: SearchParamsFilters;
  geoSuggestion: GeoSuggestion;
  /** The search's own. */
  analyticsTaxonomy: Taxonomy;
  /** What the press is reported with: it also says whether this is the list or the map. */
  pressTaxonomy: Taxonomy;
};

export function SaveSearchButton({
  savedSearchId,
  filters,
  geoSuggestion,
  analyticsTaxonomy,
  pressTaxonomy,
}: Props) {
  const { showSheet } = useSheetManager();

  const save = useSingleRun(() => {
    trackEvent({
      eventName: 'Click Save Search',
      eventLabel: 'save_search',
      eventAction: 'click',
      taxonomy: pressTaxonomy,
    });
    return signInFirst({
      action: { type: 'save-search', filters, analyticsTaxonomy },
      show: () => showSheet(SAVE_SEARCH_SHEET_ID, { payload: { filters, geoSuggestion, analyticsTaxonomy } }),
    });
  });

  const { save: unsave, isSaving: isDeleting } = useSave((id: string) => {
    // The button offers to save again as soon as the search is deleted.
    guardSecondTap();
    return handleUnSaveSearchAttempt(id);
  });

  return (
    <FloatingButton
      testID="floating-save-search-button"
      startIcon={savedSearchId ? 'saved' : 'save'}
      accessibilityLabel={savedSearchId ? 'Delete saved search' : 'Save search'}
      accessibilityHint={savedSearchId ? 'Deletes the saved search' : 'Saves the search'}
      loading={isDeleting}
      onPress={savedSearchId ? () => unsave(savedSearchId) : save}
    >
      {savedSearchId ? 'Saved' : 'Save search'}
    </FloatingButton>
  );
}
