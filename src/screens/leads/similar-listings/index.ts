export { FollowUpSimilarListingsScreen } from './follow-up-similar-listings-screen';
