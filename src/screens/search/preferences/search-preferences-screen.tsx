import { StyleSheet } from 'react-native-unistyles';

import { Container, Screen } from '@/design-system/screen';
import { useSheetManager } from '@/design-system/sheet';
import { Text } from '@/design-system/text';
import {
  SMART_TAG_DISPLAY_NAMES,
  TIER_LABELS,
  TIER_ORDER,
  type PreferenceTier,
  type SmartTagKey,
} from '@/services/search-profile';

import { ADD_TAGS_ACTION_SHEET_ID } from './components/add-tags-sheet';
import { TAG_TIER_ACTION_SHEET_ID } from './components/tag-tier-sheet';
import { TierCard } from './components/tier-card';
import { usePreferences } from './use-preferences';

export function SearchPreferencesScreen() {
  const { showSheet } = useSheetManager();
  const { tagsOf, unsetTags, putInTier, remove } = usePreferences();

  function editTag(tag: SmartTagKey, currentTier: PreferenceTier) {
    showSheet(TAG_TIER_ACTION_SHEET_ID, {
      title: SMART_TAG_DISPLAY_NAMES[tag],
      payload: {
        tag,
        currentTier,
        onChangeTier: (moved, tier) => putInTier([moved], tier),
        onRemove: remove,
      },
    });
  }

  function addTags(targetTier: PreferenceTier) {
    showSheet(ADD_TAGS_ACTION_SHEET_ID, {
      title: `Add to ${TIER_LABELS[targetTier]}`,
      payload: { targetTier, unsetTags, onAddTag: putInTier },
    });
  }

  return (
    <Screen preset="scroll" testID="search-preferences-screen">
      <Container stretch={false} style={styles.column}>
        <Text fontGroup="fork" style={styles.introduction}>
          An overview of the types of properties and features you are looking for (and not).
        </Text>
        {TIER_ORDER.map((tier) => (
          <TierCard
            key={tier}
            tier={tier}
            tags={tagsOf(tier)}
            onPressTag={(tag) => editTag(tag, tier)}
            onPressAdd={() => addTags(tier)}
          />
        ))}
      </Container>
    </Screen>
  );
}

const styles = StyleSheet.create(({ colors, space }, rt) => ({
  column: { gap: space.S400, padding: space.S400, paddingBottom: rt.insets.bottom + space.S400 },
  introduction: { color: colors.textBody2 },
}));
