import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Pressable } from '@/design-system/pressable';

import { useTokenOverlay } from './gate';
import type { TokenReport } from './types';

/**
 * Reports a component's tokens to the design inspector. Draw the result as the component's last child:
 * it is null, or while inspecting a layer that covers the component and takes its taps.
 *
 *     const inspectionLayer = useInspectionLayer('Pill', () => [colorToken(background)]);
 */
export function useInspectionLayer(
  component: string,
  getTokens: TokenReport['getTokens'],
): ReactElement | null {
  const { isInspectMode, isSelected, onSelectPress, onLayout } = useTokenOverlay({ component, getTokens });
  if (!isInspectMode) return null;

  return (
    <Pressable
      feedback="none"
      accessible={false}
      importantForAccessibility="no"
      tabIndex={-1}
      onPress={onSelectPress}
      onLayout={onLayout}
      style={[styles.layer, isSelected && inspectHighlightStyles.selected]}
    />
  );
}

export const inspectHighlightStyles = StyleSheet.create((theme) => ({
  selected: {
    borderWidth: theme.borderWidths[200],
    borderColor: theme.colors.brandPrimary,
    borderRadius: theme.radii[100],
  },
}));

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
