import type { UseFormReturn } from 'react-hook-form';

import { Screen } from '@/design-system/screen';
import { HOME_DETAILS_QUERY } from '@/graphql';
import type { SCREEN, ScreenProps } from '@/navigation';
import { useHome, useKeptHome } from '@/services/property';

import { NotLoaded } from '../components/states';
import { QuestionSetProvider } from '../question-set';
import { ChangeEstimateQuestionController } from './change-estimate-question-controller';
import { CHANGE_ESTIMATE_STEPS, getFlowId, type ChangeEstimateFormValues } from './flow';

const NOT_STORED = [
  'propertyType',
  'propertySubtype',
  'hasAgentValuation',
  'agentValuationAmount',
  'selectedSimilarPropertyIds',
  'dismissedSimilarPropertyIds',
] as const;

/** The form holds only what the owner has changed. */
const NO_CHANGES: ChangeEstimateFormValues = {};

/** Back from the review starts the picking over. Adding a home there is a step forward, and keeps the picks. */
function handleGoBack(leftStep: string, form: UseFormReturn<ChangeEstimateFormValues>) {
  if (leftStep !== CHANGE_ESTIMATE_STEPS.SIMILAR_PROPERTIES_REVIEW) return;
  form.setValue('selectedSimilarPropertyIds', []);
  form.setValue('dismissedSimilarPropertyIds', []);
}

export function ChangeEstimateQuestionsScreen({
  route,
}: ScreenProps<typeof SCREEN.CHANGE_ESTIMATE_QUESTIONS>) {
  const { uprn } = route.params;
  const { home: loadedHome, loading, refetch } = useHome(HOME_DETAILS_QUERY, uprn);
  const home = useKeptHome(loadedHome, uprn);

  function renderContent() {
    if (home) {
      return (
        <QuestionSetProvider<ChangeEstimateFormValues>
          key={uprn}
          flowId={getFlowId(uprn)}
          initialStep={CHANGE_ESTIMATE_STEPS.PROPERTY_TYPE}
          defaultValues={NO_CHANGES}
          excludeFromPersistence={NOT_STORED}
          onGoBack={handleGoBack}
        >
          <ChangeEstimateQuestionController home={home} />
        </QuestionSetProvider>
      );
    }
    return <NotLoaded loading={loading} onRetry={refetch} />;
  }

  return <Screen safeAreaEdges={['bottom']}>{renderContent()}</Screen>;
}
