export { shareAnswer } from './share-answer';
