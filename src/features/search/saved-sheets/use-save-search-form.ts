import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { useHideOwnSheet } from '@/design-system/sheet';
import { toEmailFrequency } from '@/features/account/alerts';
import { signInFirst } from '@/features/account/sign-in-first';
import { useSave } from '@/features/common/saving';
import type { SaveSearchPayload } from '@/features/search/saved';
import { SavedSearchAlertChannel } from '@/graphql';
import { requestPushNotificationsPermission } from '@/services/push';
import { logger } from '@/utils/logger';

import type { SearchChoices } from './format-filters';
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

export function useSaveSearchForm(payload: SaveSearchPayload) {
  const { filters, analyticsTaxonomy = {}, editSearch } = payload;
  const [choices, setChoices] = useState(() => getFirstChoices(payload));
  const hideSheet = useHideOwnSheet();

  useEffect(() => {
    if (choices.mobile) requestPushNotificationsPermission().catch(logger.captureException);
  }, [choices.mobile]);

  // The name travels with an existing alert only, so a search without any is saved anew.
  const store = () =>
    editSearch?.alerts.length
      ? updateAlerts(editSearch, choices, analyticsTaxonomy)
      : handleSaveSearchAttempt(payload, choices);

  const { save, isSaving, isSaved, hasFailed, reset } = useSave(
    () => signInFirst({ action: { type: 'save-search', filters, analyticsTaxonomy }, run: store }),
    {
      next(user) {
        if (user === 'unknown') reset();
        // It would also lie over the sign-in screen.
        else hideSheet();
      },
    },
  );

  function handlePressSave() {
    Keyboard.dismiss();
    // The sheet takes presses for as long as it slides away.
    if (!isSaved) void save();
  }

  const choose = (change: Partial<SearchChoices>) => setChoices((current) => ({ ...current, ...change }));

  return { choices, choose, isSaving, hasFailed, handlePressSave };
}
