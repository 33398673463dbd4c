export { Tabs } from './tabs';
export { TabsBar } from './tabs-bar';
export type { TabRoute } from './tab-route';
