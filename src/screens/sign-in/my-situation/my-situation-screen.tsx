/*
 * Asks the user a chain of questions, saves the answers to the profile and picks the next screen.
 * The form is handed saveAnswers to store the answers and leadOn to move on with the same list of
 * answers. Skipping calls goHome, which resets to the home screen and itself saves nothing.
 */
import { Text } from '@/design-system/text';
import { UPDATE_USER_PROFILE_MUTATION, USER } from '@/graphql';
import { navigateToHomeScreen, SCREEN, type ScreenProps } from '@/navigation';
import { trackEvent, useAnalytics } from '@/services/analytics';
import { change } from '@/services/network';

import { MultiStepForm } from './components/multi-step-form';
import { questions, showsMyHomeInterest, type Answer } from './questions';

const MY_SITUATION_SCREEN_TEST_ID = {
  screen: 'my-situation-screen',
  form: 'my-situation-form',
} as const;

const SCREEN_TAXONOMY = { screen: 'mySituation', activity: 'my_situation' };

async function saveAnswers(answers: Answer[]): Promise<void> {
  trackEvent({ eventName: 'My Situation Submission', taxonomy: SCREEN_TAXONOMY });
  // A question's id is also the name of its profile field, so the pairs need no mapping: a "Yes"
  // to situationAreYouAHomeowner becomes { situationAreYouAHomeowner: Reply.Yes }. Questions
  // without an answer in the list are left out of the input.
  const userProfileInput = Object.fromEntries(
    answers.map(({ questionId, option }) => [questionId, option.value]),
  );
  await change({ query: USER }, ({ send }) => send(UPDATE_USER_PROFILE_MUTATION, { userProfileInput }));
}

/** A few questions about the user's plans, which also decide whether My Home is offered next. */
export function MySituationScreen({ route, navigation }: ScreenProps<typeof SCREEN.MY_SITUATION>) {
  useAnalytics({ eventName: 'Viewed Page', taxonomy: SCREEN_TAXONOMY });

  const goHome = () => navigateToHomeScreen(navigation, 'reset');

  function leadOn(answers: Answer[]) {
    // Interest alone is not enough: a user whose route params say that they have a My Home
    // property goes home.
    if (showsMyHomeInterest(answers) && !route.params.hasMyHomeProperty)
      navigation.navigate(SCREEN.MY_HOME_ONBOARDING);
    else goHome();
  }

  return (
    <MultiStepForm
      testIDs={MY_SITUATION_SCREEN_TEST_ID}
      questions={questions}
      initialQuestion="situationWhatIsYourCurrentPropertyGoal"
      heading={
        <Text role="heading" fontFamily="bodySemiBold" fontGroup="kettle">
          {'Hi there!\nHow can we help?'}
        </Text>
      }
      onSkip={goHome}
      onSubmit={saveAnswers}
      onSubmitted={leadOn}
    />
  );
}
