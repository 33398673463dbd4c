import { useReducer, type ReactNode } from 'react';

import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { StepTransition } from '@/design-system/step-transition';
import { useSave } from '@/features/common/saving';

import { QuestionPage } from '../../components/question-page';
import type { Answer, Option, QuestionId, Questions } from '../questions';
import { getAnswerBeingChanged, reducer, startAt } from '../reducer';
import { AnswerPill } from './answer-pill';
import { Step } from './step';

const MULTISTEP_FORM_TEST_ID = {
  skipButton: 'my-situation-skip-button',
  submitButton: 'my-situation-submit-button',
} as const;

const MAX_WIDTH = 420;

type Props = {
  heading: ReactNode;
  questions: Questions;
  initialQuestion: QuestionId;
  onSkip: () => void;
  /** Rejects unless the answers are stored. */
  onSubmit: (answers: Answer[]) => Promise<void>;
  onSubmitted: (answers: Answer[]) => void;
  testIDs: { screen: string; form: string };
};

/** A chain of single-choice questions. Each answer turns into a pill, and a press on it asks again. */
export function MultiStepForm({
  heading,
  questions,
  initialQuestion,
  onSkip,
  onSubmit,
  onSubmitted,
  testIDs,
}: Props) {
  const [state, dispatch] = useReducer(reducer, initialQuestion, startAt);
  const { currentQuestionId, answers, allAnswers } = state;
  const { save, isSaving } = useSave(() => onSubmit(allAnswers), { next: () => onSubmitted(allAnswers) });

  function choose(questionId: QuestionId, option: Option) {
    const displayLabel = questions[questionId].formatAnswer(option);
    dispatch({ type: 'ADD_ANSWER', payload: { questionId, option, displayLabel }, questions });
  }

  return (
    <QuestionPage
      testID={testIDs.screen}
      maxWidth={MAX_WIDTH}
      footer={
        <>
          {allAnswers.length === 0 && (
            <Button testID={MULTISTEP_FORM_TEST_ID.skipButton} variant="unfilled" onPress={onSkip}>
              Skip
            </Button>
          )}
          {currentQuestionId === 'done' && (
            <Button testID={MULTISTEP_FORM_TEST_ID.submitButton} loading={isSaving} onPress={save}>
              Save and continue
            </Button>
          )}
        </>
      }
    >
      {heading}
      <Column testID={testIDs.form} gap="S200" marginTop="S400">
        {answers.map((answer, index) => (
          <AnswerPill
            key={answer.questionId}
            answer={answer}
            disabled={isSaving}
            onEdit={() => dispatch({ type: 'EDIT_ANSWER', payload: index })}
          />
        ))}
        <StepTransition step={currentQuestionId}>
          {currentQuestionId !== 'done' && (
            <Step
              question={questions[currentQuestionId]}
              selectedOption={getAnswerBeingChanged(state)?.option}
              onSubmit={(option) => choose(currentQuestionId, option)}
            />
          )}
        </StepTransition>
      </Column>
    </QuestionPage>
  );
}
