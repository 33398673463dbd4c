export { SemanticFeedbackCard, type SemanticFeedbackRating } from './semantic-feedback-card';
