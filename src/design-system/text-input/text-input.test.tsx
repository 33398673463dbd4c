import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { useForm } from 'react-hook-form';

import { Button } from '@/design-system/button';
import { FormTextInput, useSubmit } from '@/design-system/form-text-input';
import { useLockFields } from '@/design-system/pressable';
import { typeInto } from '@test/type-into';

import { TextInput } from '.';

test('shows its error and placeholder only while it is not in use', () => {
  render(
    <TextInput
      label="Price"
      placeholder="0"
      accessibilityHint="What you ask for"
      error
      helperText="Enter a price"
    />,
  );
  const field = screen.getByTestId('text-input');
  expect(screen.getByText('Enter a price')).toBeOnTheScreen();

  fireEvent(field, 'focus');
  expect(screen.queryByText('Enter a price')).toBeNull();
  expect(screen.queryByPlaceholderText('0')).toBeNull();
  expect(field).toHaveProp('accessibilityHint', 'What you ask for. Enter a price');

  fireEvent(field, 'blur');
  expect(screen.getByText('Enter a price')).toBeOnTheScreen();
  expect(screen.getByPlaceholderText('0')).toBeOnTheScreen();

  // A phone fills in a form without entering its fields.
  fireEvent.changeText(field, 'x');
  expect(screen.getByText('Enter a price')).toBeOnTheScreen();
});

test('is out of use while its keyboard is closed, though Android leaves it the focus', () => {
  render(<TextInput label="Price" error helperText="Enter a price" />);
  fireEvent(screen.getByLabelText('Price'), 'focus');

  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  expect(screen.getByText('Enter a price')).toBeOnTheScreen();

  act(() => DeviceEventEmitter.emit('keyboardDidShow'));
  expect(screen.queryByText('Enter a price')).toBeNull();
});

test('names each field after its own label', () => {
  render(
    <>
      <TextInput label="Name" value="Ada" />
      <TextInput label="Town" value="Bath" />
    </>,
  );

  expect(screen.getByLabelText('Name')).toHaveDisplayValue('Ada');
  expect(screen.getByLabelText('Town')).toHaveDisplayValue('Bath');
});

test('only a long text is corrected while it is typed, not a name or a place', () => {
  render(
    <>
      <TextInput label="Name" />
      <TextInput label="Message" multiline />
    </>,
  );

  expect(screen.getByLabelText('Name')).toHaveProp('autoCorrect', false);
  expect(screen.getByLabelText('Message')).toHaveProp('autoCorrect', true);
});

test.each([
  [
    'an e-mail address without the blank of a suggestion',
    { isEmail: true },
    ' ada@example.com ',
    'ada@example.com',
  ],
  ['one line for one that was copied with line breaks', {}, '\nZoë\r\nDay\n', 'Zoë Day'],
  ['a long text as it is', { multiline: true }, 'Hello\nthere\n', 'Hello\nthere\n'],
])('gives %s', (_what, props, text, given) => {
  const onChangeText = jest.fn();
  render(<TextInput {...props} label="Field" onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Field'), text);
  expect(onChangeText).toHaveBeenCalledWith(given);
});

test('the first word can be typed anew where blanks at the start are dropped', () => {
  function Form() {
    const [name, setName] = useState('Near work');
    return <TextInput label="Name" value={name} onChangeText={(text) => setName(text.trimStart())} />;
  }
  render(<Form />);
  const field = screen.getByLabelText('Name');

  fireEvent.changeText(field, ' work');
  expect(field).toHaveDisplayValue(' work');

  fireEvent(field, 'blur');
  expect(field).toHaveDisplayValue('work');
});

test('the action key acts on all that was typed, also before the last letters are drawn', () => {
  const search = jest.fn();
  function Form() {
    const [text, setText] = useState('bat');
    return (
      <TextInput label="Town" value={text} onChangeText={setText} onSubmitEditing={() => search(text)} />
    );
  }
  render(<Form />);
  const field = screen.getByLabelText('Town');
  act(() => {
    fireEvent.changeText(field, 'bath');
    fireEvent(field, 'submitEditing');
  });
  expect(search.mock.calls).toEqual([['bath']]);
});

test('nothing else is typed while the form is sent', () => {
  const onChangeText = jest.fn();
  function Form() {
    useLockFields(true);
    return <TextInput label="Price" onChangeText={onChangeText} />;
  }
  render(<Form />);
  fireEvent.changeText(screen.getByLabelText('Price'), '250');
  expect(onChangeText).not.toHaveBeenCalled();
});

test.each([true, false])('a new field takes the focus only in the screen in front (%s)', (isInFront) => {
  const navigation = { isFocused: () => isInFront } as NavigationProp<ParamListBase>;
  render(<TextInput autoFocus label="Code" />, {
    wrapper: ({ children }) => <NavigationContext value={navigation}>{children}</NavigationContext>,
  });
  expect(screen.getByLabelText('Code')).toHaveProp('autoFocus', isInFront);
});

function PasswordForm({ send = () => undefined }: { send?: () => unknown }) {
  const form = useForm({ mode: 'onBlur', shouldFocusError: false, defaultValues: { password: '' } });
  const rules = { minLength: { value: 8, message: 'Too short' } };
  const submit = useSubmit(form, send);
  return (
    <>
      <FormTextInput name="password" label="Password" control={form.control} rules={rules} isPassword />
      <Button onPress={submit}>Save</Button>
    </>
  );
}

test("shows a failed rule's message once the field is left", async () => {
  render(<PasswordForm />);
  const field = screen.getByTestId('text-input');

  fireEvent.changeText(field, 'abc');
  expect(field).toHaveDisplayValue('abc');
  expect(screen.queryByText('Too short')).toBeNull();

  fireEvent(field, 'blur');
  expect(await screen.findByText('Too short')).toBeOnTheScreen();
});

test('a press that sends the form puts the keyboard away, and what is wrong shows', async () => {
  const send = jest.fn();
  render(<PasswordForm send={send} />);
  typeInto(screen.getByTestId('text-input'), 'abc');

  fireEvent.press(screen.getByText('Save'));
  expect(await screen.findByText('Too short')).toBeOnTheScreen();
  expect(send).not.toHaveBeenCalled();
});

test('a double tap on the eye shows a password, and a press half a second later hides it', () => {
  jest.useFakeTimers();
  render(<PasswordForm />);
  const tap = () =>
    fireEvent.press(screen.getByLabelText(/password$/), { nativeEvent: { pageX: 300, pageY: 100 } });
  expect(screen.getByTestId('text-input')).toHaveProp('secureTextEntry', true);

  tap();
  jest.advanceTimersByTime(250);
  tap();
  expect(screen.getByTestId('text-input')).toHaveProp('secureTextEntry', false);

  jest.advanceTimersByTime(250);
  tap();
  expect(screen.getByTestId('text-input')).toHaveProp('secureTextEntry', true);
  expect(screen.getByLabelText('Show password')).toBeOnTheScreen();
});

test.each([
  ['an empty one is read by its name', '', ''],
  ['in a filled one TalkBack reads the name as a hint', '8,000', 'Outstanding loans'],
])('of fields with a name of their own, %s', (_, value, hint) => {
  render(<TextInput accessibilityLabel="Outstanding loans" value={value} />);
  expect(screen.getByLabelText('Outstanding loans')).toHaveProp('accessibilityHint', hint);
});
