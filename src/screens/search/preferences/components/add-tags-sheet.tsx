import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { useSheetManager } from '@/design-system/sheet';
import { Text } from '@/design-system/text';
import { GestureScrollView } from '@/platform/ui/gesture-root';
import { SMART_TAG_DISPLAY_NAMES, type PreferenceTier, type SmartTagKey } from '@/services/search-profile';

import { ChoicePill, WrappingPills } from '../../choice-pill';

export const ADD_TAGS_ACTION_SHEET_ID = 'add-tags-action-sheet';

type Props = {
  targetTier: PreferenceTier;
  unsetTags: SmartTagKey[];
  onAddTag: (tags: SmartTagKey[], tier: PreferenceTier) => void;
};

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [ADD_TAGS_ACTION_SHEET_ID]: Props;
  }
}

const getButtonLabel = (count: number) =>
  count === 0 ? 'Add items' : `Add ${count} ${count === 1 ? 'item' : 'items'}`;

export function AddTagsActionSheetContent({ targetTier, unsetTags, onAddTag }: Props) {
  const { hideSheet } = useSheetManager();
  const [chosen, setChosen] = useState<SmartTagKey[]>([]);

  const toggle = (tag: SmartTagKey) =>
    setChosen((tags) => (tags.includes(tag) ? tags.filter((other) => other !== tag) : [...tags, tag]));

  function add() {
    onAddTag(chosen, targetTier);
    hideSheet();
  }

  function renderTag(tag: SmartTagKey) {
    const isChosen = chosen.includes(tag);
    const name = SMART_TAG_DISPLAY_NAMES[tag];
    return (
      <ChoicePill
        key={tag}
        testID={`add-tag-${tag}`}
        look={isChosen ? 'chosen' : 'outlined'}
        label={name}
        aria-label={`${isChosen ? 'Remove' : 'Add'} ${name}`}
        onPress={() => toggle(tag)}
      />
    );
  }

  return (
    <>
      <GestureScrollView>
        <View style={styles.tags}>
          {unsetTags.length > 0 ? (
            <WrappingPills>{unsetTags.map(renderTag)}</WrappingPills>
          ) : (
            <Text align="center">All tags have been assigned a preference</Text>
          )}
        </View>
      </GestureScrollView>
      <View style={styles.footer}>
        <Button
          testID="add-tags-done-button"
          accessibilityLabel={getButtonLabel(chosen.length)}
          onPress={add}
        >
          {getButtonLabel(chosen.length)}
        </Button>
      </View>
    </>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, space }) => ({
  tags: { padding: space.S400 },
  footer: {
    paddingTop: space.S400,
    paddingHorizontal: space.S400,
    borderTopWidth: borderWidths[100],
    borderTopColor: colors.graphicDividerSubtle,
  },
}));
