import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { InspectionLayerContext, type InspectionLayerProps } from '@/design-system/inspection';

import { LongList } from './long-list';

const mockDrawn: unknown[] = [];

jest.mock('expo-image', () => ({ Image: () => void mockDrawn.push('Image') }));

// While somebody inspects, a component draws its layer each time it is drawn.
const Layer = ({ component }: InspectionLayerProps) => void mockDrawn.push(component);

test('saving a home redraws its buttons and its heart, but no other row, icon or picture', () => {
  jest.useFakeTimers();
  render(<LongList />, {
    wrapper: (props) => <InspectionLayerContext {...props} value={Layer} />,
  });
  // The list draws the rows beyond the screen a moment later.
  act(() => jest.runAllTimers());
  expect(mockDrawn).toEqual(expect.arrayContaining(['Image', 'Icon (mail)', 'Pill (filled)']));
  expect(screen.getAllByTestId('long-list-row').length).toBeGreaterThan(1);
  mockDrawn.length = 0;

  fireEvent.press(screen.getByRole('button', { name: 'Save 2 Station Road' }));

  expect(mockDrawn.filter((component) => component !== 'Text')).toEqual([
    'Icon (saved)',
    'Button (unfilled · small)',
    'Button (outlined · small)',
  ]);
});
