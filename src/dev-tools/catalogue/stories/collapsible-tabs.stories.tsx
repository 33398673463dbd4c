/*
 * Shows collapsible tabs under a header that folds, with one long, one short and one list tab to
 * cover different kinds of content. The active tab is held in one state, which both a swipe and a
 * press on the bar set.
 */
import { useState } from 'react';

import { CollapsibleTabs, FadingHeader, TabList, TabScrollView } from '@/design-system/collapsible-tabs';
import { Column } from '@/design-system/layout';
import { TabsBar } from '@/design-system/tabs-bar';
import { Text } from '@/design-system/text';

import { defineStories } from '../define-stories';

/**
 * Forty rows are more than the preview's height can hold, so there is something to scroll.
 */
const ROWS = Array.from({ length: 40 }, (_, index) => `Row ${index + 1}`);

const renderRow = (text: string) => (
  <Column key={text} paddingHorizontal="S400" paddingVertical="S200">
    <Text>{text}</Text>
  </Column>
);

const TABS = [
  { name: 'Long', content: <TabScrollView testID="long-tab">{ROWS.map(renderRow)}</TabScrollView> },
  { name: 'Short', content: <TabScrollView testID="short-tab">{renderRow('One line')}</TabScrollView> },
  {
    name: 'List',
    content: (
      <TabList testID="list-tab" tabIndex={0} data={ROWS} renderItem={({ item }) => renderRow(item)} />
    ),
  },
];
/**
 * A tab's name is also its route's key, so `activeTab` can serve the pager and the bar alike.
 */
const ROUTES = TABS.map(({ name }) => ({ key: name, title: name }));

/**
 * The first value has to be one of the names in `TABS`.
 */
function SampleTabs({ canSwipe }: { canSwipe: boolean }) {
  const [activeTab, setActiveTab] = useState('Long');

  return (
    <CollapsibleTabs
      tabs={TABS}
      activeTab={activeTab}
      onSwipe={setActiveTab}
      canSwipe={canSwipe}
      header={
        <FadingHeader>
          <Column align="center" padding="S500">
            <Text fontGroup="plate" fontFamily="bodySemiBold">
              A header that folds
            </Text>
          </Column>
        </FadingHeader>
      }
      tabBar={
        <Column padding="S200">
          <TabsBar variant="pills" routes={ROUTES} activeKey={activeTab} onTabPress={setActiveTab} />
        </Column>
      }
    />
  );
}

/**
 * The tabs fill the height they are given and scroll inside it, so the card needs a fixed one.
 */
export const collapsibleTabs = defineStories({
  title: 'Collapsible Tabs',
  height: 360,
  component: SampleTabs,
  args: { canSwipe: true },
  stories: { ThreeTabs: {} },
});
