import type { Page } from '@playwright/test';

import type { DemoApp } from './demo-app';

/** The /demo page in a second tab, which plays the phone: it hands links and pushes to the app. */
export async function openSender({ page }: DemoApp, appState: 'Running' | 'Starting') {
  const demo: Page = await page.context().newPage();
  await demo.goto('/demo');
  const press = async (name: string) => {
    await demo.getByRole('button', { name, exact: true }).click();
    await page.bringToFront();
  };
  await press(appState);

  return {
    press,
    async send(label: string, as = 'As a link') {
      await demo.getByLabel('Sample link').selectOption({ label });
      await press(as);
    },
    async sendPath(path: string) {
      await demo.getByLabel('Link', { exact: true }).fill(path);
      await press('As a link');
    },
  };
}
