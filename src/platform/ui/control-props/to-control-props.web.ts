import type { GestureResponderEvent, PressableProps } from 'react-native';

import { onKeys, type Key } from '@/platform/ui/keys';

/** The key that presses a role by convention, where react-native-web does not answer it. */
const PRESSING_KEY: Partial<Record<string, Key>> = {
  checkbox: 'Space',
  radio: 'Space',
  switch: 'Space',
  tab: 'Space',
  link: 'Enter',
};

/**
 * Says in valid ARIA what a control says to Android. react-native-web drops `accessibilityState` and
 * `accessibilityValue`, and a browser's button can neither be selected nor have a value.
 */
export function toControlProps({
  accessibilityState: state,
  accessibilityValue,
  'aria-selected': isSelected = state?.selected,
  'aria-valuetext': value = accessibilityValue?.text,
  accessibilityLabel,
  'aria-label': label = accessibilityLabel,
  ...props
}: PressableProps): PressableProps {
  const role = props.role ?? props.accessibilityRole;
  const key = role && !props.disabled ? PRESSING_KEY[role] : undefined;
  const { onPress } = props;

  return {
    'aria-busy': state?.busy,
    'aria-checked': state?.checked,
    'aria-expanded': state?.expanded,
    // Without a label the control is named by its content, which shows the value.
    'aria-label': label && value && value !== label ? `${label}, ${value}` : label,
    ...(role === 'button' && { 'aria-pressed': isSelected }),
    ...((role === 'tab' || role === 'option') && { 'aria-selected': isSelected }),
    ...(key && onPress && onKeys({ [key]: (event: unknown) => onPress(event as GestureResponderEvent) })),
    ...props,
  };
}
