import { TextInput, type TextInputProps } from '@/design-system/text-input';
import { INVALID_AMOUNT, readAmount } from '@/utils/format';

/** A field for pounds. It says itself when `readAmount` makes no amount of the text. */
export function AmountInput({ value, error, helperText, ...props }: TextInputProps & { value: string }) {
  const isInvalid = readAmount(value) === 'invalid';

  return (
    <TextInput
      keyboardType="number-pad"
      {...props}
      value={value}
      error={isInvalid || error}
      helperText={isInvalid ? INVALID_AMOUNT : helperText}
    />
  );
}
