import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { groupDigits } from '@/utils/format';

import { AmountInput } from '.';

function Price({ start }: { start: string }) {
  const [value, setValue] = useState(start);
  return <AmountInput label="Price" format={groupDigits} value={value} onChangeText={setValue} />;
}

const field = () => screen.getByLabelText('Price');

/** Each text is what the phone's field holds after a key; "|" is its caret. */
function type(...texts: string[]) {
  for (const marked of texts) {
    const text = marked.replace('|', '');
    const caret = marked.indexOf('|');
    const nativeEvent = { text, selection: { start: caret, end: caret } };
    fireEvent(field(), 'change', { nativeEvent });
    fireEvent.changeText(field(), text);
  }
}

test.each([
  ['typed at its end', '', ['4|', '45|', '450|', '4500|'], '4,500', '4,500'],
  ['typed over a nought', '0', ['04|'], '4', '4'],
  ['with another first digit', '205000', ['|05,000', '3|05,000'], '305,000', '305,000'],
  ['without its first digit, typed on', '205000', ['|05,000', '05,0000|'], '05,0000', '50,000'],
  ['changed in the middle', '1250000', ['1,2|0,000', '1,27|0,000'], '1,270,000', '1,270,000'],
  ['longer in the middle', '250000', ['2|50,000', '21|50,000'], '2150,000', '2,150,000'],
  ['without its last nought', '300000', ['300,00|'], '30,000', '30,000'],
  ['without an inner nought', '300000', ['300,|00'], '300,00', '30,000'],
  ['without an inner nought and its 3', '300000', ['300,|00', '|00,00', '4|00,00'], '400,00', '40,000'],
  // Keys that came before "30,000" was drawn.
  ['typed quicker than drawn', '300000', ['300,00|', '300,0|'], '3,000', '3,000'],
  ['with typed commas', '', ['4|', '4,|', '4,5|', '4,50|', '4,500|'], '4,500', '4,500'],
  ['with pence', '450000', ['450,000,|', '450,000,5|', '450,000,50|'], '450,000,50', '450,000'],
  ['pasted with pence', '300000', ['450000,00|'], '450000,00', '450,000'],
  ['with pence, changed inside', '', ['450000,00|', '3|50000,00'], '350000,00', '350,000'],
  ['without an inner digit', '325175', ['325,|75'], '325,75', '32,575'],
  ['without an inner digit, and with pence that it hides', '325175.50', ['325,|75'], '325,75', '32,575'],
  ['without its last nought, once pasted with points', '1.250.000.50', ['1,250,00|'], '125,000', '125,000'],
  ['copied with unseen marks', '', ['\u202a£450,000\u202c|'], '450,000', '450,000'],
  ['filled in by the phone', '300000', ['£450 000'], '450,000', '450,000'],
])('an amount %s', (_, start, texts, shown, left) => {
  render(<Price start={start} />);

  type(...texts);
  expect(field()).toHaveDisplayValue(shown);
  fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue(left);
});
