export type { TabRoute } from './tab-route';
export { TabsBar, type TabsVariant } from './tabs-bar';
