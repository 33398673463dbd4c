import { KeyboardAvoidingView as NativeView, type KeyboardAvoidingViewProps } from 'react-native';

/** Keeps its content above the keyboard. The app draws edge to edge, so Android does not resize it for us. */
export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  return <NativeView behavior="padding" {...props} />;
}
