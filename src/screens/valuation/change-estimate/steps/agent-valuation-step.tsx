import { useFormContext } from 'react-hook-form';

import { YesNoToggle, type YesNo } from '../../components/yes-no-toggle';
import { QuestionLayout } from '../../question-set';
import { trackAgentValuationSelection } from '../events';
import type { ChangeEstimateFormValues } from '../flow';

const QUESTION = 'Have you had your home valued by an estate agent in the past 3 months?';

export function AgentValuationStep({ onAnswer }: { onAnswer: (answer: YesNo) => void }) {
  const { getValues, setValue } = useFormContext<ChangeEstimateFormValues>();

  function select(answer: YesNo) {
    trackAgentValuationSelection(answer);
    setValue('hasAgentValuation', answer);
    onAnswer(answer);
  }

  return (
    <QuestionLayout heading={QUESTION}>
      <YesNoToggle
        testID="has-agent-valuation"
        question={QUESTION}
        value={getValues('hasAgentValuation')}
        onSelect={select}
        fontGroup="fork"
      />
    </QuestionLayout>
  );
}
