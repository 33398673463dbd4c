export { NewsfeedScene } from './newsfeed-scene';
export { useNoDataReport } from './tracking';
export { useNewsfeedCards } from './use-newsfeed-cards';
