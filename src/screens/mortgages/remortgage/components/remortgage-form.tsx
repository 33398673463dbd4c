/*
 * Asks an owner when the mortgage deal ends, with a switch for a deal that is already over and a
 * button for having no mortgage. The pickers, the switch and the error are local state, from which
 * one of three answers is derived on a press. The shared hook stores it, and only then is it
 * reported and logged as saved. The state lasts as long as the form is mounted, so another home
 * needs a fresh mount to start empty.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { Icon } from '@/design-system/icon';
import { Row } from '@/design-system/layout';
import { ReplayMask } from '@/design-system/replay-mask';
import { Separator } from '@/design-system/separator';
import { Text } from '@/design-system/text';
import { Toggle } from '@/design-system/toggle';
import { sizes } from '@/design-system/tokens';
import { trackEvent } from '@/services/analytics';
import { logger } from '@/utils/logger';

import { QuestionPage } from '../../components/question-page';
import { getMortgageEndDate } from '../../deal/end-date';
import { useDealEndDateSelection } from '../../deal/use-deal-end-date-selection';
import { useSaveMortgage } from '../../deal/use-save-mortgage';
import { EVENT_CATEGORY, REMORTGAGE_DATA_SCREEN_TEST_IDS as TEST_IDS, SCREEN_TAXONOMY } from '../constants';
import { Calendar } from './calendar';

const HAS_ENDED = 'My deal has already ended';

/** By the names under which they are reported. */
type Answer = 'no_mortgage' | 'mortgage_expired' | 'mortgage_deal_end_month';

type Props = {
  /**
   * The home that the question was opened for. Answers are stored under it even when its details
   * could not be loaded.
   */
  uprn: string;
  /** Is missing, like the address, when the home could not be loaded. Nothing is reported then. */
  loadedUprn?: string;
  address?: string | null;
};

export function RemortgageForm({ uprn, loadedUprn, address }: Props) {
  // Lives here and not in the calendar, which is unmounted while the switch is on. A chosen month
  // is therefore still there when the switch is turned off again.
  const selection = useDealEndDateSelection();
  const [hasEnded, setHasEnded] = useState(false);
  const [lacksDate, setLacksDate] = useState(false);
  // 'save' stands for the button that covers both kinds of mortgage answer, 'skip' for the one
  // without a mortgage.
  const { save, busyButton } = useSaveMortgage<'save' | 'skip'>(uprn);

  function trackSaved(eventLabel: Answer) {
    if (!loadedUprn) return;
    trackEvent({
      eventName: 'Mortgage Profile Saved',
      eventAction: 'save',
      eventCategory: EVENT_CATEGORY,
      eventLabel,
      uprn: loadedUprn,
      taxonomy: { ...SCREEN_TAXONOMY, uprn: loadedUprn },
    });
  }

  // The date must be left out for 'no_mortgage' and given for the other two, because the save hook
  // decides from its presence whether there is a mortgage.
  function addMortgageDetails(answer: Answer, mortgageEndDate?: string) {
    const details = { uprn, userHasMortgage: answer !== 'no_mortgage' };
    // Having no mortgage is a full answer too, so an error left by an earlier press has to go.
    setLacksDate(false);
    save({
      button: details.userHasMortgage ? 'save' : 'skip',
      mortgageEndDate,
      successCopy: answer === 'mortgage_deal_end_month' ? 'Deal end date added' : 'Mortgage situation saved',
      onStart: () => logger.info('Begin saving user mortgage details', details),
      // Is reached only once the record is stored. A failed save leaves no saved event and no
      // success entry in the log.
      onSaved: () => {
        trackSaved(answer);
        logger.info('User mortgage situation saved successfully', { ...details, mortgageEndDate });
      },
    });
  }

  // The order decides the answer: the switch comes before the pickers. With December 2026 chosen
  // and the switch on, a press on 15 June 2026 stores 31 May 2026. With the switch off it stores
  // 31 December, and with no full date it shows the error and saves nothing.
  function saveMortgageEndDate() {
    const { chosenMonth } = selection;
    if (hasEnded) addMortgageDetails('mortgage_expired', getMortgageEndDate('ended'));
    else if (chosenMonth) addMortgageDetails('mortgage_deal_end_month', getMortgageEndDate(chosenMonth));
    else setLacksDate(true);
  }

  // Either position changes what is still needed, so the old error is cleared and the next press
  // judges anew.
  function handleToggleChange(isOn: boolean) {
    setLacksDate(false);
    setHasEnded(isOn);
  }

  // Each button is disabled while the other one's save runs, so two different answers can't be
  // sent at once.
  return (
    <QuestionPage
      testID={TEST_IDS.screen}
      buttons={
        <>
          <Button
            loading={busyButton === 'save'}
            disabled={busyButton === 'skip'}
            onPress={saveMortgageEndDate}
          >
            Save and continue
          </Button>
          <Button
            variant="unfilled"
            loading={busyButton === 'skip'}
            disabled={busyButton === 'save'}
            onPress={() => addMortgageDetails('no_mortgage')}
          >
            {"I don't have a mortgage"}
          </Button>
        </>
      }
    >
      <View style={styles.card}>
        <Row align="center" gap="S400">
          <Icon testID={TEST_IDS.icon} name="house" size={sizes.L400} />
          <ReplayMask style={styles.fill}>
            <Text testID={TEST_IDS.address} fontGroup="whisk" fontFamily="bodySemiBold">
              {address}
            </Text>
          </ReplayMask>
        </Row>
        <Separator withMargin={false} />
        <Text fontGroup="whisk">Share your mortgage deal end date to get remortgage reminders</Text>
        <Separator withMargin={false} />
        <ErrorLine message={lacksDate ? 'Select a deal end date' : undefined} />
        <Toggle
          testID={TEST_IDS.toggle}
          label={HAS_ENDED}
          labelFontFamily="bodySemiBold"
          value={hasEnded}
          onValueChange={handleToggleChange}
        />
        {!hasEnded && <Calendar {...selection} />}
      </View>
    </QuestionPage>
  );
}

/**
 * `fill` gives the address the width that the icon leaves, so a long one wraps inside the card.
 */
const styles = StyleSheet.create(({ colors, radii, space }) => ({
  card: {
    gap: space.S400,
    padding: space.S400,
    borderRadius: radii[500],
    backgroundColor: colors.graphicBackgroundAccent,
  },
  fill: { flex: 1 },
}));
