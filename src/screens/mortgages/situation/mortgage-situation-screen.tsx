import { useState } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { SCREEN, type ScreenProps } from '@/navigation';
import { useAnalytics } from '@/services/analytics';
import { logger } from '@/utils/logger';

import { QuestionPage } from '../components/question-page';
import { getSituationEvents } from '../deal/situation-events';
import { useSaveMortgage } from '../deal/use-save-mortgage';

const TEST_IDS = {
  screen: 'mortgage-situation-screen',
  yesButton: 'mortgage-situation-screen-yes-button',
  noButton: 'mortgage-situation-screen-no-button',
  nextButton: 'mortgage-situation-screen-next-button',
} as const;

const SCREEN_TAXONOMY = { screen: 'mortgageSituation', activity: 'mortgage_situation' };

const ANSWERS = [
  { label: 'Yes', value: true, testID: TEST_IDS.yesButton },
  { label: 'No', value: false, testID: TEST_IDS.noButton },
];

export function MortgageSituationScreen({
  route,
  navigation,
}: ScreenProps<typeof SCREEN.MORTGAGE_SITUATION>) {
  const { uprn } = route.params;
  const [hasMortgage, setHasMortgage] = useState<boolean>();
  const { save, busyButton } = useSaveMortgage<'next'>(uprn);
  const { trackClick, trackSaved } = getSituationEvents(uprn, SCREEN_TAXONOMY);

  useAnalytics({ eventName: 'Viewed Page', taxonomy: SCREEN_TAXONOMY });

  function toggleAnswer(answer: boolean) {
    if (!busyButton) setHasMortgage(answer === hasMortgage ? undefined : answer);
  }

  function askForDeal() {
    logger.info('User already has mortgage, navigating', { uprn, userHasMortgage: true });
    trackClick('do_you_have_a_mortgage_yes');
    navigation.navigate(SCREEN.MORTGAGE_REMINDERS, { uprn });
  }

  function saveNoMortgage() {
    save({
      button: 'next',
      onStart: () => {
        logger.info('Saving user mortgage situation', { uprn, userHasMortgage: false });
        trackClick('do_you_have_a_mortgage_no');
      },
      onSaved: () => trackSaved('no_mortgage'),
    });
  }

  return (
    <QuestionPage
      testID={TEST_IDS.screen}
      buttons={
        <Button
          testID={TEST_IDS.nextButton}
          endIcon="arrowRight"
          disabled={hasMortgage === undefined}
          loading={busyButton === 'next'}
          onPress={hasMortgage ? askForDeal : saveNoMortgage}
        >
          Next
        </Button>
      }
    >
      <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold">
        Do you have a mortgage on your home?
      </Text>
      <Row justify="space-between">
        {ANSWERS.map(({ label, value, testID }) => (
          <Button
            key={label}
            testID={testID}
            variant={value === hasMortgage ? 'filled' : 'outlined'}
            aria-selected={value === hasMortgage}
            onPress={() => toggleAnswer(value)}
            style={styles.answer}
          >
            {label}
          </Button>
        ))}
      </Row>
    </QuestionPage>
  );
}

const styles = StyleSheet.create({
  answer: { width: '48%' },
});
