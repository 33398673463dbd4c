import { createRef, type PropsWithChildren } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import Toast from 'react-native-toast-message';

/** The toast that presses go through. */
export const shownToast = createRef<View>();

function dismissTouchedToast({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean {
  shownToast.current?.measureInWindow((left, top, width, height) => {
    const isTouched = pageX >= left && pageX <= left + width && pageY >= top && pageY <= top + height;
    if (isTouched) Toast.hide();
  });
  return false;
}

/** Holds the app. A press where a toast lies reaches the app, and the toast leaves to show what it did. */
export function BelowToasts({ children }: PropsWithChildren) {
  return (
    <View style={styles.app} onStartShouldSetResponderCapture={dismissTouchedToast}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
