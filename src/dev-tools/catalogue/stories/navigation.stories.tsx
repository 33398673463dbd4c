/*
 * Previews the parts used to move around: accordions, chips, headers, links and tabs. Most stories
 * vary the shared args, while those that need a hook, a list or the bare tabs bar bring their own
 * render function. Presses go to action handlers and are logged. Sample routes and topics are kept
 * at module level, so they stay the same objects between renders.
 */
import type { ComponentProps } from 'react';

import { Accordion, AccordionList } from '@/design-system/accordion';
import { Chip } from '@/design-system/chip';
import { BackButton, Header } from '@/design-system/header';
import { Column } from '@/design-system/layout';
import { NavLink } from '@/design-system/nav-link';
import { Tabs } from '@/design-system/tabs';
import type { TabRoute } from '@/design-system/tabs-bar';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { SCREEN } from '@/navigation';

import { defineStories } from '../define-stories';
import { action, FILLER } from './samples';

/**
 * Gives three items with different headers and the same answer, in the shape of the accordion's
 * header and expandedContent props.
 */
const TOPICS = ['Parking', 'Broadband', 'Rights and restrictions'].map((topic) => ({
  header: <Text>{topic}</Text>,
  expandedContent: <Text>Ask the agent.</Text>,
}));

export const accordion = defineStories({
  title: 'Accordion',
  component: Accordion,
  args: { header: <Text>Tap me!</Text>, expandedContent: FILLER, id: 1 },
  stories: { Basic: {}, List: { render: () => <AccordionList items={TOPICS} /> } },
});

/**
 * A component instead of plain args, because the tint comes from the current theme and useTheme is
 * a hook. The iconProps follow the spread, so they replace any in the props.
 */
function TintedChip(props: ComponentProps<typeof Chip>) {
  const { palette } = useTheme().colors;
  return <Chip {...props} iconProps={{ backgroundColor: palette.purpleT4 }} />;
}

export const chip = defineStories({
  title: 'Chip',
  component: Chip,
  args: {
    title: 'Property details',
    startIcon: 'home',
    onPress: action('onPress'),
    accessibility: { role: 'button', hint: 'Opens property details' },
  },
  stories: {
    Default: {},
    WithSubtitle: { args: { subtitle: '3 bed semi-detached house' } },
    WithCustomIconBackground: { render: TintedChip },
    Disabled: { args: { disabled: true } },
  },
});

/**
 * The empty list of safe area edges asks for no inset, as the header sits in a card and not at the
 * top of the screen. LongTitle puts a title too long for most phones between two actions.
 */
export const header = defineStories({
  title: 'Header',
  component: Header,
  args: { title: 'Saved homes', safeAreaEdges: [], LeftActionComponent: <BackButton /> },
  stories: {
    Default: {},
    WithTextAction: { args: { title: 'Filters', rightText: 'Reset', onRightPress: action('onRightPress') } },
    LongTitle: {
      args: {
        title: 'Electric vehicle charging stations near this home',
        rightIcon: 'close',
        onRightPress: action('onRightPress'),
      },
    },
  },
});

/**
 * Carries both a destination and a press handler.
 */
export const navLink = defineStories({
  title: 'Nav Link',
  component: NavLink,
  args: { label: 'Nav link', to: { screen: SCREEN.TABS }, onPress: action('onPress') },
  stories: {
    Basic: {},
    WithIcons: { args: { icon: 'airport', startIcon: 'airport' } },
    WithNewPill: { args: { showNewPill: true } },
  },
});

/**
 * The active key given to a bar has to be one of these keys, 'one' or 'two'.
 */
const NUMBERS = [
  { key: 'one', title: 'One' },
  { key: 'two', title: 'Two' },
];
const SECTIONS = [
  { key: 'sale', title: 'For sale' },
  { key: 'rent', title: 'To rent' },
];
/**
 * Shared by the three bar stories, which keep activeKey fixed: a press is logged, but the marked
 * tab stays where it is.
 */
const onTabPress = action('onTabPress');

/**
 * The type argument settles the route type, so that renderScene knows its route has a title. The
 * first stories show tabs with scenes, the TabsBar ones the bar alone.
 */
export const tabs = defineStories({
  title: 'Tabs',
  height: 96,
  component: Tabs<TabRoute>,
  args: {
    routes: ['1', '2'].map((key) => ({ key, title: `Tab ${key}` })),
    // Receives the route being drawn, so key '2' with title 'Tab 2' gives "Content for Tab 2".
    renderScene: ({ route }) => (
      <Column padding="S300">
        <Text>Content for {route.title}</Text>
      </Column>
    ),
  },
  stories: {
    Basic: {},
    Pills: { args: { variant: 'pills' } },
    TabsBarDefault: { render: () => <Tabs.Bar routes={NUMBERS} activeKey="one" onTabPress={onTabPress} /> },
    TabsBarPills: {
      render: () => <Tabs.Bar variant="pills" routes={NUMBERS} activeKey="one" onTabPress={onTabPress} />,
    },
    TabsBarBlock: {
      // The active key changes along with the routes: 'one' does not occur in SECTIONS.
      render: () => <Tabs.Bar variant="block" routes={SECTIONS} activeKey="sale" onTabPress={onTabPress} />,
    },
    TabsBlockVariant: { args: { variant: 'block', routes: SECTIONS, renderScene: () => null } },
  },
});
