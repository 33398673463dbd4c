import { RadioList } from '@/design-system/radio-button';
import { Text } from '@/design-system/text';

import { CHOICE_QUESTIONS, type ChoiceField, type ChoiceQuestion } from '../choice-questions';
import { Question, type StepProps } from './question';

/** Pressing an option is the answer: there is no Next. */
export function ChoiceStep({ field, formState, onNext }: StepProps & { field: ChoiceField }) {
  const { question, description, options }: ChoiceQuestion<ChoiceField> = CHOICE_QUESTIONS[field];
  const answer = formState[field];
  const note = options.find(({ value }) => value === answer)?.note;

  return (
    <Question question={question} description={description}>
      <RadioList
        question={question}
        options={options}
        value={answer}
        onSelect={(value) => onNext({ [field]: value })}
      />
      {note ? <Text fontGroup="fork">{note}</Text> : null}
    </Question>
  );
}
