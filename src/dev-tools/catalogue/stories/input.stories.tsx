/*
 * Previews pickers and text inputs, which take their value from outside and report changes through
 * a callback. Small wrapper components hold that value in state, so that a choice or typed text
 * shows up in the preview. The password field takes its value from a form instead. Stories that
 * need another wrapper than the shared one name it as render.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { FormTextInput } from '@/design-system/form-text-input';
import { Icon } from '@/design-system/icon';
import { Picker, type PickerProps } from '@/design-system/picker';
import { TextInput, type TextInputProps } from '@/design-system/text-input';

import { defineStories } from '../define-stories';

type Entry = { label: string; value: string };

/**
 * Values are the month numbers as strings, counted from one: January has index 0 and gets '1',
 * December has index 11 and gets '12'.
 */
const MONTHS = 'January February March April May June July August September October November December'
  .split(' ')
  .map((label, index) => ({ label, value: String(index + 1) }));
const YEARS = ['2024', '2025', '2026', '2027'].map((year) => ({ label: year, value: year }));

/**
 * The args supply the first value only; later changes to props.value are ignored, as useState
 * reads it on the first render. The value and handler come after the spread so that they win over
 * those in the props.
 */
function StatefulSingle(props: PickerProps<Entry>) {
  const [value, setValue] = useState(props.value);
  return <Picker {...props} value={value} onValueSelected={(entry) => setValue(entry.value)} />;
}

/**
 * Takes no props, as both lists and both values live here. The starting values have to match
 * entries in MONTHS and YEARS: '1' is January and '2024' the first year.
 */
function StatefulRange() {
  const [month, setMonth] = useState('1');
  const [year, setYear] = useState('2024');

  return (
    <Picker.Range
      fromOptions={MONTHS}
      fromValue={month}
      fromAccessibilityLabel="Month"
      onFromChange={({ value }) => setMonth(value)}
      toOptions={YEARS}
      toValue={year}
      toAccessibilityLabel="Year"
      onToChange={({ value }) => setYear(value)}
    />
  );
}

export const picker = defineStories({
  title: 'Picker',
  component: StatefulSingle,
  args: { pickerData: ['1', '2'].map((value) => ({ label: `Option ${value}`, value })), value: '1' },
  stories: {
    Basic: {},
    WithErrorAndHelperText: { args: { error: true, helperText: 'Helper text' } },
    Range: { render: StatefulRange },
  },
});

/**
 * Starts empty whatever value the props carry, because value and onChangeText follow the spread.
 */
function StatefulTextInput(props: TextInputProps) {
  const [text, setText] = useState('');
  return <TextInput {...props} value={text} onChangeText={setText} />;
}

function PasswordField() {
  // The default shows one hint of each kind: 'secret' has lower-case letters, so the first is met,
  // but its 6 characters fall short of 8.
  const { control, watch } = useForm({ defaultValues: { password: 'secret' } });
  // Subscribes to the field, so each keystroke renders again and the hints are worked out afresh.
  const password = watch('password');

  return (
    <FormTextInput
      name="password"
      control={control}
      label="Password"
      isPassword
      hints={[
        { text: 'A lower-case letter', isMet: /[a-z]/.test(password) },
        { text: 'At least 8 characters', isMet: password.length >= 8 },
      ]}
    />
  );
}

export const textInput = defineStories({
  title: 'Text Input',
  component: StatefulTextInput,
  args: {},
  stories: {
    Basic: { args: { label: 'Label', placeholder: 'Placeholder', helperText: 'Helper text' } },
    WithError: {
      args: { label: 'Email', placeholder: 'Enter email', helperText: 'This field is required', error: true },
    },
    Multiline: { args: { label: 'Description', placeholder: 'Enter a description...', multiline: true } },
    WithStartAdornment: {
      args: {
        label: 'Search',
        placeholder: 'Search...',
        inputProps: { startAdornment: <Icon name="search" size={20} /> },
      },
    },
    PasswordInForm: { render: PasswordField },
  },
});
