import { StyleSheet } from 'react-native-unistyles';

import { Pill } from '@/design-system/pill';
import { Pressable } from '@/design-system/pressable';
import { useSheetManager } from '@/design-system/sheet';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { space, type ColorToken } from '@/design-system/tokens';
import type { SemanticMatchQuality } from '@/graphql';

const SEMANTIC_MATCH_INDICATOR_SHEET_ID = 'semantic-match-indicator-action-sheet';

type Match = { label: string; description: string; background: ColorToken; text: ColorToken };

/** Partial, as the server may come to know further kinds. They show no pill. */
const MATCHES: Partial<Record<SemanticMatchQuality, Match>> = {
  GREAT: {
    label: 'Great match',
    description: "This property strongly matches the ideal features you're looking for.",
    background: 'functionalSuccess',
    text: 'badgeNewHomeText',
  },
  PARTIAL: {
    label: 'Partial match',
    description: 'This property matches some of your ideal features.',
    background: 'feedbackSuccessBackground',
    text: 'badgeStatusSuccessText',
  },
};

type Props = { matchType: SemanticMatchQuality };

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [SEMANTIC_MATCH_INDICATOR_SHEET_ID]: Props;
  }
}

export function SemanticMatchIndicator({ matchType }: Props) {
  const { colors } = useTheme();
  const { showSheet } = useSheetManager();
  const match = MATCHES[matchType];
  if (!match) return null;

  const { label, description, background, text } = match;
  return (
    <Pressable
      role="button"
      aria-label={description}
      hitSlop={space.S300}
      onPress={() => showSheet(SEMANTIC_MATCH_INDICATOR_SHEET_ID, { title: label, payload: { matchType } })}
    >
      <Pill
        label={label}
        fontGroup="spoon"
        fontFamily="bodySemiBold"
        startIcon="aiIcon"
        startIconColor={colors[text]}
        style={{ backgroundColor: colors[background], paddingVertical: space.S100 }}
        labelStyle={{ color: colors[text] }}
      />
    </Pressable>
  );
}

export function SemanticMatchIndicatorActionSheetContent({ matchType }: Props) {
  return <Text style={styles.description}>{MATCHES[matchType]?.description}</Text>;
}

const styles = StyleSheet.create({
  description: { padding: space.S400 },
});
