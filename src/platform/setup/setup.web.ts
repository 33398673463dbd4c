import { TextInput } from 'react-native';

// The bottom sheet's text input asks for the focused input by a name that react-native-web does not have yet.
const state: { currentlyFocusedInput?: unknown; currentlyFocusedField: unknown } = TextInput.State;
state.currentlyFocusedInput ??= state.currentlyFocusedField;
