import type { Status } from '@/utils/hooks';

/** A status as the forms of this area read it. */
export const toRequestState = (status: Status) => ({
  isSubmitting: status === 'in-progress',
  submitError: status === 'error',
  submitSuccess: status === 'success',
});
