import { Checkbox, type CheckboxProps } from '@/design-system/checkbox';
import { ErrorLine } from '@/design-system/error-line';
import { Column } from '@/design-system/layout';

export const HOMEOWNER_STATEMENT =
  'I’m the legal homeowner. The information I provided is a true and fair representation of the property.';

type Props = CheckboxProps & {
  /** What the user declares. */
  label: string;
  errorMessage?: string;
};

export function ConsentCheckbox({ errorMessage, ...checkbox }: Props) {
  return (
    <Column gap="S100">
      {/* TalkBack reads the short `accessibilityLabel` in place of the sentence. */}
      <Checkbox {...checkbox} accessibilityHint={checkbox.label} />
      <ErrorLine message={errorMessage} fontGroup="ladle" />
    </Column>
  );
}
