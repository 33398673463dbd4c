import type { ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const EDGES = {
  top: { side: 'Top', inset: 'top' },
  bottom: { side: 'Bottom', inset: 'bottom' },
  left: { side: 'Start', inset: 'left' },
  start: { side: 'Start', inset: 'left' },
  right: { side: 'End', inset: 'right' },
  end: { side: 'End', inset: 'right' },
} as const;

export type SafeAreaEdge = keyof typeof EDGES;

/** The device's insets on the given edges, as padding or margin. */
export function useSafeAreaInsetsStyle(
  edges: readonly SafeAreaEdge[] = [],
  property: 'padding' | 'margin' = 'padding',
): ViewStyle {
  const insets = useSafeAreaInsets();
  return Object.fromEntries(edges.map((edge) => [property + EDGES[edge].side, insets[EDGES[edge].inset]]));
}
