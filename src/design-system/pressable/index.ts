export { useHeldFields, useIsFieldHeld } from './held-fields';
export { Pressable, type PressableProps } from './pressable';
export { StillArea, useMoveArea } from './still-area';
export { usePress } from './use-press';
export { useSwitchPress } from './use-switch-press';
export { WaitingArea } from './waiting-area';
