/*
 * Lays out the design tokens themselves, in four scrolling previews: colours, type sizes, spacing
 * and radii. The rows are read from the theme objects, so a new token shows up without a change
 * here. Colours are shown for both themes at once, whichever is switched on, while the other
 * previews read their values from the light theme.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Column, Row } from '@/design-system/layout';
import { RecyclingList } from '@/design-system/recycling-list';
import { Text } from '@/design-system/text';
import { DarkTheme, LightTheme, type ColorToken } from '@/design-system/tokens';
import { contrastRatio } from '@/dev-tools/contrast-ratio';

import { defineStories, STORY_CARD_HEIGHT } from '../define-stories';

/**
 * `palette` is a group of colours and not a single one, so it cannot be drawn as a swatch.
 * `Object.keys` gives plain strings, hence the cast. The names come from the light theme and are
 * used to look up the dark one too.
 */
const COLOR_TOKENS = Object.keys(LightTheme.colors).filter((name) => name !== 'palette') as ColorToken[];
const MAX_BAR_WIDTH = 300;

function Label({ children }: PropsWithChildren) {
  return (
    <Text fontGroup="knife" fontFamily="bodySemiBold" style={styles.label}>
      {children}
    </Text>
  );
}

/**
 * Only a colour written with a leading `#` gets a swatch; for any other notation the row keeps its
 * name and leaves the swatch out. The number is the contrast with `against`, to two decimals.
 */
function Swatch({ color, against }: { color: string; against: string }) {
  if (!color.startsWith('#')) return null;

  return (
    <View style={[styles.swatch, { backgroundColor: color }]}>
      <Text fontGroup="zester" style={styles.ratio}>
        {contrastRatio(color, against).toFixed(2)}
      </Text>
    </View>
  );
}

/**
 * The light theme's colour is measured against white and the dark theme's against black, in that
 * order from left to right.
 */
const renderColor = ({ item: name }: { item: ColorToken }) => (
  <Row align="center" gap="S200" paddingVertical="S200" style={styles.ruled}>
    <Label>{name}</Label>
    <Swatch color={LightTheme.colors[name]} against="#ffffff" />
    <Swatch color={DarkTheme.colors[name]} against="#000000" />
  </Row>
);

/**
 * The catalogue itself scrolls, so on Android a list inside it needs `nestedScrollEnabled` to
 * scroll by itself. `tabIndex` lets the keyboard reach it on the web.
 */
function DualThemeColors() {
  return <RecyclingList tabIndex={0} nestedScrollEnabled data={COLOR_TOKENS} renderItem={renderColor} />;
}

/**
 * Each entry of `fontGroups` is used as a style just as it is, so the sample line shows the real
 * size.
 */
function TypographyShowcase() {
  return (
    <ScrollView tabIndex={0} nestedScrollEnabled>
      {Object.entries(LightTheme.typography.fontGroups).map(([name, size]) => (
        <Column key={name} gap="S100" paddingVertical="S300" style={styles.ruled}>
          <Label>{name}</Label>
          <Text style={size}>The quick brown fox</Text>
        </Column>
      ))}
    </ScrollView>
  );
}

/**
 * Bars are twice the token's size, so that small steps can be told apart: 8 gives 16. From 150
 * upwards they all stop at 300, and only the label tells them apart. Entries that are not numbers
 * are skipped.
 */
function SpacingShowcase() {
  return (
    <ScrollView tabIndex={0} nestedScrollEnabled>
      {Object.entries(LightTheme.space).map(
        ([name, value]) =>
          typeof value === 'number' && (
            <Column key={name} gap="S100" marginBottom="S200">
              <Label>{`${name} — ${value}px`}</Label>
              <View style={[styles.bar, { width: Math.min(value * 2, MAX_BAR_WIDTH) }]} />
            </Column>
          ),
      )}
    </ScrollView>
  );
}

/**
 * Unlike in the spacing preview, an entry that is not a number keeps its row: the label shows the
 * value, and the square stays without rounding.
 */
function RadiiShowcase() {
  return (
    <ScrollView tabIndex={0} nestedScrollEnabled>
      {Object.entries(LightTheme.radii).map(([name, value]) => (
        <Row key={name} align="center" gap="S300" marginBottom="S400">
          <View style={[styles.square, typeof value === 'number' && { borderRadius: value }]} />
          <Label>{`${name} — ${value}`}</Label>
        </Row>
      ))}
    </ScrollView>
  );
}

/**
 * The frame is 2 * 160 = 320 high, because these previews scroll and need a bounded height.
 * `Colors` draws the default component, and the other stories replace it by `render`. None of them
 * takes inputs, so `args` is empty.
 */
export const designTokens = defineStories({
  title: 'Design Tokens',
  height: 2 * STORY_CARD_HEIGHT,
  component: DualThemeColors,
  args: {},
  stories: {
    Colors: {},
    Typography: { render: TypographyShowcase },
    Spacing: { render: SpacingShowcase },
    Radii: { render: RadiiShowcase },
  },
});

/**
 * The label takes up the free width, which pushes the swatches to the far side, and it may shrink,
 * so that a long name gives way to them.
 */
const styles = StyleSheet.create(({ borderWidths, colors, radii, sizes, space }) => ({
  label: { flexGrow: 1, flexShrink: 1 },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.graphicDividerSubtle },
  swatch: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: space.S060,
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[300],
  },
  // On a plate of its own, since no one colour can be read on every swatch.
  ratio: {
    paddingHorizontal: space.S060,
    borderRadius: radii[200],
    color: colors.palette.white,
    backgroundColor: colors.palette.purpleDarkA0,
  },
  bar: { height: space.S200, borderRadius: radii[300], backgroundColor: colors.brandPrimary },
  square: {
    width: sizes.L200,
    height: sizes.L200,
    borderWidth: borderWidths[200],
    borderColor: colors.brandPrimary,
  },
}));
