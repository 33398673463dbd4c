import { signOut } from '@/features/account/sign-out';
import { getSession, startSignIn } from '@/services/network';

/**
 * For every step towards a sign-in. It gives up the earlier ones, also one that the server has just accepted: nothing of
 * that user is left to the next one. Answers a function that tells whether this one was given up too.
 */
export async function beginSignIn(): Promise<() => boolean> {
  const isGivenUp = startSignIn();
  if (await getSession()) await signOut();
  return isGivenUp;
}
