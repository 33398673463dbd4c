import { Icon } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

import { ChoicePill, WrappingPills } from '../../choice-pill';
import { MAX_KEYWORDS } from '../selection';

type Props = {
  features: readonly string[];
  selectedKeywords: readonly string[];
  onChange: (feature: string) => void;
};

export function PopularFeatures({ features, selectedKeywords, onChange }: Props) {
  const { colors, sizes } = useTheme();
  const offered = features.filter((feature) => !selectedKeywords.includes(feature));
  if (offered.length === 0) return null;

  return (
    <Column testID="popular-features" gap="S300">
      <Row align="center" gap="S200">
        <Icon name="new" size={sizes.iconSizeSmall} color={colors.brandPrimary} />
        <Text fontFamily="bodySemiBold">Popular features</Text>
      </Row>
      <WrappingPills>
        {offered.map((feature) => (
          <ChoicePill
            key={feature}
            testID={`popular-feature-pill-${feature}`}
            label={feature}
            disabled={selectedKeywords.length >= MAX_KEYWORDS}
            onPress={() => onChange(feature)}
          />
        ))}
      </WrappingPills>
    </Column>
  );
}
