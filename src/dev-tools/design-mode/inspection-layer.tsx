import { useId, useRef } from 'react';
import type { GestureResponderEvent, LayoutChangeEvent } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import type { InspectedElement, InspectionLayerProps } from '@/design-system/inspection';
import { Pressable } from '@/design-system/pressable';

import { useDesignMode } from './use-design-mode';

/** Covers a component, and takes its taps to show what it is made of. */
export function InspectionLayer({ getTokens, ...element }: InspectionLayerProps) {
  const { selectedElement, selectElement } = useDesignMode();
  const id = useId();
  const metrics = useRef<InspectedElement['metrics']>(undefined);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    metrics.current = { width: layout.width, height: layout.height };
  };
  const select = (event?: GestureResponderEvent) => {
    // Or the browser would follow a link that the component stands in.
    event?.preventDefault();
    selectElement({ ...element, id, tokens: getTokens(), metrics: metrics.current });
  };

  return (
    <Pressable
      testID="inspection-layer"
      feedback="none"
      accessible={false}
      importantForAccessibility="no"
      tabIndex={-1}
      onPress={select}
      onLayout={measure}
      style={[styles.layer, selectedElement?.id === id && styles.selected]}
    />
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii }) => ({
  layer: { position: 'absolute', inset: 0 },
  selected: {
    borderWidth: borderWidths[200],
    borderColor: colors.brandPrimary,
    borderRadius: radii[100],
  },
}));
