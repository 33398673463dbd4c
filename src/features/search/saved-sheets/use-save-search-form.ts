/*
 * Holds the state of the save sheet and stores it, as a new search or as changes to editSearch.
 * What was offered first and what the user has changed are kept apart: the two merged are shown
 * and saved for a new search, while an existing one is sent the changes alone. afterSignIn carries
 * the changes too, and a payload that holds them starts the form from there.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { useSheetManager } from '@/design-system/sheet';
import {
  changeSavedSearch,
  getSavedSearchChoices,
  toEmailFrequency,
  type SavedSearchChoices,
} from '@/features/account/alerts';
import { useSave } from '@/features/common/saving';
import { noteSave, type SaveSearchPayload } from '@/features/search/saved';
import { requestPushNotificationsPermission } from '@/services/push';
import { logger } from '@/utils/logger';

import { handleSaveSearchAttempt } from './save-search';
import { trackAlert } from './track-alert';

const INSTANTLY = 0;

function getFirstChoices({ filters, geoSuggestion, editSearch }: SaveSearchPayload): SavedSearchChoices {
  const choices = editSearch
    ? getSavedSearchChoices(editSearch)
    : { name: '', push: INSTANTLY, email: INSTANTLY };
  // An empty name falls through to the label of the place, then to the location's value.
  return { ...choices, name: choices.name || geoSuggestion?.geoLabel || filters.location.value };
}

export function useSaveSearchForm(payload: SaveSearchPayload) {
  const { filters, analyticsTaxonomy = {}, editSearch, searchKey } = payload;
  const [chosen, setChosen] = useState(payload.changes ?? {});
  const offered = getFirstChoices(payload);
  // "Instantly" is shown for a frequency that is not on offer, and is then saved as well.
  const isShownAsStored = toEmailFrequency(offered.email) === offered.email;
  // The user's choices are spread last, so an email frequency picked in the sheet replaces the 0.
  const changes = isShownAsStored ? chosen : { email: INSTANTLY, ...chosen };
  const choices = { ...offered, ...changes };
  const isPushOn = choices.push !== null;
  const { hideSheet } = useSheetManager();

  // Asks when the sheet opens with push on, and again when it is switched back on.
  useEffect(() => {
    if (isPushOn) requestPushNotificationsPermission().catch(logger.captureException);
  }, [isPushOn]);

  async function store() {
    if (!editSearch) return noteSave(filters, handleSaveSearchAttempt(payload, choices));
    await changeSavedSearch(editSearch.id, changes, (alert) => trackAlert(alert, analyticsTaxonomy));
  }

  // True for 0 as well, which a truthiness test would miss. Null (switched off) and undefined
  // (untouched) don't count.
  const hasChosenAlerts = [changes.push, changes.email].some((frequency) => typeof frequency === 'number');
  const { save, isSaving, hasFailed } = useSave(store, {
    // A new search has a toast of its own, which may name the one that it replaces.
    successToast: editSearch && hasChosenAlerts ? { when: 'always', heading: 'Search alerts on' } : undefined,
    afterSignIn: { type: 'save-search', filters, analyticsTaxonomy, editSearch, changes, searchKey },
    about: choices.name || offered.name,
    describeFailure: (name) => `We couldn’t save ${name}.`,
    next: hideSheet,
  });

  function handlePressSave() {
    Keyboard.dismiss();
    save();
  }

  // Merges into the current state, so two calls before a render both count.
  const choose = (change: Partial<SavedSearchChoices>) => setChosen((current) => ({ ...current, ...change }));

  return { choices, choose, isSaving, hasFailed, handlePressSave };
}
