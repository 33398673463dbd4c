import { render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';

import {
  InspectionLayerContext,
  LineageProvider,
  useInspectionLayer,
  type InspectionLayerProps,
} from './gate';
import { resolveColorToken } from './resolve-color-token';

test.each([
  ['#3227443d', 'accordionBorderDefault'],
  ['#1b4a64', 'palette.blueMid'],
  ['#1B4A64', '#1B4A64'],
])('%s is called %s', (color, name) => {
  expect(resolveColorToken(color)).toBe(name);
});

test('a component draws no layer until somebody inspects, and then tells what it is part of', () => {
  const Layer = ({ component, lineage }: InspectionLayerProps) => [...lineage, component].join(' › ');
  const Probe = ({ children }: PropsWithChildren) => {
    const layer = useInspectionLayer('Probe', () => []);
    return (
      <Text>
        <LineageProvider name="Frame">{children}</LineageProvider>
        {layer}
      </Text>
    );
  };
  const draw = (layer: typeof Layer | null) => (
    <InspectionLayerContext value={layer}>
      <Probe>
        <Probe />
      </Probe>
    </InspectionLayerContext>
  );

  render(draw(null));
  expect(screen.root).toHaveTextContent('');

  screen.rerender(draw(Layer));
  expect(screen.root).toHaveTextContent('Frame › ProbeProbe');
});
