import { fireEvent, render, screen } from '@testing-library/react-native';

import { ToggleButton, ToggleButtonGroup } from '.';

type Props = { value?: string | null; preventDeselection?: boolean; onPress?: (value: string) => void };

const group = (props: Props) => (
  <ToggleButtonGroup {...props}>
    <ToggleButton value="yes">yes</ToggleButton>
    <ToggleButton value="no">no</ToggleButton>
  </ToggleButtonGroup>
);

const getSelection = () =>
  ['yes', 'no'].find((name) => screen.queryByRole('button', { name, selected: true }));

test.each([
  { pressed: 'no', preventDeselection: false, selection: 'no', calls: [['no']] },
  { pressed: 'yes', preventDeselection: false, selection: undefined, calls: [['yes']] },
  { pressed: 'yes', preventDeselection: true, selection: 'yes', calls: [] },
])(
  'from "yes", a press on $pressed leaves $selection',
  ({ pressed, preventDeselection, selection, calls }) => {
    const onPress = jest.fn();
    render(group({ value: 'yes', preventDeselection, onPress }));

    fireEvent.press(screen.getByText(pressed));
    expect(getSelection()).toBe(selection);
    expect(onPress.mock.calls).toEqual(calls);
  },
);

test('a double tap selects', () => {
  render(group({}));
  const tap = () => fireEvent.press(screen.getByText('yes'), { nativeEvent: { pageX: 10, pageY: 10 } });
  tap();
  tap();
  expect(getSelection()).toBe('yes');
});

test.each([
  ['no', 'yes'],
  ['', 'yes'],
  [null, undefined],
  [undefined, undefined],
])('from "yes", the new value %j leaves %s', (value, selection) => {
  render(group({ value: 'yes' }));
  screen.rerender(group({ value }));

  expect(getSelection()).toBe(selection);
});
