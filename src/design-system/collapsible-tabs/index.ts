export { CollapsibleTabs, FadingHeader } from './collapsible-tabs';
export { TabList, TabScrollView, type TabScrollViewRef } from './tab-scrollers';
