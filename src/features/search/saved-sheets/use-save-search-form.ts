import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { useSheetManager } from '@/design-system/sheet';
import { notify } from '@/design-system/toast';
import { changeSavedSearch, getSavedSearchChoices, type SavedSearchChoices } from '@/features/account/alerts';
import { useSaveForUser } from '@/features/account/sign-in-first';
import { rememberPlace } from '@/features/common/place';
import type { StoredSavedSearch } from '@/features/search/labels';
import type { SaveSearchPayload } from '@/features/search/saved';
import { requestPushNotificationsPermission } from '@/services/push';
import { logger } from '@/utils/logger';

import { handleSaveSearchAttempt } from './save-search';
import { trackAlert } from './track-alert';

const INSTANTLY = 0;

function getFirstChoices(
  { filters, geoSuggestion, editSearch }: SaveSearchPayload,
  known?: StoredSavedSearch,
): SavedSearchChoices {
  const choices = known ? getSavedSearchChoices(known) : { name: '', push: INSTANTLY, email: INSTANTLY };
  // One that only looks alike may be for other homes, and its name would be wrong for these.
  const ownName = editSearch && choices.name;
  return { ...choices, name: ownName || geoSuggestion?.geoLabel || filters.location.value };
}

/** `known` is the saved search that is edited, or that looks like the one to save, as the server has it by now. */
export function useSaveSearchForm(payload: SaveSearchPayload, known?: StoredSavedSearch) {
  const { filters, analyticsTaxonomy = {}, editSearch, onSaved } = payload;
  const [changes, setChanges] = useState<Partial<SavedSearchChoices>>({});
  const offered = getFirstChoices(payload, known);
  const choices = { ...offered, ...changes };
  const isPushOn = choices.push !== null;
  const { hideSheet } = useSheetManager();

  useEffect(() => {
    if (isPushOn) requestPushNotificationsPermission().catch(logger.captureException);
  }, [isPushOn]);

  async function store() {
    if (!editSearch) return handleSaveSearchAttempt(payload, { choices, changes });

    const isStillThere = rememberPlace();
    await changeSavedSearch(editSearch.id, changes, (alert) => trackAlert(alert, analyticsTaxonomy));
    if (!isPushOn && choices.email === null) return;
    notify({ type: 'success', heading: 'Search alerts on', text: isStillThere() ? undefined : choices.name });
  }

  const { save, isSaving, isSaved, hasFailed } = useSaveForUser(store, {
    afterSignIn: { type: 'save-search', filters, analyticsTaxonomy, editSearch, onSaved },
    about: choices.name,
    next: hideSheet,
    makeWay: hideSheet,
  });

  function handlePressSave() {
    Keyboard.dismiss();
    // The sheet takes presses for as long as it slides away.
    if (!isSaved) save();
  }

  const choose = (change: Partial<SavedSearchChoices>) =>
    setChanges((current) => ({ ...current, ...change }));

  return { offered, choices, choose, isSaving, hasFailed, handlePressSave };
}
