import { fireEvent, render, screen } from '@testing-library/react-native';

import { Screen } from './screen';

test.each([
  [undefined, 919, 920],
  [{ point: 40 }, 959, 960],
])('with the threshold %j a screen 1000 high holds %d still and scrolls %d', (threshold, fits, overflows) => {
  render(<Screen preset="auto" testID="screen" scrollEnabledToggleThreshold={threshold} />);
  const scroller = () => screen.getByTestId('screen');
  fireEvent(scroller(), 'layout', { nativeEvent: { layout: { height: 1000 } } });

  const scrollsAt = (height: number) => {
    fireEvent(scroller(), 'contentSizeChange', 400, height);
    return scroller().props.scrollEnabled;
  };
  expect([fits, overflows, fits].map(scrollsAt)).toEqual([false, true, false]);
});
