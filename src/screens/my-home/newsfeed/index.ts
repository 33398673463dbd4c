export { NewsfeedScene } from './newsfeed-scene';
export { useNoDataReport } from './tracking';
export { useNewsfeedCards, type Newsfeed } from './use-newsfeed-cards';
