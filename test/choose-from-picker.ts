import { fireEvent, screen } from '@testing-library/react-native';

/** Picks an entry by what it says, in the system's list of the picker with this label. */
export function chooseFromPicker(picker: string, entry: string) {
  // The label ends in what is chosen.
  const list = screen.getByLabelText(new RegExp(`^${picker}, `));
  const entries: string[] = list.props.items.map(({ label }: { label: string }) => label);
  const position = entries.indexOf(entry);
  if (position < 0) throw new Error(`"${picker}" offers ${entries.join(', ')}, and no "${entry}"`);
  fireEvent(list, 'select', { nativeEvent: { position } });
}
