import { useWatch, type Control, type FieldValues } from 'react-hook-form';

import { ErrorLine } from '@/design-system/error-line';

type Props<Values extends FieldValues> = { control: Control<Values>; message?: string };

/** Why the form, as it was last sent, was refused. */
export function FormErrorLine<Values extends FieldValues>({ control, message }: Props<Values>) {
  return <ErrorLine message={message} typed={useWatch({ control })} />;
}
