import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';

export const SMART_TAG_TOOLTIP_ACTION_SHEET_ID = 'smart-tag-tooltip-action-sheet';

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [SMART_TAG_TOOLTIP_ACTION_SHEET_ID]: Record<string, never>;
  }
}

export function SmartTagTooltipActionSheetContent() {
  return (
    <Text style={styles.explanation}>
      At Quarvo, we want to help you find the perfect property. Based on your activity when viewing listings,
      we get an idea of what you might like or dislike, but double-checking with you makes us sure so that we
      can recommend properties that you actually want to see.
    </Text>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  explanation: { padding: space.S400 },
}));
