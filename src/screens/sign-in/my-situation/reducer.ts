import type { Answer, NextStep, QuestionId, Questions } from './questions';

type FormState = {
  currentQuestionId: NextStep;
  /** The answers on show, above the current question. */
  answers: Answer[];
  /** The chain as the last choice left it. It is longer than `answers` while one of them is being changed. */
  allAnswers: Answer[];
  editingIndex?: number;
};

type FormAction =
  { type: 'ADD_ANSWER'; payload: Answer; questions: Questions } | { type: 'EDIT_ANSWER'; payload: number };

export const startAt = (currentQuestionId: QuestionId): FormState => ({
  currentQuestionId,
  answers: [],
  allAnswers: [],
});

export const getAnswerBeingChanged = ({ allAnswers, editingIndex }: FormState) =>
  editingIndex === undefined ? undefined : allAnswers[editingIndex];

function addAnswer(state: FormState, answer: Answer, questions: Questions): FormState {
  // The same answer again brings the later ones back; another one drops them.
  const isUnchanged = getAnswerBeingChanged(state)?.option.value === answer.option.value;
  const chain = isUnchanged ? state.allAnswers : [...state.answers, answer];
  const first = chain[0] ?? answer;
  const last = chain.at(-1) ?? answer;

  const currentQuestionId = questions[last.questionId].getNext(last.option, first.option.value);
  return { currentQuestionId, answers: chain, allAnswers: chain };
}

function editAnswer(state: FormState, index: number): FormState {
  const answer = state.answers[index];
  if (!answer) return state;
  return {
    ...state,
    currentQuestionId: answer.questionId,
    answers: state.answers.slice(0, index),
    editingIndex: index,
  };
}

export function reducer(state: FormState, action: FormAction): FormState {
  switch (action.type) {
    case 'ADD_ANSWER':
      return addAnswer(state, action.payload, action.questions);
    case 'EDIT_ANSWER':
      return editAnswer(state, action.payload);
    default:
      throw new Error('Unsupported action type');
  }
}
