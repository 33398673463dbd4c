export { FeedbackFormScreen } from './feedback-form-screen';
export { FeedbackScreen } from './feedback-screen';
