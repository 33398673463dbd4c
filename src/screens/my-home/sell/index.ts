export { SellScene } from './sell-scene';
