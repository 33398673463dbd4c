export { ChangeEstimateQuestionsScreen } from './change-estimate-questions-screen';
