import { useRef, useState } from 'react';

import { TextInput, type TextInputProps } from '@/design-system/text-input';
import { isCaretInside } from '@/platform/ui/caret';
import { pointBeforePence } from '@/utils/format';

type Props = TextInputProps & { value: string; format: (amount: string) => string };

const withoutSigns = (text: string) => text.replace(/[£,\s]/g, '');

/**
 * Shows an amount in its format, and gives it back without signs and commas. While somebody edits inside it, the text
 * stays as typed: a text that changes moves the caret.
 */
export function FormattedInput({ value, format, onChange, onChangeText, onBlur, ...props }: Props) {
  const [draft, setDraft] = useState<{ text: string; amount: string }>();
  const isInside = useRef(false);
  const formatted = format(value);
  // The format drops pence, so the amount on show can be another than the value.
  const shown = draft?.amount === value ? draft : { text: formatted, amount: withoutSigns(formatted) };

  /** Not where the field itself has put the comma in: "300,00" may be what is left of "300,000". */
  function canHavePence(digits: string): boolean {
    const isShortened = digits !== shown.amount && shown.amount.startsWith(digits);
    const isChangedInside = isInside.current && !shown.amount.includes('.');
    return !isShortened && !isChangedInside;
  }

  function handleChangeText(text: string) {
    const digits = withoutSigns(text);
    const amount = canHavePence(digits) ? withoutSigns(pointBeforePence(text)) : digits;
    // Noughts that have lost the digit before them wait for another one.
    const isOnItsWay = isInside.current || /\D/.test(amount) || (draft && /^0\d/.test(amount));
    setDraft(isOnItsWay ? { text, amount } : undefined);
    onChangeText?.(amount);
  }

  return (
    <TextInput
      {...props}
      value={shown.text}
      onChange={(event) => {
        isInside.current = isCaretInside(event);
        onChange?.(event);
      }}
      onChangeText={handleChangeText}
      onBlur={(event) => {
        setDraft(undefined);
        onBlur?.(event);
      }}
    />
  );
}
