import type { PressableProps } from 'react-native';

import { toControlProps } from './to-control-props.web';

jest.mock('@/platform/ui/keys/on-keys', () => jest.requireActual('@/platform/ui/keys/on-keys.web'));

test.each<[PressableProps, object]>([
  [
    { role: 'button', 'aria-label': 'Filters', 'aria-valuetext': '2+ beds' },
    { role: 'button', 'aria-label': 'Filters, 2+ beds' },
  ],
  [{ role: 'button', accessibilityValue: { text: '2+ beds' } }, { role: 'button' }],
  [
    { accessibilityRole: 'button', accessibilityState: { selected: true, expanded: false } },
    { accessibilityRole: 'button', 'aria-pressed': true, 'aria-expanded': false },
  ],
  [
    { role: 'tab', 'aria-selected': false },
    { role: 'tab', 'aria-selected': false },
  ],
  [
    { role: 'radio', accessibilityState: { selected: true, checked: true } },
    { role: 'radio', 'aria-checked': true },
  ],
])('%j becomes %j', (props, expected) => {
  expect(toControlProps(props)).toEqual(expected);
});

test.each<[PressableProps, string, number]>([
  [{ role: 'checkbox' }, ' ', 1],
  [{ role: 'link' }, 'Enter', 1],
  [{ role: 'link' }, ' ', 0],
  [{ role: 'checkbox', disabled: true }, ' ', 0],
])('%j and the key "%s" make %i presses', (props, key, presses) => {
  const onPress = jest.fn();
  const { onKeyDown } = toControlProps({ ...props, onPress }) as { onKeyDown?: (event: object) => void };

  onKeyDown?.({ key, preventDefault: () => {}, stopPropagation: () => {} });

  expect(onPress).toHaveBeenCalledTimes(presses);
});
