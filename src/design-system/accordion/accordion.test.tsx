import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/design-system/text';

import { Accordion } from '.';

test('a double tap opens it, and a later press closes it', () => {
  jest.useFakeTimers();
  render(<Accordion id={1} header={<Text>Tenure</Text>} expandedContent={<Text>Freehold</Text>} />);
  jest.advanceTimersByTime(1000);
  const tap = () => fireEvent.press(screen.getByRole('button'), { nativeEvent: { pageX: 10, pageY: 10 } });

  tap();
  jest.advanceTimersByTime(250);
  tap();
  expect(screen.getByRole('button')).toBeExpanded();

  jest.advanceTimersByTime(250);
  tap();
  expect(screen.getByRole('button')).toBeCollapsed();
});
