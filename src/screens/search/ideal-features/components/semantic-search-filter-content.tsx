import { useMemo, useState, type Dispatch, type SetStateAction } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { GET_IDEAL_FEATURES } from '@/graphql';
import type { IdealFeature } from '@/navigation';
import { useQuery } from '@/services/network';
import { compact } from '@/utils/list';

import { MAX_KEYWORDS, normalise, toggleFeature, toSelection, without } from '../selection';
import { FeaturePills } from './feature-pills';
import { IdealFeatureInputBox } from './ideal-feature-input-box';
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
    const features = compact(lists?.features);
    const popular = compact(lists?.popularFeatures);
    return {
      features,
      popular: popular.map((value): IdealFeature => ({ value, type: 'popular_feature' })),
      knownTexts: new Set([...features, ...popular].map(normalise)),
    };
  }, [lists]);
}

export function SemanticSearchFilterContent({ selectedFeatures, setSelectedFeatures }: Props) {
  const { features, popular, knownTexts } = useFeatureLists();
  const { colors, sizes } = useTheme();
  const [text, setText] = useState('');
  const values = useMemo(() => selectedFeatures.map(({ value }) => value), [selectedFeatures]);

  // Stand above the popular ones. Pressed pills keep their places until something typed moves them all anyway.
  const [own, setOwn] = useState(selectedFeatures);
  const offered = without(popular, own);
  const pills = [...own, ...offered];
  if (without(selectedFeatures, pills).length > 0) setOwn(selectedFeatures);

  function toggle(feature: IdealFeature) {
    setSelectedFeatures((previous) => toggleFeature(previous, feature));
  }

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
      {own.length > 0 && <FeaturePills features={own} selection={values} onPress={toggle} />}
      {offered.length > 0 && (
        <Column testID="popular-features" gap="S300">
          <Row align="center" gap="S200">
            <Icon name="new" size={sizes.iconSizeSmall} color={colors.brandPrimary} />
            <Text fontFamily="bodySemiBold">Popular features</Text>
          </Row>
          <FeaturePills arePopular features={offered} selection={values} onPress={toggle} />
        </Column>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  // The dropdown takes no room of its own, and a sheet that fits its content would cut it off.
  editor: { minHeight: DROPDOWN_OFFSET + DEFAULT_MAX_DROPDOWN_HEIGHT, gap: space.S400, padding: space.S400 },
  disclaimer: { color: colors.textBody2 },
}));
