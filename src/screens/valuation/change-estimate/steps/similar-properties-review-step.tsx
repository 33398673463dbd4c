import { useFormContext } from 'react-hook-form';

import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { useSave } from '@/features/common/saving';

import { TRY_AGAIN_MESSAGE } from '../../components/states';
import { QuestionLayout } from '../../question-set';
import { AddPropertyCard, SelectedPropertyItem } from '../components/review-rows';
import { trackRemoveProperty } from '../events';
import { REQUIRED_SELECTIONS, type ChangeEstimateFormValues } from '../flow';
import { saveSimilarHomes } from '../saves';
import { useSimilarHomes } from '../use-similar-homes';

type Props = { uprn: string; onAddProperty: () => void; onSaved: () => void };

export function SimilarPropertiesReviewStep({ uprn, onAddProperty, onSaved }: Props) {
  const { setValue } = useFormContext<ChangeEstimateFormValues>();
  const { homes, selectedIds, dismissedIds } = useSimilarHomes(uprn, 'cache-first');

  const chosen = homes.filter(({ id }) => selectedIds.includes(id));
  // A home may have left the market since it was chosen: what has no row is not sent.
  const chosenIds = selectedIds.filter((id) => chosen.some((home) => home.id === id));
  const missing = REQUIRED_SELECTIONS - chosenIds.length;
  const {
    save,
    isSaving: isSubmitting,
    failure,
  } = useSave(() => saveSimilarHomes(uprn, chosenIds), { next: onSaved, explain: () => TRY_AGAIN_MESSAGE });

  function remove(id: string) {
    setValue(
      'selectedSimilarPropertyIds',
      chosenIds.filter((chosenId) => chosenId !== id),
    );
    setValue('dismissedSimilarPropertyIds', [...dismissedIds, id]);
    trackRemoveProperty(id);
  }

  function add() {
    setValue('selectedSimilarPropertyIds', chosenIds);
    onAddProperty();
  }

  return (
    <QuestionLayout
      heading={`Nice one, that's ${REQUIRED_SELECTIONS}!`}
      description="Here are the properties you picked out as similar to your home:"
      footer={
        <>
          <ErrorLine align="center" message={failure} />
          <Button accessibilityLabel="Next" disabled={missing > 0} onPress={save}>
            {isSubmitting ? 'Generating estimate...' : 'Next'}
          </Button>
        </>
      }
    >
      {chosen.map((home) => (
        <SelectedPropertyItem key={home.id} property={home} disabled={isSubmitting} onRemove={remove} />
      ))}
      {Array.from({ length: missing }, (_, place) => (
        <AddPropertyCard key={place} onAddProperty={add} />
      ))}
    </QuestionLayout>
  );
}
