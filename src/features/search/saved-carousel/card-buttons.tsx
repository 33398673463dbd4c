import { StyleSheet } from 'react-native-unistyles';

import { Icon, type IconName } from '@/design-system/icon';
import { Pressable, type PressableProps } from '@/design-system/pressable';
import { useSheetManager } from '@/design-system/sheet';
import { sizes, space, theme } from '@/design-system/tokens';
import {
  SAVE_SEARCH_SHEET_ID,
  SEARCH_ACTIONS_SHEET_ID,
  unpackKeptFilters,
  useIsBeingSaved,
} from '@/features/search/saved';
import { trackEvent } from '@/services/analytics';

import type { SearchWithSummary } from './search-summaries';

type Props = { search: SearchWithSummary; name: string; isTranslucent: boolean; testID?: string };

export function MoreOptionsButton({ search, name, ...props }: Props) {
  const { showSheet } = useSheetManager();

  return (
    <CornerButton
      {...props}
      icon="menuMoreHorizontal"
      aria-label="More options"
      accessibilityHint={`Opens more options for the ${name} saved search`}
      onPress={() => showSheet(SEARCH_ACTIONS_SHEET_ID, { payload: { search } })}
    />
  );
}

export function SaveSuggestionButton({ search, name, ...props }: Props) {
  const { showSheet } = useSheetManager();
  const payload = unpackKeptFilters(search.filters);
  const isBeingSaved = useIsBeingSaved(payload.filters);

  function save() {
    trackEvent({
      eventName: 'Click Save Search',
      eventLabel: 'save_search',
      eventAction: 'click',
      taxonomy: { activity: 'search_landing', screen: 'searchLanding' },
    });
    showSheet(SAVE_SEARCH_SHEET_ID, { title: 'Save search', payload });
  }

  return (
    <CornerButton
      {...props}
      icon="save"
      aria-label="Save search"
      accessibilityHint={`Saves the ${name} search criteria`}
      disabled={isBeingSaved}
      onPress={save}
    />
  );
}

function CornerButton({
  icon,
  isTranslucent,
  ...props
}: PressableProps & { icon: IconName; isTranslucent: boolean }) {
  const color = isTranslucent ? theme.colors.graphicIconsContrast : undefined;

  return (
    <Pressable {...props} role="button" hitSlop={space.S200} focusRing="inside" style={styles.button}>
      <Icon name={icon} size={sizes.iconSizeSmall} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create(({ radii }) => ({
  button: {
    position: 'absolute',
    top: space.S100 + space.S060,
    right: space.S100,
    padding: space.S200,
    borderRadius: radii.pill,
  },
}));
