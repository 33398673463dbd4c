import { IS_DEMO, IS_DEV } from '@/config';

/** Release builds print nothing: other apps can read the system log, and contexts name users. */
export function printLog(level: 'info' | 'warning' | 'error', ...details: unknown[]): void {
  if (!IS_DEV && !IS_DEMO) return;
  // A handled failure is not a crash, which is how the development overlay would show `console.error`.
  const print = level === 'info' ? console.info : console.warn;
  print(`[${level}]`, ...details.filter((detail) => detail !== undefined));
}
