export { SentimentRating, type Sentiment } from './sentiment-rating';
