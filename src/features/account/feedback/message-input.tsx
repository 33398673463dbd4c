/*
 * Draws a controlled text field with the rule that its message breaks underneath. The parent keeps
 * the message and hands it back after `onChange`.
 */
import { TextInput } from '@/design-system/text-input';

import { FEEDBACK_FORM_TEXT, findBrokenRule } from './feedback';

type Props = {
  /** Undefined until the user types, so that an untouched form does not scold. */
  message: string | undefined;
  onChange: (message: string) => void;
  testID: string;
};

export function MessageInput({ message, onChange, testID }: Props) {
  // A field that was emptied again holds '' and not undefined, so it is told off.
  const brokenRule = message === undefined ? undefined : findBrokenRule(message);

  return (
    <TextInput
      multiline
      inputProps={{ testID }}
      label={FEEDBACK_FORM_TEXT.feedbackLabel}
      placeholder={FEEDBACK_FORM_TEXT.feedbackPlaceholder}
      value={message ?? ''}
      onChangeText={onChange}
      error={brokenRule !== undefined}
      helperText={brokenRule}
    />
  );
}
