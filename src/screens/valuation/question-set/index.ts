export { ProgressBar } from './progress-bar';
export { QuestionLayout } from './question-layout';
export { QuestionSetProvider, useQuestionSet } from './question-set-provider';
