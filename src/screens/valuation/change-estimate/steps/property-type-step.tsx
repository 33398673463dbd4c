import { useFormContext } from 'react-hook-form';

import { Row } from '@/design-system/layout';

import { QuestionLayout } from '../../question-set';
import { IconRadioButton } from '../components/icon-radio-button';
import { BungalowIcon, FlatIcon, HouseIcon, TerraceIcon } from '../components/property-type-icons';
import { trackPropertyTypeSelected } from '../events';
import type { ChangeEstimateFormValues } from '../flow';
import type { PropertyType } from '../property-types';

const TYPES = [
  { value: 'house', label: 'House', Drawing: HouseIcon },
  { value: 'bungalow', label: 'Bungalow', Drawing: BungalowIcon },
  { value: 'terrace', label: 'Terrace', Drawing: TerraceIcon },
  { value: 'flat', label: 'Flat', Drawing: FlatIcon },
] as const;

export function PropertyTypeStep({ onAnswer }: { onAnswer: () => void }) {
  const { getValues, setValue } = useFormContext<ChangeEstimateFormValues>();

  function select(type: PropertyType) {
    setValue('propertyType', type);
    trackPropertyTypeSelected(type);
    onAnswer();
  }

  return (
    <QuestionLayout
      heading="Let's start with your property type"
      description="The more we know about your property, the more accurate we can make your estimate."
    >
      <Row role="radiogroup" aria-label="Property type" wrap gap="S400">
        {TYPES.map(({ value, label, Drawing }) => (
          <IconRadioButton
            key={value}
            label={label}
            icon={<Drawing />}
            isSelected={value === getValues('propertyType')}
            onSelect={() => select(value)}
          />
        ))}
      </Row>
    </QuestionLayout>
  );
}
