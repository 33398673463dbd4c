import { useRef, useState, type ReactNode } from 'react';
import { KeyboardAvoidingView as NativeView, View } from 'react-native';

const FILL = { flex: 1 };

/** Keeps its content above the keyboard. The app draws edge to edge, so Android does not resize it for us. */
export function KeyboardAvoidingView({ children }: { children: ReactNode }) {
  // The keyboard's edge is known within the window, so the toolkit must be told how far down this begins.
  const frame = useRef<View>(null);
  const [top, setTop] = useState(0);
  const measure = () => frame.current?.measureInWindow((_x, y) => setTop(y));

  return (
    <View ref={frame} onLayout={measure} style={FILL}>
      <NativeView behavior="padding" keyboardVerticalOffset={top} style={FILL}>
        {children}
      </NativeView>
    </View>
  );
}
