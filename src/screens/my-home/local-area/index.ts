export { MarketActivityMap } from './components/market-activity-map';
export { LocalAreaScene } from './local-area-scene';
export { LocalMarketStatsScreen } from './report/local-market-stats-screen';
