import { useRef, useState } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

import { ChoicePill } from '../../choice-pill';

const SEMANTIC_FEEDBACK_RATINGS = [
  { value: 'not_useful', label: 'Not useful' },
  { value: 'somewhat_useful', label: 'Somewhat' },
  { value: 'very_useful', label: 'Very useful' },
] as const;

const SEMANTIC_FEEDBACK_COPY = {
  title: 'You’ve seen all the best matches',
  prompt: 'How useful were these matches?',
  received: 'Feedback received',
  caption:
    'We couldn’t confidently match your ideal features on the listings below, but they may still have what you’re looking for.',
};

const TICK_SIZE = 20;

export type SemanticFeedbackRating = (typeof SEMANTIC_FEEDBACK_RATINGS)[number]['value'];

type Props = { onRatingSelected?: (rating: SemanticFeedbackRating) => void };

/** Marks where the confident matches end, and takes one answer on how useful they were. */
export function SemanticFeedbackCard({ onRatingSelected }: Props) {
  const { colors, isDark } = useTheme();
  const success = isDark ? colors.functionalSuccessContrast : colors.functionalSuccess;
  const [isRated, setIsRated] = useState(false);
  // A second press can arrive before the chips have gone.
  const hasAnswered = useRef(false);

  function rate(rating: SemanticFeedbackRating) {
    if (hasAnswered.current) return;
    hasAnswered.current = true;
    setIsRated(true);
    onRatingSelected?.(rating);
    AccessibilityInfo.announceForAccessibility(SEMANTIC_FEEDBACK_COPY.received);
  }

  return (
    <View testID="semantic-feedback-card" style={styles.card}>
      <View style={styles.badge}>
        <Icon name="new" color={colors.brandPrimary} />
      </View>
      <Text fontGroup="mug" fontFamily="bodySemiBold" align="center">
        {SEMANTIC_FEEDBACK_COPY.title}
      </Text>
      <View style={styles.question}>
        {isRated ? (
          <View aria-live="polite" style={styles.row}>
            <Icon name="alertValidated" size={TICK_SIZE} color={success} />
            <Text isReadNext fontGroup="fork" fontFamily="bodySemiBold" style={{ color: success }}>
              {SEMANTIC_FEEDBACK_COPY.received}
            </Text>
          </View>
        ) : (
          <>
            <Text fontGroup="fork" fontFamily="bodySemiBold" align="center">
              {SEMANTIC_FEEDBACK_COPY.prompt}
            </Text>
            <View role="radiogroup" aria-label={SEMANTIC_FEEDBACK_COPY.prompt} style={styles.row}>
              {SEMANTIC_FEEDBACK_RATINGS.map(({ value, label }) => (
                <ChoicePill
                  key={value}
                  role="radio"
                  aria-checked={false}
                  label={label}
                  numberOfLines={1}
                  onPress={() => rate(value)}
                  style={styles.chip}
                />
              ))}
            </View>
          </>
        )}
      </View>
      <Text fontGroup="spoon" align="center" style={styles.caption}>
        {SEMANTIC_FEEDBACK_COPY.caption}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii, sizes, space }) => ({
  card: {
    alignItems: 'center',
    gap: space.S300,
    paddingHorizontal: space.S400,
    paddingVertical: space.S500,
    borderRadius: radii[500],
    backgroundColor: colors.cardDefaultBackgroundDefault,
    boxShadow: `0 ${space.S060}px ${space.S200}px ${colors.palette.purpleDarkA4}`,
  },
  badge: { padding: space.S300, borderRadius: radii.pill, backgroundColor: colors.brandPrimaryT4 },
  // As high after the answer as before it, so that the homes below stay where they are.
  question: {
    width: '100%',
    maxWidth: sizes.inputMaxWidth,
    minHeight: sizes.L500,
    justifyContent: 'center',
    gap: space.S300,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.S200 },
  chip: { flex: 1, paddingHorizontal: space.S100 },
  caption: { color: colors.textBody2 },
}));
