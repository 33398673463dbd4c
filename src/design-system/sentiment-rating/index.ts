export { SentimentRating } from './sentiment-rating';
