import { admitArrival, isArriving } from '@/features/common/arrival';

/** Leads on from the question: to the link or push that has waited for the answer, or else to what is `next`. */
export function leaveConsent(next: () => void): void {
  if (isArriving()) admitArrival();
  else next();
}
