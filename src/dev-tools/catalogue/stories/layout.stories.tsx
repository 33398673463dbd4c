/*
 * Previews the layout components: container, row, column, safe area view and separator. Rows and
 * columns are filled with small lettered boxes, so that gaps, alignment and wrapping can be seen.
 * Where a story needs a themed style it uses the style sheet at the end, read inside a render
 * function or component.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Column, Row } from '@/design-system/layout';
import { Container, SafeAreaView } from '@/design-system/screen';
import { Separator } from '@/design-system/separator';
import { Text } from '@/design-system/text';

import { defineStories, STORY_CARD_HEIGHT } from '../define-stories';
import { FILLER } from './samples';

/**
 * Padding alone sets its size, so a box is as big as its letter needs and leaves the row or column
 * room to share out.
 */
function Box({ label }: { label: string }) {
  return (
    <View style={styles.box}>
      <Text fontGroup="fork">{label}</Text>
    </View>
  );
}

/**
 * Makes one box per character: 'ABC' gives three boxes, A, B and C. The letter is also the React
 * key, so a letter must not occur twice in the string.
 */
const boxes = (labels: string) => [...labels].map((label) => <Box key={label} label={label} />);

/**
 * BasicWithStyle sets stretch and style after the spread, so they win over the args.
 * WithoutStretch hides overflow because the filler text may need more than 250 by 250.
 */
export const container = defineStories({
  title: 'Container',
  component: Container,
  args: { children: FILLER },
  stories: {
    BasicWithStyle: { render: (props) => <Container {...props} stretch={false} style={styles.panel} /> },
    WithoutStretch: { args: { stretch: false, style: { width: 250, height: 250, overflow: 'hidden' } } },
  },
});

/**
 * Wrapping doubles the boxes to six, A to F, and widens the gap.
 */
export const row = defineStories({
  title: 'Row Layout',
  isSmall: true,
  component: Row,
  args: { children: boxes('ABC'), gap: 'S200' },
  stories: {
    Default: {},
    SpaceBetween: { args: { justify: 'space-between' } },
    Centred: { args: { align: 'center', justify: 'center' } },
    Wrapping: { args: { wrap: true, gap: 'S300', children: boxes('ABCDEF') } },
    WithPadding: { render: (props) => <Row {...props} padding="S400" style={styles.padded} /> },
  },
});

/**
 * The stories that justify content also set flex: 1, since a column only as tall as its boxes has
 * no spare height to spread or centre them in.
 */
export const column = defineStories({
  title: 'Column Layout',
  isSmall: true,
  height: 200,
  component: Column,
  args: { children: boxes('ABC'), gap: 'S200' },
  stories: {
    Default: {},
    SpaceBetween: { args: { justify: 'space-between', flex: 1 } },
    Centred: { args: { align: 'center', justify: 'center', flex: 1 } },
    WithPadding: { render: (props) => <Column {...props} padding="S400" style={styles.padded} /> },
  },
});

export const safeAreaView = defineStories({
  title: 'Safe Area View',
  height: STORY_CARD_HEIGHT,
  component: SafeAreaView,
  args: {
    edges: ['top', 'bottom'],
    children: (
      <Column padding="S400">
        <Text fontFamily="bodySemiBold">Lorem Ipsum Title</Text>
        <Text>Body</Text>
      </Column>
    ),
  },
  stories: { Basic: {} },
});

export const separator = defineStories({
  title: 'Separator',
  component: Separator,
  args: {},
  stories: { Default: {} },
});

/**
 * The tinted backgrounds make the edges of the padded and panel areas visible.
 */
const styles = StyleSheet.create(({ colors, radii, space }) => ({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.S300,
    borderRadius: radii[300],
    backgroundColor: colors.palette.purpleT5,
  },
  padded: { backgroundColor: colors.palette.neutral2 },
  panel: { padding: space.S400, backgroundColor: colors.inputBackgroundDefault },
}));
