import { useMemo, useState, type Dispatch, type SetStateAction } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { MovingArea } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { GET_IDEAL_FEATURES } from '@/graphql';
import type { IdealFeature } from '@/navigation';
import { useQuery } from '@/services/network';
import { useAfterPresses } from '@/utils/hooks';
import { compact } from '@/utils/list';

import { ChoicePill, WrappingPills } from '../../choice-pill';
import { MAX_KEYWORDS, normalise, toSelection, withoutFeature, withPopularFeature } from '../selection';
import { IdealFeatureInputBox } from './ideal-feature-input-box';
import { PopularFeatures } from './popular-features';
import { DEFAULT_MAX_DROPDOWN_HEIGHT } from './search-bar-with-suggestions';

const DISCLAIMER =
  "We'll highlight when we believe a property matches your ideal features, but still show you properties that don't. AI may make mistakes, so be sure to check for yourself.";

/** From the editor's top to the dropdown's. */
const DROPDOWN_OFFSET = 128;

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

  // Features that are picked or removed change places only after the last press, as that moves the others.
  const [held, setHeld] = useState<IdealFeature[]>();
  const placed = held ?? selectedFeatures;
  const placedValues = placed.map(({ value }) => value);
  useAfterPresses(held && selectedFeatures, () => setHeld(undefined));

  function add(feature: string) {
    setHeld(placed);
    setSelectedFeatures((previous) => withPopularFeature(previous, feature));
  }

  function remove(feature: string) {
    setHeld(placed);
    setSelectedFeatures((previous) => withoutFeature(previous, feature));
  }

  function select(labels: string[]) {
    setHeld(undefined);
    setSelectedFeatures((previous) => toSelection(labels, previous, knownTexts));
    setText('');
  }

  return (
    <MovingArea layout={placedValues.join()}>
      <View style={styles.editor}>
        <IdealFeatureInputBox
          testID="semantic-search-ideal-input"
          value={text}
          onChangeText={setText}
          items={features}
          selectedOptions={values}
          maxSelections={MAX_KEYWORDS}
          hasField={placed.length < MAX_KEYWORDS}
          onChange={select}
        />
        <Text fontGroup="knife" style={styles.disclaimer}>
          {DISCLAIMER}
        </Text>
        {placed.length > 0 && (
          <WrappingPills>
            {placed.map(({ value, type }) => (
              <ChoicePill
                key={value}
                look="chosen"
                label={type === 'custom_input' ? `"${value}"` : value}
                endIcon="close"
                aria-label={`Remove ${value}`}
                disabled={!values.includes(value)}
                onPress={() => remove(value)}
              />
            ))}
          </WrappingPills>
        )}
        <PopularFeatures
          features={popular.filter((feature) => !placedValues.includes(feature))}
          selectedKeywords={values}
          onAdd={add}
          onRemove={remove}
        />
      </View>
    </MovingArea>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  // The dropdown takes no room of its own, and a sheet that fits its content would cut it off.
  editor: { minHeight: DROPDOWN_OFFSET + DEFAULT_MAX_DROPDOWN_HEIGHT, gap: space.S400, padding: space.S400 },
  disclaimer: { color: colors.textBody2 },
}));
