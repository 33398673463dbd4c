import { render, screen } from '@testing-library/react-native';

import { Pressable, type PressableProps } from '.';

const onPress = () => {};

test.each<[string, PressableProps, number]>([
  ['a control', { onPress }, 0.8],
  ['a control with a look of its own', { onPress, feedback: 'hover' }, 1],
  ['what has no action', {}, 1],
])('under a finger, %s has the opacity that it should', (_, props, opacity) => {
  render(<Pressable {...props} testID="it" testOnly_pressed style={[{ opacity: 1 }, { width: 10 }]} />);

  expect(screen.getByTestId('it')).toHaveStyle({ opacity, width: 10 });
});
