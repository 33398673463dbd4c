/*
 * Lets a signed-in user tick marketing topics, or drop them all with one button. What the boxes
 * show is the stored preferences with the unsaved presses laid over them, so a press is visible
 * before the server has answered. Each press goes through `useNewestChoice`, which calls the save
 * and reports its outcome. The boxes appear only once the stored preferences are known; until then
 * there are skeletons or a retry message.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Callout } from '@/design-system/callout';
import { Column } from '@/design-system/layout';
import { LoadFailed } from '@/design-system/load-failed';
import { Skeleton } from '@/design-system/skeleton';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';
import { MarketingTopic, PartnerList } from '@/features/account/consents';
import { areKnown } from '@/features/account/newsletter-consent';
import { useSignInFirst } from '@/features/account/sign-in-first';
import { useFetchUser } from '@/services/current-user';

import { Page } from '../page';
import { useNewestChoice, useOutcomeToasts } from '../settings/use-newest-choice';
import {
  mapEmailPreferencesToConsentValues,
  MARKETING_PREFERENCES,
  saveConsents,
  type ConsentValues,
  withPresses,
  type Press,
} from './marketing-preferences';

const MARKETING_PREFERENCES_SCREEN_TEXT = {
  title: 'Manage your marketing preferences',
  subTitle:
    'You can update your marketing preferences below. It may take a few days for your preference to be updated in systems. For more information on our lawful basis for marketing and how we process your personal data see our Privacy Notice',
  unsubscribedWarningText:
    'You are currently unsubscribed from all marketing. If you wish to receive electronic communications from us, please set your preferences below.',
  unsubscribedButton: 'Unsubscribe from all of the above',
};

/**
 * Used for the control's key, for the toasts and in the load error, so a new wording here changes
 * all three.
 */
const SUBJECT = 'marketing preferences';

/** `pressed` is what this choice saves. `waiting` is what the boxes show until then: the earlier presses with it. */
type Choice = { pressed: Press[]; waiting: readonly Press[] };

export function MarketingPreferencesSettingsScreen() {
  useSignInFirst();
  const { userResponse, loading, refetch } = useFetchUser();
  const user = userResponse?.user;

  const tellOutcome = useOutcomeToasts(SUBJECT);
  // Saving sends `pressed` alone, never `waiting`. A box the user didn't touch is therefore not
  // overwritten with a value that may be out of date.
  const [pending, choose] = useNewestChoice({
    control: SUBJECT,
    save: ({ pressed }: Choice) => saveConsents(pressed),
    // One choice can hold several topics, as unsubscribing does, so the outcome is told for each
    // topic by name.
    tellOutcome: (isStored, { pressed }) => pressed.forEach(({ name }) => tellOutcome(isStored, name)),
  });

  const waiting = pending?.waiting ?? [];
  // With newsletter off still waiting, a press on new homes saves just new homes, while `waiting`
  // holds both. The order matters: `withPresses` lets the later of two presses on one box win.
  const press = (...pressed: Press[]) => choose({ pressed, waiting: [...waiting, ...pressed] });

  // Boxes need both a signed-in user and known preferences. A user known to be signed out keeps
  // seeing skeletons, since `useSignInFirst` deals with that case and a load error would be wrong.
  // What remains, such as a failed query, gets the retry message.
  return (
    <Page>
      <Text
        role="heading"
        fontGroup="plate"
        fontFamily="bodySemiBold"
        accessibilityHint="manage your marketing preferences"
      >
        {MARKETING_PREFERENCES_SCREEN_TEXT.title}
      </Text>
      <Text>{MARKETING_PREFERENCES_SCREEN_TEXT.subTitle}</Text>
      {user?.loggedIn && areKnown(user.emailPreferences) ? (
        <Preferences
          values={withPresses(mapEmailPreferencesToConsentValues(user.emailPreferences), waiting)}
          onPress={press}
        />
      ) : loading || user?.loggedIn === false ? (
        MARKETING_PREFERENCES.map(({ name }) => <Skeleton key={name} width="auto" height={sizes.L400} />)
      ) : (
        <LoadFailed message={`We couldn’t load your ${SUBJECT}.`} onRetry={refetch} />
      )}
    </Page>
  );
}

/**
 * Draws the warning, the boxes, the partner list and the unsubscribe button from `values`. It
 * keeps no copy of the ticks; its only state is whether the warning has ever shown.
 */
function Preferences({ values, onPress }: { values: ConsentValues; onPress: (...presses: Press[]) => void }) {
  // Topics without a stored answer are mapped to false, so a user who never chose anything counts
  // as unsubscribed too.
  const isUnsubscribed = !Object.values(values).includes(true);
  // Once the warning has shown, its room stays, so that the next box ticked is where it was.
  const [hasWarned, setHasWarned] = useState(isUnsubscribed);
  // Setting state during render makes React run this component again before it draws the children,
  // so the warning and the unticked box appear together. The `!hasWarned` check is what ends the
  // repetition.
  if (isUnsubscribed && !hasWarned) setHasWarned(true);

  // A warning that no longer applies is made transparent and hidden from screen readers instead of
  // being removed, which keeps its height.
  return (
    <>
      {hasWarned && (
        // With this margin, no box comes to stand where another one was.
        <Column marginVertical="S200" aria-hidden={!isUnsubscribed} style={!isUnsubscribed && styles.hidden}>
          <Callout variant="warning" align="flex-start">
            <Text>{MARKETING_PREFERENCES_SCREEN_TEXT.unsubscribedWarningText}</Text>
          </Callout>
        </Column>
      )}
      <Column testID="checkbox-container" gap="S500" marginVertical="S200">
        {MARKETING_PREFERENCES.map(({ name, label, helpText, testId }) => (
          <MarketingTopic
            key={name}
            testID={testId}
            label={label}
            description={helpText}
            value={values[name]}
            onValueChange={(agreed) => onPress({ name, agreed })}
          />
        ))}
      </Column>
      <PartnerList />
      <Button
        inline
        testID="marketing-preferences-screen-unsubscribe-button"
        variant="unfilled"
        style={styles.unsubscribe}
        onPress={() => onPress(...MARKETING_PREFERENCES.map(({ name }) => ({ name, agreed: false })))}
      >
        {MARKETING_PREFERENCES_SCREEN_TEXT.unsubscribedButton}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  unsubscribe: { alignSelf: 'flex-start' },
});
