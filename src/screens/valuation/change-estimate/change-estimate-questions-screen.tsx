import { useQuery } from '@apollo/client/react';
import type { UseFormReturn } from 'react-hook-form';

import { LoadFailed } from '@/design-system/load-failed';
import { Screen } from '@/design-system/screen';
import type { MyHomeProperty } from '@/features/property/vocabulary';
import { MY_HOME_PROPERTY_QUERY } from '@/graphql';
import type { SCREEN, ScreenProps } from '@/navigation';

import type { RoomCounts } from '../attributes/room-dropdowns';
import { Centred, Loading, TRY_AGAIN_MESSAGE } from '../components/states';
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

function getRoomCounts({ attributes }: MyHomeProperty): RoomCounts {
  const count = (room: keyof RoomCounts) =>
    String(attributes?.userSubmitted?.[room] ?? attributes?.[room] ?? 0);
  return { bedrooms: count('bedrooms'), bathrooms: count('bathrooms'), livingRooms: count('livingRooms') };
}

/** Back from the review starts the picking over. Adding a home there is a step forward, and keeps the picks. */
function handleGoBack(left: string, form: UseFormReturn<ChangeEstimateFormValues>) {
  if (left !== CHANGE_ESTIMATE_STEPS.SIMILAR_PROPERTIES_REVIEW) return;
  form.setValue('selectedSimilarPropertyIds', []);
  form.setValue('dismissedSimilarPropertyIds', []);
}

export function ChangeEstimateQuestionsScreen({
  route,
}: ScreenProps<typeof SCREEN.CHANGE_ESTIMATE_QUESTIONS>) {
  const { uprn } = route.params;
  const { data, previousData, loading, refetch } = useQuery(MY_HOME_PROPERTY_QUERY, { variables: { uprn } });
  // A flow that has begun outlasts a refetch that fails.
  const property =
    data?.property ?? (previousData?.property?.uprn === uprn ? previousData.property : undefined);

  return (
    <Screen safeAreaEdges={['bottom']}>
      {property ? (
        <QuestionSetProvider<ChangeEstimateFormValues>
          key={uprn}
          flowId={getFlowId(uprn)}
          initialStep={CHANGE_ESTIMATE_STEPS.PROPERTY_TYPE}
          defaultValues={getRoomCounts(property)}
          excludeFromPersistence={NOT_STORED}
          onGoBack={handleGoBack}
        >
          <ChangeEstimateQuestionController uprn={uprn} saleEstimate={property.saleEstimate} />
        </QuestionSetProvider>
      ) : loading ? (
        <Loading testID="activity-indicator" />
      ) : (
        <Centred>
          <LoadFailed message={TRY_AGAIN_MESSAGE} onRetry={refetch} />
        </Centred>
      )}
    </Screen>
  );
}
