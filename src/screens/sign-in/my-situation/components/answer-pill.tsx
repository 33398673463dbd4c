import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';

import type { Answer } from '../questions';

type Props = { answer: Answer; disabled: boolean; onEdit: () => void };

export function AnswerPill({ answer, disabled, onEdit }: Props) {
  return (
    <Pressable
      role="button"
      accessibilityHint="Changes this answer"
      disabled={disabled}
      onPress={onEdit}
      style={styles.pill}
    >
      <Text style={styles.label}>{answer.displayLabel}</Text>
      <Icon name="edit" size={sizes.S500} />
    </Pressable>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  pill: {
    maxWidth: '100%',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.S300,
    paddingVertical: space.S300,
    paddingHorizontal: space.S400,
    borderRadius: radii[600],
    backgroundColor: colors.graphicBackgroundSubtleBrand,
  },
  label: { flexShrink: 1 },
}));
