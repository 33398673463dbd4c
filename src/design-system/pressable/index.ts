export { Pressable, type PressableProps } from 'react-native';
