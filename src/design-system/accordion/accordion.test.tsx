import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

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

test('an open one follows its content, which may load late or wrap anew', () => {
  render(<Accordion id={1} header={<Text>Tenure</Text>} expandedContent={<Text>Freehold</Text>} />);
  const shownHeight = () => {
    const [, frame] = screen.UNSAFE_getAllByType(Animated.View);
    return StyleSheet.flatten(frame?.props.style).height;
  };
  const layOut = (height: number) =>
    fireEvent(screen.getByTestId('expanded-content-1', { includeHiddenElements: true }), 'layout', {
      nativeEvent: { layout: { height } },
    });
  layOut(60);
  expect(shownHeight()).toBe(0);
  fireEvent.press(screen.getByRole('button'));
  expect(shownHeight()).toBe(60);
  layOut(400);
  expect(shownHeight()).toBe(400);
});
