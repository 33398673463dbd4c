export { LongListScreen } from './long-list-screen';
