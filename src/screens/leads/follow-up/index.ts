export { FollowUpFormScreen } from './follow-up-form-screen';
