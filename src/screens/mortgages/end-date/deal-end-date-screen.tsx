/*
 * Asks for the month in which a mortgage deal ends and saves it, or saves that the deal is already
 * over. Both buttons run through one function, which works out the end, shows an error if there is
 * none and otherwise hands the date to the shared save hook. That hook stores the answer, shows
 * the toast and returns to My Home.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { Row } from '@/design-system/layout';
import { PickerRange } from '@/design-system/picker';
import { Text } from '@/design-system/text';
import type { SCREEN, ScreenProps } from '@/navigation';
import { useAnalytics } from '@/services/analytics';
import { logger } from '@/utils/logger';

import { QuestionPage } from '../components/question-page';
import { getMortgageEndDate } from '../deal/end-date';
import { useDealEndDateSelection } from '../deal/use-deal-end-date-selection';
import { useSaveMortgage } from '../deal/use-save-mortgage';

const DEAL_END_DATE_SCREEN_TEST_IDS = {
  screen: 'deal-end-date-screen',
  picker: 'deal-end-date-picker',
} as const;
const SCREEN_TAXONOMY = { screen: 'dealEndDate', activity: 'deal_end_date' };
const NO_DATE = 'Select a deal end date. If your deal has already ended, let us know below.';

export function DealEndDateScreen({ route }: ScreenProps<typeof SCREEN.DEAL_END_DATE>) {
  const { uprn, successCopy } = route.params;
  const { month, year, data, chosenMonth, onMonthChange, onYearChange } = useDealEndDateSelection();
  // `busyButton` names the button whose save is running. That one shows a spinner and the other is
  // disabled, so the two answers can't compete.
  const { save, busyButton } = useSaveMortgage<'next' | 'ended'>(uprn);
  // Is set only by a press, so the message stays while the pickers change and goes with the next
  // press that has a date.
  const [lacksDate, setLacksDate] = useState(false);

  useAnalytics({ eventName: 'Viewed Page', taxonomy: SCREEN_TAXONOMY });

  function addMortgageDetails(button: 'next' | 'ended') {
    // "It's already ended" wins over whatever the pickers hold, so a half or fully chosen date
    // doesn't matter to it.
    const end = button === 'ended' ? 'ended' : chosenMonth;
    setLacksDate(!end);
    // Nothing is saved without a full date: February with no year stops here, and the error line
    // appears.
    if (!end) return;

    // February 2027 becomes 2027-02-28T00:00:00.000Z. For "ended" it is the end of last month, so
    // 31 May when pressed on 15 June 2026.
    const mortgageEndDate = getMortgageEndDate(end);
    save({
      button,
      mortgageEndDate,
      successCopy,
      // Logged from here and not before `save`, so that a press which is dropped leaves no log
      // entry.
      onStart: () =>
        logger.info('Saving user mortgage situation', { uprn, hasMortgage: true, mortgageEndDate }),
    });
  }

  return (
    <QuestionPage
      testID={DEAL_END_DATE_SCREEN_TEST_IDS.screen}
      buttons={
        <>
          <Button
            endIcon="arrowRight"
            loading={busyButton === 'next'}
            disabled={busyButton === 'ended'}
            onPress={() => addMortgageDetails('next')}
          >
            Next
          </Button>
          <Button
            variant="unfilled"
            loading={busyButton === 'ended'}
            disabled={busyButton === 'next'}
            onPress={() => addMortgageDetails('ended')}
          >
            {"It's already ended"}
          </Button>
        </>
      }
    >
      <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold">
        When does your current mortgage deal end
      </Text>
      <Row style={styles.panel}>
        <PickerRange
          testID={DEAL_END_DATE_SCREEN_TEST_IDS.picker}
          fromAccessibilityLabel="Month"
          fromOptions={data.months}
          fromValue={month}
          onFromChange={onMonthChange}
          toAccessibilityLabel="Year"
          toOptions={data.years}
          toValue={year}
          onToChange={onYearChange}
        />
      </Row>
      <ErrorLine message={lacksDate ? NO_DATE : undefined} />
    </QuestionPage>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  panel: {
    padding: space.S400,
    paddingTop: space.S200,
    borderRadius: radii[400],
    backgroundColor: colors.graphicBackgroundAccent,
  },
}));
