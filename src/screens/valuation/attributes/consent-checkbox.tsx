import { Checkbox, type CheckboxProps } from '@/design-system/checkbox';
import { ErrorLine } from '@/design-system/error-line';
import { Column } from '@/design-system/layout';

export const HOMEOWNER_STATEMENT =
  'I’m the legal homeowner. The information I provided is a true and fair representation of the property.';

export function ConsentCheckbox({ errorMessage, ...checkbox }: CheckboxProps & { errorMessage?: string }) {
  return (
    <Column gap="S100">
      <Checkbox {...checkbox} />
      <ErrorLine message={errorMessage} fontGroup="ladle" />
    </Column>
  );
}
