export { Pressable, type PressableProps } from './pressable';
export { StillArea, useMoveArea } from './still-area';
export { useSwitchPress } from './use-switch-press';
