import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

import { SCREENS } from '../demo/control/guide';
import { expect, test } from './support';

const WCAG_2_1_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'];
const NONSENSE = /\b(undefined|NaN|Invalid Date)\b/;
const NOT_THE_SCREEN = /^((splash|sample|placeholder)-screen|error-fallback-illustration)$/;

async function seriousFindings(page: Page) {
  const { violations } = await new AxeBuilder({ page }).withTags(WCAG_2_1_AA).analyze();
  return violations
    .filter(
      ({ impact, tags }) => (impact === 'serious' || impact === 'critical') && !tags.includes('experimental'),
    )
    .flatMap(({ id, nodes }) =>
      nodes.map(({ html, failureSummary }) => `${id}: ${html.slice(0, 200)} ${failureSummary}`),
    );
}

for (const { chapter, name, address, account, flags, remoteConfig, switches } of SCREENS) {
  test(`${chapter}: ${name}`, async ({ app, page }) => {
    await app.open(address, {
      account: account ?? undefined,
      theme: 'system',
      flags,
      remoteConfig,
      switches,
    });
    await expect(page.locator('#root')).toContainText(/\S/);
    await expect(app.byId(NOT_THE_SCREEN)).toHaveCount(0);
    await page.waitForLoadState('networkidle');

    for (const colorScheme of ['light', 'dark'] as const) {
      await page.emulateMedia({ colorScheme });
      // Contrast is only right once whatever fades in has arrived.
      await expect
        .poll(() => seriousFindings(page), { message: `in the ${colorScheme} theme`, timeout: 25_000 })
        .toEqual([]);
    }
    await expect(app.byId(NOT_THE_SCREEN)).toHaveCount(0);
    await expect(app.byText(NONSENSE)).toHaveCount(0);
  });
}
