import { fireEvent, render, screen } from '@testing-library/react-native';

import { TabsBar } from '.';

beforeEach(() => jest.useFakeTimers());

const A_MOMENT = 50;
const A_WHILE = 2000;

test.each([
  ['a tap', ['pressIn', 'press', 'pressOut'], 1],
  ['a long touch', ['pressIn', A_WHILE, 'pressOut', A_MOMENT, 'press'], 1],
  ['a touch that is dragged off', ['pressIn', 'pressOut'], 1],
  ['a screen reader', ['press'], 1],
  ['a screen reader, after a touch that was dragged off', ['pressIn', 'pressOut', A_WHILE, 'press'], 2],
])('%s fires a pill as often as it should', (_, steps, times) => {
  const onTabPress = jest.fn();
  render(
    <TabsBar variant="pills" routes={[{ key: 'a', title: 'A' }]} activeKey="a" onTabPress={onTabPress} />,
  );

  for (const step of steps) {
    if (typeof step === 'number') jest.advanceTimersByTime(step);
    else fireEvent(screen.getByRole('tab'), step);
  }

  expect(onTabPress.mock.calls).toEqual(Array(times).fill(['a']));
});
