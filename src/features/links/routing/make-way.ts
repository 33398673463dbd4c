const listeners = new Set<() => void>();

/** For what would hide or replace a link's screen, such as an open sheet or an older link's search. */
export function onLinkOpening(stepAside: () => void): () => void {
  listeners.add(stepAside);
  return () => void listeners.delete(stepAside);
}

export function makeWayForLink(): void {
  listeners.forEach((stepAside) => stepAside());
}
