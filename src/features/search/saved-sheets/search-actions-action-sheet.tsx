/*
 * Shows the actions for one search, saved or recent, as rows in a sheet. Deletion is offered for
 * both kinds and runs through useSave, whose isSaving disables the rows until it ends; then the
 * sheet closes. A saved search also gets a row that opens the save sheet on it.
 */
import { ActionList, ActionRow } from '@/design-system/action-row';
import { useSheetManager } from '@/design-system/sheet';
import { useSave } from '@/features/common/saving';
import type { StoredSavedSearch } from '@/features/search/labels';
import {
  handleUnSaveSearchAttempt,
  SAVE_SEARCH_SHEET_ID,
  unpackKeptFilters,
  type SearchActionsPayload,
} from '@/features/search/saved';
import { useAppDispatch } from '@/state/store';
import { deleteRecentSearch } from '@/state/user';

export function SearchActionsActionSheetContentContainer({ search }: SearchActionsPayload) {
  const dispatch = useAppDispatch();
  const { showSheet, hideSheet } = useSheetManager();
  // A recent search gets no name here. The failure message then calls it by its geoLabel, as it
  // does a saved one with an empty name.
  const ownName = search.kind === 'saved' ? search.name : undefined;

  const { save: handleDelete, isSaving: isDeleting } = useSave(
    async () => {
      try {
        // Awaited, so that a rejection reaches useSave. Otherwise the sheet would close before the
        // request had ended.
        if (search.kind === 'saved') await handleUnSaveSearchAttempt(search.id);
        else dispatch(deleteRecentSearch(search.id));
      } finally {
        // Closes after a failure too; the error still goes on to useSave, as nothing catches it
        // here.
        hideSheet();
      }
    },
    {
      about: ownName || search.filters.geoSuggestion?.geoLabel,
      describeFailure: (name) => `We couldn’t delete ${name}.`,
    },
  );

  function handleManageNotifications(editSearch: StoredSavedSearch) {
    const payload = { ...unpackKeptFilters(editSearch.filters), editSearch };
    showSheet(SAVE_SEARCH_SHEET_ID, { title: 'Search updates', payload });
  }

  return (
    <ActionList testID="search-actions-action-sheet-content">
      {search.kind === 'saved' && (
        <ActionRow
          testID="manage-notifications"
          icon="notificationOn"
          label="Manage notifications"
          disabled={isDeleting}
          onPress={() => handleManageNotifications(search)}
        />
      )}
      <ActionRow
        testID="delete-search"
        icon="bin"
        label="Delete search"
        isDestructive
        loading={isDeleting}
        disabled={isDeleting}
        onPress={handleDelete}
      />
    </ActionList>
  );
}
