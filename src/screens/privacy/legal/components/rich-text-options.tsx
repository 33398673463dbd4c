import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { QUARVO_WEBVIEW_BASE_URL } from '@/config';
import { Row } from '@/design-system/layout';
import type { RichTextNode, RichTextOptions } from '@/services/content';

import { Prose, ProseLink, WithTypeface } from './prose';

const HEADING_SIZES = { 1: 28, 2: 26, 3: 24, 4: 20, 5: 18, 6: 16 };
const HEADING_LEADING = 8;
const CELL_WIDTH = 200;
/** Two columns fit on a phone, and the edge of a third shows that there is more. */
const SHARE_OF_PHONE = 0.39;

type Level = keyof typeof HEADING_SIZES;

function inHeadingType(level: Level, children: ReactNode) {
  const fontSize = HEADING_SIZES[level];
  return (
    <WithTypeface fontFamily="bodySemiBold" size={{ fontSize, lineHeight: fontSize + HEADING_LEADING }}>
      {children}
    </WithTypeface>
  );
}

const heading = (level: Level) => (_node: RichTextNode, children: ReactNode) =>
  inHeadingType(
    level,
    <Prose role="heading" aria-level={level} style={styles.heading}>
      {children}
    </Prose>,
  );

function list(_node: RichTextNode, items: ReactNode) {
  return <View role="list">{items}</View>;
}

function embedded(_node: RichTextNode, children: ReactNode[]) {
  return children.length > 0 && <Prose style={styles.embedded}>{children}</Prose>;
}

const toAbsolute = (uri: string) => (uri.startsWith('/') ? QUARVO_WEBVIEW_BASE_URL + uri : uri);

export const CONTENTFUL_RICH_TEXT_OPTIONS: RichTextOptions = {
  renderMark: {
    underline: (text) => <Prose style={styles.underlined}>{text}</Prose>,
    italic: (text) => (
      <WithTypeface isItalic>
        <Prose>{text}</Prose>
      </WithTypeface>
    ),
    bold: (text) => (
      <WithTypeface fontFamily="bodySemiBold">
        <Prose>{text}</Prose>
      </WithTypeface>
    ),
  },
  renderNode: {
    paragraph: (_node, children) => <Prose style={styles.paragraph}>{children}</Prose>,
    'heading-1': heading(1),
    'heading-2': heading(2),
    'heading-3': heading(3),
    'heading-4': heading(4),
    'heading-5': heading(5),
    'heading-6': heading(6),
    'unordered-list': list,
    'ordered-list': list,
    'list-item': (_node, children) => (
      <View role="listitem" style={styles.listItem}>
        <Prose aria-hidden style={styles.paragraph}>
          •
        </Prose>
        <View style={styles.listItemContent}>{children}</View>
      </View>
    ),
    // Inside one text the quoted paragraphs would run into each other.
    blockquote: (_node, paragraphs) => (
      <Prose style={styles.paragraph}>
        &quot;{paragraphs.flatMap((paragraph, index) => (index > 0 ? ['\n', paragraph] : [paragraph]))}&quot;
      </Prose>
    ),
    hr: () => <View role="separator" style={styles.rule} />,
    table: (_node, rows) => (
      <ScrollView tabIndex={0} horizontal showsHorizontalScrollIndicator={false} style={styles.tableFrame}>
        <View role="table" style={styles.table}>
          {rows}
        </View>
      </ScrollView>
    ),
    'table-row': (_node, cells) => <Row role="row">{cells}</Row>,
    'table-header-cell': (_node, children) => (
      <View role="columnheader" style={[styles.cell, styles.headerCell]}>
        {inHeadingType(6, children)}
      </View>
    ),
    'table-cell': (_node, children) => (
      <View role="cell" style={styles.cell}>
        {children}
      </View>
    ),
    hyperlink: ({ data }, children) =>
      data?.uri ? <ProseLink href={toAbsolute(data.uri)}>{children}</ProseLink> : children,
    'embedded-entry-block': embedded,
    'embedded-asset-block': embedded,
  },
};

const styles = StyleSheet.create(({ borderWidths, colors, space }, rt) => ({
  paragraph: { marginVertical: space.S200 },
  heading: { marginTop: space.S400, marginBottom: space.S200 },
  embedded: { marginVertical: space.S200, textDecorationLine: 'underline' },
  underlined: { textDecorationLine: 'underline' },
  listItem: { flexDirection: 'row', gap: space.S200, marginLeft: space.S400 },
  listItemContent: { flex: 1 },
  rule: {
    marginTop: space.S400,
    marginBottom: space.S200,
    borderBottomWidth: borderWidths[100],
    borderColor: colors.tableBorderDefault,
  },
  tableFrame: { flexGrow: 0, marginVertical: space.S200 },
  // The table draws two sides and each cell the other two, so that no line is doubled.
  table: {
    borderTopWidth: borderWidths[100],
    borderLeftWidth: borderWidths[100],
    borderColor: colors.tableBorderDefault,
  },
  cell: {
    width: Math.min(CELL_WIDTH, SHARE_OF_PHONE * rt.screen.width),
    paddingHorizontal: space.S200,
    borderRightWidth: borderWidths[100],
    borderBottomWidth: borderWidths[100],
    borderColor: colors.tableBorderDefault,
  },
  // The table's own tint has no dark form; this one is the same colour by day.
  headerCell: { backgroundColor: colors.graphicBackgroundSubtleBrand },
}));
