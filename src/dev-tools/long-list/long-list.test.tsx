import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { registerInspector } from '@/design-system/inspection';

import { LongList } from './long-list';

const mockDrawn: unknown[] = [];

jest.mock('expo-image', () => ({ Image: () => void mockDrawn.push('Image') }));

// Components report to the inspector each time they are drawn.
registerInspector({
  useLineage: () => [],
  useDesignModeSafe: () => null,
  useTokenOverlay: ({ component }) => {
    mockDrawn.push(component);
    return { isInspectMode: false, isSelected: false, onSelectPress: () => {}, onLayout: () => {} };
  },
});

test('saving a home redraws its buttons and its heart, but no other row, icon or picture', () => {
  jest.useFakeTimers();
  render(<LongList />);
  // The list draws the rows beyond the screen a moment later.
  act(() => jest.runAllTimers());
  expect(mockDrawn).toEqual(expect.arrayContaining(['Image', 'Icon (mail)', 'Pill (filled)']));
  expect(screen.getAllByTestId('long-list-row').length).toBeGreaterThan(1);
  mockDrawn.length = 0;

  fireEvent.press(screen.getByRole('button', { name: 'Save 2 Station Road' }));

  expect(mockDrawn.filter((component) => component !== 'Text')).toEqual([
    'Button (unfilled · small)',
    'Icon (saved)',
    'Button (outlined · small)',
  ]);
});
