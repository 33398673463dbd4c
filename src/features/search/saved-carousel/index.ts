export { SavedSearchesCarousel } from './saved-searches-carousel';
