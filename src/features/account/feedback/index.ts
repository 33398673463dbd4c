export { FEEDBACK_TAXONOMY, FEEDBACK_FORM_TEXT, isValidMessage, sendFeedback } from './feedback';
export { MessageInput } from './message-input';
