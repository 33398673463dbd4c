import { test as base, expect as baseExpect } from '@playwright/test';

import { toSource } from '../device/script';
import { Phone, type PhoneOptions } from './phone';
import { until } from './until';

async function ask(question: () => boolean, hopedFor: boolean): Promise<boolean> {
  await until(() => question() === hopedFor);
  return question();
}

/** These wait until they hold, as Playwright's own do. */
export const expect = baseExpect.extend({
  /** Since this was last asked. */
  toBeWithoutFaults(phone: Phone) {
    const faults = phone.takeFaults();
    return { pass: faults.length === 0, message: () => faults.join('\n\n') };
  },
  /** Allows a failure that the journey causes on purpose, and no other. */
  async toHaveFailedWith(phone: Phone, reason: RegExp) {
    const allowed: string[] = [];
    const pass = await ask(() => allowed.push(...phone.takeFaults(reason)) > 0, !this.isNot);
    return { pass, message: () => (pass ? allowed.join('\n\n') : `Nothing has failed with ${reason}.`) };
  },
  /** The name of the shown route. */
  async toBeAt(phone: Phone, route: string) {
    const pass = await ask(() => phone.route() === route, !this.isNot);
    return { pass, message: () => `The phone is at "${phone.route()}", not at "${route}".` };
  },
  /** A text, a label or a test id. */
  async toShow(phone: Phone, name: string) {
    const pass = await ask(() => phone.shows(name), !this.isNot);
    const message = () => `"${name}" is ${pass ? '' : 'not '}to be seen among:\n${phone.texts().join('\n')}`;
    return { pass, message };
  },
  /** Back has reached Android, which then closes the app. */
  async toHaveLeftTheApp(phone: Phone) {
    const pass = await ask(() => phone.hasLeftApp(), !this.isNot);
    return { pass, message: () => `The app is ${pass ? 'closed' : 'still open'}.` };
  },
});

// A promise that nobody awaits fails the running test. Its stack shall name our sources.
process.prependListener('unhandledRejection', (error) => {
  if (error instanceof Object && 'stack' in error) error.stack = toSource(String(error.stack));
});

/** A journey takes a phone, and fails when anything goes wrong on it that a real one would not forgive. */
export const test = base.extend<
  { takePhone: (options?: PhoneOptions) => Promise<Phone> },
  { compiledScript: void }
>({
  // The first start compiles the app's code for all others, and may take as long as a busy machine needs.
  compiledScript: [
    async ({}, use) => {
      const phone = await Phone.create();
      // A start that fails is for the journeys to tell.
      await phone.launch().catch(() => {});
      phone.switchOff();
      await use();
    },
    { scope: 'worker', auto: true, timeout: 0 },
  ],
  takePhone: async ({}, use) => {
    const phones: Phone[] = [];
    await use(async (options) => {
      const phone = await Phone.create(options);
      phones.push(phone);
      return phone;
    });
    for (const phone of phones) {
      expect.soft(phone).toBeWithoutFaults();
      phone.switchOff();
    }
  },
});
