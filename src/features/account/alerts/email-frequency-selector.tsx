import { RadioList } from '@/design-system/radio-button';

import { emailFrequencyOptions } from './email-frequency';

type Props = {
  /** Days between two alerts. A number that is not offered selects nothing. */
  value: number;
  /** Also called for the option that is already selected. */
  onChange: (frequency: number) => void;
  testID?: string;
};

export function EmailFrequencySelector({ value, onChange, testID }: Props) {
  const options = emailFrequencyOptions.map((option) => ({
    ...option,
    testID: testID && `${testID}-${option.value}`,
  }));

  return (
    <RadioList<number>
      question="Email frequency"
      options={options}
      value={value}
      spacing="S200"
      onSelect={onChange}
    />
  );
}
