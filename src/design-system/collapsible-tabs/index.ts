export { CollapsibleTabs, FadingHeader, type CollapsibleTab } from './collapsible-tabs';
export { TabList, TabScrollView, type TabScrollViewRef } from './tab-scrollers';
