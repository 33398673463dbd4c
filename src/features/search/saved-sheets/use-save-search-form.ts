import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { useHideOwnSheet } from '@/design-system/sheet';
import { toEmailFrequency } from '@/features/account/alerts';
import { useSaveForUser } from '@/features/account/sign-in-first';
import type { StoredSavedSearch } from '@/features/search/labels';
import { noteSavedSearch, type SaveSearchPayload, type SearchChoices } from '@/features/search/saved';
import { SavedSearchAlertChannel } from '@/graphql';
import { requestPushNotificationsPermission } from '@/services/push';
import { logger } from '@/utils/logger';

import { handleSaveSearchAttempt } from './save-search';
import { updateAlerts } from './update-alerts';

function getFirstChoices({ filters, geoSuggestion, editSearch }: SaveSearchPayload): SearchChoices {
  const frequencyOf = (channel: SavedSearchAlertChannel) =>
    editSearch ? (editSearch.alerts.find((alert) => alert.channel === channel)?.frequency ?? null) : 0;
  const emailFrequency = frequencyOf(SavedSearchAlertChannel.Email);

  return {
    name: editSearch?.name || geoSuggestion?.geoLabel || filters.location.value,
    mobile: frequencyOf(SavedSearchAlertChannel.Mobile) !== null,
    email: emailFrequency !== null,
    emailFrequency: toEmailFrequency(emailFrequency) ?? 0,
  };
}

/** `found` is the saved search that the filters already are. */
export function useSaveSearchForm(payload: SaveSearchPayload, found?: StoredSavedSearch) {
  const { filters, analyticsTaxonomy = {} } = payload;
  // A new search is found among the saved ones before its sheet has closed.
  const [editSearch] = useState(payload.editSearch ?? found);
  const [choices, setChoices] = useState(() => getFirstChoices({ ...payload, editSearch }));
  const hideSheet = useHideOwnSheet();

  useEffect(() => {
    if (choices.mobile) requestPushNotificationsPermission().catch(logger.captureException);
  }, [choices.mobile]);

  // The name travels with an existing alert only, so a search without any is saved anew.
  async function store() {
    if (!editSearch?.alerts.length) return handleSaveSearchAttempt(payload, choices);
    await updateAlerts(editSearch, choices, analyticsTaxonomy);
    // The filters of one that was picked from the list may be those of another one too: it leaves out travel times.
    if (!payload.editSearch) noteSavedSearch(filters, editSearch.id);
  }

  const { save, isSaving, isSaved, hasFailed } = useSaveForUser(store, {
    afterSignIn: { type: 'save-search', filters, analyticsTaxonomy },
    next: hideSheet,
  });

  function handlePressSave() {
    Keyboard.dismiss();
    // The sheet takes presses for as long as it slides away.
    if (!isSaved) save();
  }

  const choose = (change: Partial<SearchChoices>) => setChoices((current) => ({ ...current, ...change }));

  return { editSearch, choices, choose, isSaving, hasFailed, handlePressSave };
}
