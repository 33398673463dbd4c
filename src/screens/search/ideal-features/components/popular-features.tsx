import { Icon } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

import { ChoicePill, WrappingPills } from '../../choice-pill';
import { MAX_KEYWORDS } from '../selection';

type Props = {
  features: readonly string[];
  selectedKeywords: readonly string[];
  onAdd: (feature: string) => void;
  onRemove: (feature: string) => void;
};

/** A feature that has just been chosen still stands where it was pressed. */
export function PopularFeatures({ features, selectedKeywords, onAdd, onRemove }: Props) {
  const { colors, sizes } = useTheme();
  const isFull = selectedKeywords.length >= MAX_KEYWORDS;
  if (features.length === 0) return null;

  return (
    <Column testID="popular-features" gap="S300">
      <Row align="center" gap="S200">
        <Icon name="new" size={sizes.iconSizeSmall} color={colors.brandPrimary} />
        <Text fontFamily="bodySemiBold">Popular features</Text>
      </Row>
      <WrappingPills>
        {features.map((feature) => {
          const isChosen = selectedKeywords.includes(feature);
          return (
            <ChoicePill
              key={feature}
              testID={`popular-feature-pill-${feature}`}
              label={feature}
              aria-label={isChosen ? `Remove ${feature}` : feature}
              look={isChosen ? 'chosen' : 'outlined'}
              disabled={isFull && !isChosen}
              onPress={() => (isChosen ? onRemove(feature) : onAdd(feature))}
            />
          );
        })}
      </WrappingPills>
    </Column>
  );
}
