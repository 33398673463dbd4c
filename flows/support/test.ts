import { test as base, expect as baseExpect } from '@playwright/test';

import { DemoApp } from './demo-app';

export const expect = baseExpect.extend({
  /** For what leaves by itself, sooner than a busy machine may look. */
  async toHaveSaid(app: DemoApp, text: string | RegExp) {
    const ask = async () => baseExpect(await app.hasSaid(text)).toBe(true);
    const pass = await baseExpect(ask)
      .toPass({ timeout: 15_000 })
      .then(
        () => true,
        () => false,
      );
    return { pass, message: () => `No toast and no notice of the phone has said "${text}".` };
  },
});

export const PHONE = { width: 412, height: 915 };
export const TABLET = { width: 1024, height: 768 };

/** A flow gets the app, and fails when anything in the page throws without an owner. */
export const test = base.extend<{ app: DemoApp }>({
  app: async ({ page, baseURL }, use) => {
    // Flows can also run against `npm run dev` (see FLOWS_ORIGIN). Its bundler tells the page over these
    // sockets to reload when a source file is saved, which would cut a flow short; here they stay silent.
    await page.routeWebSocket(/\/(hot|message)\b/, () => {});
    const uncaught: string[] = [];
    page.on('pageerror', (error) => uncaught.push(error.message));
    await use(await DemoApp.create(page, baseURL!));
    expect(uncaught).toEqual([]);
  },
});
