export { DeferPresses } from './defer-presses';
export { useAreFieldsLocked, useLockFields } from './locked-fields';
export { MovingArea } from './moving-area';
export { Pressable, type PressableProps } from './pressable';
export { RowItem, useRowItem } from './row-item';
export { usePress } from './use-press';
