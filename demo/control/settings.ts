/*
 * Holds the switches, flags and remote settings of each sandbox, reads them as plain objects and
 * merges partial changes into them. A change takes two steps: readChanges turns each group of the
 * body into checked pairs, and apply writes the pairs to that group's map.
 */
import { isRecord } from '@/utils/json';

import { FAULTS, HttpError, sandboxState, switchesIn, type Fault, type Sandbox } from '../server';

export const flagsIn = sandboxState(() => new Map<string, string>());
export const remoteConfigIn = sandboxState(() => new Map<string, string>());

const isText = (value: unknown): value is string => typeof value === 'string';
const isFault = (value: unknown): value is Fault => FAULTS.some((fault) => fault === value);

export function readSettings(sandbox: Sandbox) {
  return {
    switches: Object.fromEntries(switchesIn(sandbox)),
    flags: Object.fromEntries(flagsIn(sandbox)),
    remoteConfig: Object.fromEntries(remoteConfigIn(sandbox)),
  };
}

/**
 * A missing group means no changes, while one that is not a record is refused with the rule as its
 * message. { a: null, b: 'on' } gives [['a', null], ['b', 'on']].
 */
function readChanges<Value>(changes: unknown, isValue: (value: unknown) => value is Value, rule: string) {
  if (changes === undefined) return [];
  if (!isRecord(changes)) throw new HttpError(400, rule);
  return Object.entries(changes).map(([key, value]): [string, Value | null] => {
    if (value === null || isValue(value)) return [key, value];
    throw new HttpError(400, rule);
  });
}

function apply<Value>(target: Map<string, Value>, changes: [string, Value | null][]) {
  for (const [key, value] of changes) {
    if (value === null) target.delete(key);
    else target.set(key, value);
  }
}

/** Merges the changes, null removing an entry. One bad value refuses them all. */
export function changeSettings(sandbox: Sandbox, body: Record<string, unknown>): void {
  const switches = readChanges(
    body.switches,
    isFault,
    `"switches" maps names to ${FAULTS.join(', ')} or null.`,
  );
  const flags = readChanges(body.flags, isText, '"flags" maps keys to a variant or null.');
  const remoteConfig = readChanges(body.remoteConfig, isText, '"remoteConfig" maps keys to a text or null.');
  // Writing starts once the three groups have been read. Applying each group straight after its
  // check would leave the switches changed when a bad flag is refused.
  apply(switchesIn(sandbox), switches);
  apply(flagsIn(sandbox), flags);
  apply(remoteConfigIn(sandbox), remoteConfig);
}
