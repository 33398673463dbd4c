import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { registerInspector } from './gate';
import { colorToken, resolveColorToken } from './resolve-color-token';
import { useInspectionLayer } from './use-inspection-layer';

test.each([
  ['#3227443d', 'accordionBorderDefault'],
  ['#1b4a64', 'palette.blueMid'],
  ['#1B4A64', '#1B4A64'],
])('%s is called %s', (color, name) => {
  expect(resolveColorToken(color)).toBe(name);
});

test('a component draws no layer until an inspector is plugged in, and lists its tokens only on a tap', () => {
  const getTokens = jest.fn(() => [colorToken('#1b4a64')]);
  const Probe = () => <View>{useInspectionLayer('Probe', getTokens)}</View>;
  expect(render(<Probe />).toJSON()).toMatchObject({ children: null });

  registerInspector({
    useLineage: () => [],
    useDesignModeSafe: () => null,
    useTokenOverlay: (report) => ({
      isInspectMode: true,
      isSelected: false,
      onSelectPress: report.getTokens,
      onLayout: () => {},
    }),
  });
  render(<Probe />);
  expect(getTokens).not.toHaveBeenCalled();

  fireEvent.press(screen.UNSAFE_getByProps({ importantForAccessibility: 'no' }));
  expect(getTokens).toHaveBeenCalledTimes(1);
});
