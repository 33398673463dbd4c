import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { useHideOwnSheet } from '@/design-system/sheet';
import { toEmailFrequency } from '@/features/account/alerts';
import { signInFirst } from '@/features/account/sign-in-first';
import type { SaveSearchPayload } from '@/features/search/saved';
import { SavedSearchAlertChannel } from '@/graphql';
import { requestPushNotificationsPermission } from '@/services/push';
import { useSingleRun, useStatus } from '@/utils/hooks';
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
  const { status, updateStatus } = useStatus();
  const hideSheet = useHideOwnSheet();

  useEffect(() => {
    if (choices.mobile) requestPushNotificationsPermission().catch(logger.captureException);
  }, [choices.mobile]);

  async function save() {
    // The name travels with an existing alert only, so a search without any is saved anew.
    const isStored = editSearch?.alerts.length
      ? await updateAlerts(editSearch, choices, analyticsTaxonomy)
      : await handleSaveSearchAttempt(payload, choices);
    updateStatus(isStored ? 'success' : 'error');
    if (isStored) hideSheet();
  }

  const handlePressSave = useSingleRun(async () => {
    Keyboard.dismiss();
    // The sheet takes presses for as long as it slides away.
    if (status === 'success') return;

    updateStatus('in-progress');
    const user = await signInFirst({
      action: { type: 'save-search', filters, analyticsTaxonomy },
      run: save,
    });
    if (user === 'unknown') updateStatus('error');
    // It would lie over the sign-in screen.
    if (user === 'out') hideSheet();
  });

  const choose = (change: Partial<SearchChoices>) => setChoices((current) => ({ ...current, ...change }));

  return { choices, choose, status, handlePressSave };
}
