import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Checkbox } from '@/design-system/checkbox';

import { Toggle } from '.';

beforeAll(() => void jest.useFakeTimers());

const CONTROLS = [
  ['switch', Toggle],
  ['checkbox', Checkbox],
] as const;

test.each(CONTROLS)('a %s adds to what was chosen since it was drawn', (role, Control) => {
  const labels = ['Garden', 'Garage', 'Balcony'];
  function Choices() {
    const [chosen, setChosen] = useState<string[]>([]);
    return labels.map((label) => (
      <Control
        key={label}
        label={label}
        value={chosen.includes(label)}
        onValueChange={() => setChosen([...chosen, label])}
      />
    ));
  }
  render(<Choices />);
  jest.advanceTimersByTime(1000);
  for (const label of labels) fireEvent.press(screen.getByText(label));
  expect(screen.getAllByRole(role, { checked: true })).toHaveLength(labels.length);
});

test.each(CONTROLS)(
  'a %s that has changed by itself is not changed back by a finger on its way',
  (role, Control) => {
    const choose = jest.fn();
    const show = (value: boolean) => <Control label="Email" value={value} onValueChange={choose} />;
    const tap = () =>
      fireEvent.press(screen.getByRole(role), { nativeEvent: { pageX: 10, pageY: 10, detail: 1 } });
    const { rerender } = render(show(true));
    jest.advanceTimersByTime(1000);

    // What the user has changed takes the next press at once.
    tap();
    rerender(show(false));
    tap();
    rerender(show(true));
    expect(choose.mock.calls).toEqual([[false], [true]]);

    rerender(show(false));
    tap();
    expect(choose).toHaveBeenCalledTimes(2);
    jest.advanceTimersByTime(1000);
    tap();
    expect(choose.mock.calls.slice(2)).toEqual([[true]]);
  },
);
