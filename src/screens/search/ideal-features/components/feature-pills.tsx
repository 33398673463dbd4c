import type { IdealFeature } from '@/navigation';

import { ChoicePill, WrappingPills } from '../../choice-pill';
import { MAX_KEYWORDS } from '../selection';

type Props = {
  features: readonly IdealFeature[];
  /** The texts of the selection. */
  selection: readonly string[];
  onPress: (feature: IdealFeature) => void;
  arePopular?: boolean;
};

/** A pill keeps its place and its width when it is pressed, so that the next one stands where the user saw it. */
export function FeaturePills({ features, selection, onPress, arePopular = false }: Props) {
  return (
    <WrappingPills>
      {features.map((feature) => {
        const { value, type } = feature;
        const isChosen = selection.includes(value);
        const pressIcon = isChosen ? 'close' : 'plus';
        return (
          <ChoicePill
            key={value}
            testID={arePopular ? `popular-feature-pill-${value}` : undefined}
            label={type === 'custom_input' ? `"${value}"` : value}
            aria-label={isChosen ? `Remove ${value}` : value}
            look={isChosen ? 'chosen' : 'outlined'}
            endIcon={arePopular ? undefined : pressIcon}
            disabled={!isChosen && selection.length >= MAX_KEYWORDS}
            onPress={() => onPress(feature)}
          />
        );
      })}
    </WrappingPills>
  );
}
