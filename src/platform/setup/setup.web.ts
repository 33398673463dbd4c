import { TextInput } from 'react-native';
import { UnistylesRuntime } from 'react-native-unistyles';

// The bottom sheet's text input asks for the focused input by a name that react-native-web does not have yet.
const state: { currentlyFocusedInput?: unknown; currentlyFocusedField: unknown } = TextInput.State;
state.currentlyFocusedInput ??= state.currentlyFocusedField;

// The styling engine lists the elements that use each style, but never hears that a redrawn scroll view has
// gone, and so keeps its whole screen in memory. It looks at the page before it drops a style, so scroll
// views can stay off the list. Needed until react-native-web hands a scroll view's node to a changed ref.
type StyleRegistry = { connect: (element: HTMLElement, hash: string) => void };
const { registry } = (UnistylesRuntime as unknown as { services: { registry: StyleRegistry } }).services;
const { connect } = registry;
registry.connect = (element, hash) => {
  if (!('getScrollResponder' in element)) connect(element, hash);
};
