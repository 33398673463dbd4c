import { useLayoutEffect, useMemo, useState, type Dispatch, type SetStateAction } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';
import { GET_IDEAL_FEATURES } from '@/graphql';
import type { IdealFeature } from '@/navigation';
import { useQuery } from '@/services/network';
import { compact } from '@/utils/list';
import { guardSecondTap } from '@/utils/second-tap';

import { ChoicePill, WrappingPills } from '../../choice-pill';
import { MAX_KEYWORDS, normalise, toSelection, withoutFeature, withPopularFeature } from '../selection';
import { IdealFeatureInputBox } from './ideal-feature-input-box';
import { PopularFeatures } from './popular-features';
import { DEFAULT_MAX_DROPDOWN_HEIGHT } from './search-bar-with-suggestions';

const DISCLAIMER =
  "We'll highlight when we believe a property matches your ideal features, but still show you properties that don't. AI may make mistakes, so be sure to check for yourself.";

/** From the editor's top to the dropdown's. */
const DROPDOWN_OFFSET = 128;

/** Whoever knows what they want picks one feature after the other at this pace. */
const PICKING_MS = 500;

type Props = {
  selectedFeatures: IdealFeature[];
  setSelectedFeatures: Dispatch<SetStateAction<IdealFeature[]>>;
};

/** The lists are aids: while they load, or when they fail, the user types features without them. */
function useFeatureLists() {
  const lists = useQuery(GET_IDEAL_FEATURES).data?.idealFeatures;
  return useMemo(() => {
    const [features, popular] = [compact(lists?.features), compact(lists?.popularFeatures)];
    return { features, popular, knownTexts: new Set([...features, ...popular].map(normalise)) };
  }, [lists]);
}

export function SemanticSearchFilterContent({ selectedFeatures, setSelectedFeatures }: Props) {
  const { features, popular, knownTexts } = useFeatureLists();
  const [text, setText] = useState('');
  const values = useMemo(() => selectedFeatures.map(({ value }) => value), [selectedFeatures]);

  // A feature that is chosen or removed makes the others move up.
  useLayoutEffect(() => guardSecondTap(PICKING_MS), [selectedFeatures]);

  function select(labels: string[]) {
    setSelectedFeatures((previous) => toSelection(labels, previous, knownTexts));
    setText('');
  }

  return (
    <View style={styles.editor}>
      <IdealFeatureInputBox
        testID="semantic-search-ideal-input"
        value={text}
        onChangeText={setText}
        items={features}
        selectedOptions={values}
        maxSelections={MAX_KEYWORDS}
        onChange={select}
      />
      <Text fontGroup="knife" style={styles.disclaimer}>
        {DISCLAIMER}
      </Text>
      {selectedFeatures.length > 0 && (
        <WrappingPills>
          {selectedFeatures.map(({ value, type }) => (
            <ChoicePill
              key={value}
              look="chosen"
              label={type === 'custom_input' ? `"${value}"` : value}
              endIcon="close"
              aria-label={`Remove ${value}`}
              onPress={() => setSelectedFeatures((previous) => withoutFeature(previous, value))}
            />
          ))}
        </WrappingPills>
      )}
      <PopularFeatures
        features={popular}
        selectedKeywords={values}
        onChange={(feature) => setSelectedFeatures((previous) => withPopularFeature(previous, feature))}
      />
    </View>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  // The dropdown takes no room of its own, and a sheet that fits its content would cut it off.
  editor: { minHeight: DROPDOWN_OFFSET + DEFAULT_MAX_DROPDOWN_HEIGHT, gap: space.S400, padding: space.S400 },
  disclaimer: { color: colors.textBody2 },
}));
