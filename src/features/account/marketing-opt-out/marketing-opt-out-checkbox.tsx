/*
 * Draws the marketing opt-out box with the first words of its label in bold. The label is built
 * from nested elements, so the same two strings are also joined into one accessibility label, and
 * both have to say the same.
 */
import { Checkbox, type CheckboxProps } from '@/design-system/checkbox';
import { Text } from '@/design-system/text';

const OPENING = 'I do not wish';
const REST = 'to know what Quarvo can do for me or hear about breaking property news';

type Props = Pick<
  CheckboxProps,
  'isNeverLocked' | 'value' | 'onValueChange' | 'labelFontGroup' | 'style' | 'testID'
>;

/** Ticked means opted out: the consent that the API gets is the opposite of `value`. */
export function MarketingOptOutCheckbox({ labelFontGroup = 'fork', ...props }: Props) {
  return (
    <Checkbox
      {...props}
      accessibilityLabel={`${OPENING} ${REST}`}
      labelFontGroup={labelFontGroup}
      label={
        <>
          <Text fontGroup={labelFontGroup} fontFamily="bodySemiBold">
            {OPENING}
          </Text>{' '}
          {REST}
        </>
      }
    />
  );
}
