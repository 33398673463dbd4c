import { createListeners } from '@/utils/listeners';

type Wait = { onBack: () => void };

let waits: readonly Wait[] = [];
const changes = createListeners();

function change(next: readonly Wait[]): void {
  waits = next;
  changes.notify();
}

export const watchWaits = changes.subscribe;
export const isAnyoneWaiting = () => waits.length > 0;

/**
 * Lays a spinner over the whole app until the returned function is called. With several callers it stays until the last
 * is done. Back takes it away for all, and `onBack` then gives up what the user no longer wants to wait for.
 */
export function coverApp(onBack: () => void): () => void {
  const wait = { onBack };
  change([...waits, wait]);
  return () => change(waits.filter((other) => other !== wait));
}

export function giveUpWaiting(): void {
  const givenUp = waits;
  change([]);
  givenUp.forEach(({ onBack }) => onBack());
}
