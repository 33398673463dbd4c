import { useState } from 'react';
import { Keyboard } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Row } from '@/design-system/layout';
import { useSheetManager } from '@/design-system/sheet';
import type { IdealFeature } from '@/navigation';
import { GestureScrollView } from '@/platform/ui/gesture-root';

import { SemanticSearchFilterContent } from './components/semantic-search-filter-content';
import { trackApplyCta, trackClear } from './ideal-features-analytics';
import type { IDEAL_FEATURES_ACTION_SHEET_ID } from './sheet-id';

type Props = { initialFeatures: IdealFeature[]; onApply: (features: IdealFeature[]) => void };

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [IDEAL_FEATURES_ACTION_SHEET_ID]: Props;
  }
}

/** Edits a copy, which only "Apply" hands back. */
export function IdealFeaturesActionSheetContent({ initialFeatures, onApply }: Props) {
  const { hideSheet } = useSheetManager();
  const [features, setFeatures] = useState(initialFeatures);

  function clear() {
    trackClear();
    setFeatures([]);
  }

  function apply() {
    trackApplyCta(features);
    onApply(features);
    Keyboard.dismiss();
    hideSheet();
  }

  return (
    <>
      <GestureScrollView keyboardShouldPersistTaps="handled">
        <SemanticSearchFilterContent selectedFeatures={features} setSelectedFeatures={setFeatures} />
      </GestureScrollView>
      <Row gap="S200" marginTop="S200" paddingHorizontal="S400">
        <Button
          variant="outlined"
          accessibilityLabel="Clear ideal features"
          disabled={features.length === 0}
          onPress={clear}
          style={styles.button}
        >
          Clear
        </Button>
        <Button accessibilityLabel="Apply ideal features" onPress={apply} style={styles.button}>
          Apply
        </Button>
      </Row>
    </>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
});
