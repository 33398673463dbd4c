// A browser's gestures need no root, and without one their library stays out of the first script.
export { View as GestureRoot } from 'react-native';
