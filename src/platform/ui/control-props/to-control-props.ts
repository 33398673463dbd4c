import type { PressableProps } from 'react-native';

/** Android reads every state and value of a control, whatever its role, and presses it from a keyboard. */
export function toControlProps(props: PressableProps): PressableProps {
  // What only a finger may press is no control. In a list, TalkBack would stop at it and read all its texts at once.
  if (props.accessible === false) return { importantForAccessibility: 'no', ...props };
  return props;
}
