import { useFormContext } from 'react-hook-form';

import { RadioList } from '@/design-system/radio-button';

import { QuestionLayout } from '../../question-set';
import { trackPropertySubtypeSelected } from '../events';
import type { ChangeEstimateFormValues } from '../flow';
import { SUBTYPES_BY_TYPE } from '../property-types';

/** Asks afresh each time: an earlier answer may belong to another type. */
export function PropertySubtypeStep({ onAnswer }: { onAnswer: () => void }) {
  const { getValues, setValue } = useFormContext<ChangeEstimateFormValues>();
  const propertyType = getValues('propertyType') ?? 'house';
  const heading = `Great, what type of ${propertyType} is that?`;

  function select(subtype: string) {
    setValue('propertySubtype', subtype);
    trackPropertySubtypeSelected(propertyType, subtype);
    onAnswer();
  }

  return (
    <QuestionLayout heading={heading}>
      <RadioList question={heading} options={SUBTYPES_BY_TYPE[propertyType]} value={null} onSelect={select} />
    </QuestionLayout>
  );
}
