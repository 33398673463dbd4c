import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';
import { space } from '@/design-system/tokens';

import { HtmlRun } from './html-run';
import { toTextBlocks, type TextBlock } from './text-blocks';

/** Deeper lists would leave their text no room on a phone. */
const MAX_INDENTS = 4;

type Props = {
  htmlContent: string | null | undefined;
  /** For a text inside a longer page: a `div` is followed by no more room than a paragraph. */
  compact?: boolean;
  /** Small and quiet, for a disclaimer. */
  smallPrint?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** HTML from outside, drawn as the app's own text. It runs nothing and fetches nothing. */
export const HtmlContent = memo(function HtmlContent({
  htmlContent,
  compact = false,
  smallPrint = false,
  testID,
  style,
}: Props) {
  const blocks = toTextBlocks(htmlContent ?? '');
  const fontGroup = smallPrint ? 'spoon' : 'ladle';

  return (
    <View testID={testID} style={style}>
      {blocks.map((block, index) => (
        <View key={index} style={[styles.block, { marginTop: getGap(blocks[index - 1], block, compact) }]}>
          {block.depth > 0 && (
            <Text
              fontGroup={fontGroup}
              align="right"
              style={styles.marker(Math.min(block.depth, MAX_INDENTS))}
            >
              {block.marker}
            </Text>
          )}
          <Text
            role={block.isHeading ? 'heading' : undefined}
            fontGroup={fontGroup}
            style={[styles.text, smallPrint && styles.smallPrint]}
          >
            {block.runs.map((run, position) => (
              <HtmlRun key={position} {...run} smallPrint={smallPrint} />
            ))}
          </Text>
        </View>
      ))}
    </View>
  );
});

function getGap(above: TextBlock | undefined, block: TextBlock, compact: boolean): number {
  if (!above) return 0;
  if (above.endsDivision && !compact) return space.M200;
  if (block.isHeading) return space.S400;
  return above.isHeading || (above.depth > 0 && block.depth > 0) ? space.S100 : space.S300;
}

const styles = StyleSheet.create((theme) => ({
  block: { flexDirection: 'row' },
  marker: (indents: number) => ({ minWidth: indents * theme.space.S500, paddingRight: theme.space.S200 }),
  text: { flex: 1, letterSpacing: 0 },
  smallPrint: { color: theme.colors.textBody2 },
}));
