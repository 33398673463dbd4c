// A browser gives a scroller its touches by itself.
export { ScrollView as GestureScrollView } from 'react-native';
