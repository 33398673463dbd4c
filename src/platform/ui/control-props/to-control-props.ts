import type { PressableProps } from 'react-native';

/** Android reads every state and value of a control, whatever its role, and presses it from a keyboard. */
export const toControlProps = (props: PressableProps): PressableProps => props;
