import { fireEvent, render, screen } from '@testing-library/react-native';

import { useLockFields } from '@/design-system/pressable';

import { Picker } from '.';

const entries = [
  { label: 'Any', value: '', key: 'any' },
  { label: 'Two', value: '2', key: 'two' },
  { label: 'A pair', value: '2', key: 'pair' },
];

test.each([
  ['2', 'Two'],
  [2, 'Any'],
  [undefined, 'Any'],
])('shows and says the value %j as "%s"', (value, label) => {
  render(<Picker<{ label: string; value: string | number }> pickerData={entries} value={value} />);

  expect(screen.getByText(label, { includeHiddenElements: true })).toBeTruthy();
  expect(screen.getByLabelText(`Select an option, ${label}`)).toBeTruthy();
});

test.each([0, 2])('hands back the whole entry picked at position %i', (position) => {
  const onValueSelected = jest.fn();
  render(<Picker pickerData={entries} onValueSelected={onValueSelected} />);

  fireEvent(screen.getByTestId('picker'), 'select', { nativeEvent: { position } });
  expect(onValueSelected.mock.calls).toEqual([[entries[position]]]);
});

test('nothing else is picked while the form is sent', () => {
  const onValueSelected = jest.fn();
  function Form() {
    useLockFields(true);
    return <Picker pickerData={entries} onValueSelected={onValueSelected} />;
  }
  render(<Form />);
  fireEvent(screen.getByTestId('picker'), 'select', { nativeEvent: { position: 1 } });
  expect(onValueSelected).not.toHaveBeenCalled();
});
