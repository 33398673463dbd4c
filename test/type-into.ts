import { fireEvent } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

type Field = Parameters<typeof fireEvent>[0];

/** As on a phone, the field stays in use, and hides its message, until the keyboard is put away. */
export function typeInto(field: Field, text: string): void {
  fireEvent(field, 'focus');
  fireEvent.changeText(field, text);
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => fireEvent(field, 'blur'));
}
