import type { IncomingMessage } from 'node:http';

/** Owns everything that changes, so that tests running side by side do not disturb each other. */
export interface Sandbox {
  readonly name: string;
}

const MAX_SANDBOXES = 500;
const DEFAULT_NAME = 'default';
const COOKIE = /(?:^|;\s*)demo-sandbox=([^;]+)/;

const sandboxes = new Map<string, Sandbox>();

export function sandboxOf(request: IncomingMessage): Sandbox {
  const name = COOKIE.exec(request.headers.cookie ?? '')?.[1] ?? DEFAULT_NAME;
  const sandbox = sandboxes.get(name) ?? { name };
  // Inserting anew keeps the map in order of use, so the longest idle one is dropped first.
  sandboxes.delete(name);
  sandboxes.set(name, sandbox);
  const [oldest] = sandboxes.keys();
  if (sandboxes.size > MAX_SANDBOXES && oldest) sandboxes.delete(oldest);
  return sandbox;
}

export function resetSandbox(sandbox: Sandbox): void {
  sandboxes.delete(sandbox.name);
}

/**
 * Declares state of which every sandbox has its own, made on first use and gone after a reset:
 * `const viewsIn = sandboxState(() => new Map<string, number>())`, then `viewsIn(context.sandbox)`.
 */
export function sandboxState<State extends object>(create: () => State): (sandbox: Sandbox) => State {
  const states = new WeakMap<Sandbox, State>();
  return (sandbox) => {
    const state = states.get(sandbox) ?? create();
    states.set(sandbox, state);
    return state;
  };
}
