import { TextInput, type TextInputProps } from '@/design-system/text-input';
import { INVALID_AMOUNT, readAmount } from '@/utils/format';
import { tidyNumber } from '@/utils/tidy';

import { FormattedInput } from './formatted-input';

type Props = TextInputProps & {
  value: string;
  /** Draws the amount, such as with its digits grouped. Without it, the field shows what was typed. */
  format?: (amount: string) => string;
};

/** A field for pounds. It says itself when `readAmount` makes no amount of the text. */
export function AmountInput({ value, format, error, helperText, ...props }: Props) {
  const isInvalid = readAmount(value) === 'invalid';
  const field = {
    keyboardType: 'number-pad',
    tidy: tidyNumber,
    ...props,
    value,
    error: isInvalid || error,
    helperText: isInvalid ? INVALID_AMOUNT : helperText,
  } as const;

  return format ? <FormattedInput {...field} format={format} /> : <TextInput {...field} />;
}
