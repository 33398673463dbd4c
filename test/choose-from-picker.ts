import { fireEvent, screen } from '@testing-library/react-native';

/** Picks an entry in the system's list of the picker with this label. */
export function chooseFromPicker(label: string, position: number) {
  fireEvent(screen.getByLabelText(label), 'select', { nativeEvent: { position } });
}
