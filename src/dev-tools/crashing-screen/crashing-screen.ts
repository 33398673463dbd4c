/** Fails while drawing, so that the crash screen can be seen. */
export function CrashingScreen(): never {
  throw new Error('This screen fails on purpose');
}
