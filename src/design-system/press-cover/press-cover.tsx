import { View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

type Props = { onTouch?: (event: GestureResponderEvent) => void; style?: StyleProp<ViewStyle> };

/**
 * Takes the taps that were meant for what stood here before. Keys and screen readers, which name what they press,
 * pass it, and on Android so does a drag.
 */
export function PressCover({ onTouch, style }: Props) {
  return (
    <View
      collapsable={false}
      // It only watches: as the responder it would hold up a drag.
      onStartShouldSetResponder={(event) => {
        onTouch?.(event);
        return false;
      }}
      // Or a mouse would take the focus from what has come, and select its text.
      onPointerDown={(event) => event.preventDefault()}
      style={[styles.cover, style]}
    />
  );
}

const styles = StyleSheet.create({ cover: { position: 'absolute', inset: 0 } });
