import { setTimeout as sleep } from 'node:timers/promises';

import { HttpError } from './reply';
import { sandboxState, type Sandbox } from './sandbox';

export const FAULTS = [
  'slow',
  'failing',
  'refused',
  'unreachable',
  'empty',
  'sparse',
  'bare',
  'unknown-template',
] as const;
export type Fault = (typeof FAULTS)[number];

/** The switch that stands for every GraphQL operation without a switch of its own. */
export const ALL_OPERATIONS = '*';

const SLOW_MS = 10_000;

/** Faults by operation or service name. */
export const switchesIn = sandboxState(() => new Map<string, Fault>());

/** Thrown to hang up without an answer, which the caller sees as having no network. */
export class DroppedConnection extends Error {}

async function suffer(fault: Fault | undefined, refusal: HttpError): Promise<void> {
  if (fault === 'slow') await sleep(SLOW_MS, undefined, { ref: false });
  if (fault === 'failing') throw new HttpError(500, 'Internal server error.');
  if (fault === 'refused') throw refusal;
  if (fault === 'unreachable') throw new DroppedConnection();
}

/** Answers the fault that is left to the caller, if any. */
export async function obeyOperationSwitch(sandbox: Sandbox, operation: string): Promise<Fault | undefined> {
  const switches = switchesIn(sandbox);
  const fault = switches.get(operation) ?? switches.get(ALL_OPERATIONS);
  if (fault) await suffer(fault, new HttpError(429, 'Too many requests.'));
  return fault;
}

export async function obeyServiceSwitch(sandbox: Sandbox, service: string): Promise<void> {
  const fault = switchesIn(sandbox).get(service);
  if (fault) await suffer(fault, new HttpError(403, 'Forbidden.'));
}
