export { CollapsibleTabs, FadingHeader } from './collapsible-tabs';
export { useScrollToTop } from './context';
export { TabList, TabScrollView, type TabScrollViewRef } from './tab-scrollers';
