/** For a scroller inside a sheet, whose own drag would otherwise take every touch. */
export { ScrollView as GestureScrollView } from 'react-native-gesture-handler';
