/*
 * Invites an owner to give the end date of a mortgage deal, or to say that it has already passed.
 * The first choice is reported and leads on to the date screen, which does the saving. The second
 * saves right here through the shared hook, which then returns to My Home. The route brings the
 * home and may bring its own texts and toast copy.
 */
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Image } from '@/design-system/image';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { SCREEN, type ScreenProps } from '@/navigation';
import { useAnalytics } from '@/services/analytics';
import { logger } from '@/utils/logger';

import { QuestionPage } from '../components/question-page';
import { getMortgageEndDate } from '../deal/end-date';
import { getSituationEvents } from '../deal/situation-events';
import { useSaveMortgage } from '../deal/use-save-mortgage';

const SCREEN_TAXONOMY = { screen: 'mortgageReminders', activity: 'mortgage_reminders' };

export function MortgageRemindersScreen({
  route,
  navigation,
}: ScreenProps<typeof SCREEN.MORTGAGE_REMINDERS>) {
  // Texts that are missing or empty fall back to the defaults below, because they are joined with
  // ||.
  const { uprn, title, subtitle, successCopy } = route.params;
  // Just one button on this screen saves, so 'ended' is the only name that can be busy.
  const { save, busyButton } = useSaveMortgage<'ended'>(uprn);
  const { trackClick, trackSaved } = getSituationEvents(uprn, SCREEN_TAXONOMY);

  useAnalytics({ eventName: 'Viewed Page', taxonomy: SCREEN_TAXONOMY });

  function onHandleDealEndDate() {
    trackClick('add_deal_end_date');
    // `successCopy` has to be passed on, or the toast after the date screen would lose the
    // opener's wording.
    navigation.navigate(SCREEN.DEAL_END_DATE, { uprn, successCopy });
  }

  function onHandleDealHasEnded() {
    // Is worked out once per press, so the log and the stored record show the same date. On 15
    // June 2026 it is 31 May.
    const mortgageEndDate = getMortgageEndDate('ended');
    save({
      button: 'ended',
      mortgageEndDate,
      successCopy,
      onStart: () =>
        logger.info('Saving user mortgage situation', { uprn, hasMortgage: true, mortgageEndDate }),
      // Runs after the record has been stored, so a failed save is not reported as a saved
      // profile.
      onSaved: () => trackSaved('mortgage_expired', { months_to_mortgage_deal_end_date: '-1' }),
    });
  }

  // While the save runs, the other button is disabled, so the date screen can't be opened in the
  // middle of it.
  return (
    <QuestionPage
      buttons={
        <>
          <Button startIcon="plus" disabled={busyButton === 'ended'} onPress={onHandleDealEndDate}>
            Add deal end date
          </Button>
          <Button variant="unfilled" loading={busyButton === 'ended'} onPress={onHandleDealHasEnded}>
            My deal has already ended
          </Button>
        </>
      }
    >
      <Image
        testID="mortgage-reminder-screen-image"
        name="timeToRemortgage"
        contentFit="contain"
        style={styles.illustration}
      />
      <Column gap="S200">
        <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold" align="center">
          {title || "We're helping homeowners cut their mortgage costs"}
        </Text>
        <Text align="center" style={styles.subtitle}>
          {subtitle || 'Share your mortgage deal end date to get remortgage reminders.'}
        </Text>
      </Column>
    </QuestionPage>
  );
}

const styles = StyleSheet.create(({ colors, radii }) => ({
  // Takes the room that the texts leave, up to the size at which the drawing is still sharp.
  illustration: { flexGrow: 1, minHeight: 200, maxHeight: 380, borderRadius: radii[500] },
  subtitle: { color: colors.inputTextPlaceholder },
}));
