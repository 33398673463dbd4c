import { useFormState, type Control, type FieldValues } from 'react-hook-form';

import { ErrorLine } from '@/design-system/error-line';

type Props<Values extends FieldValues> = { control: Control<Values>; message?: string };

/** Why the form, as it was last sent, was refused. It gives way to what a field says of itself now. */
export function FormErrorLine<Values extends FieldValues>({ control, message }: Props<Values>) {
  const { errors } = useFormState({ control });
  return <ErrorLine message={Object.keys(errors).length > 0 ? undefined : message} />;
}
