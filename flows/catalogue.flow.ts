/*
 * Checks the component catalogue in both themes, audits its controls for names and keyboard
 * access, and scrolls a long list to its end. The audit joins two views of the page: the browser's
 * accessibility tree says which controls exist, and a focus listener in the page records which of
 * them Tab arrives at. Axe then adds a check for scrolling areas that the keyboard cannot reach.
 */
import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

import { expect, TABLET, test, type DemoApp } from './support';

/**
 * Kept in alphabetical order, because the audit compares it with a sorted list of the roles it
 * found.
 */
const CONTROL_ROLES = ['button', 'checkbox', 'combobox', 'link', 'radio', 'switch', 'tab', 'textbox'];

/** The page is large, and its first sections come ahead of the rest. */
async function openCatalogue(app: DemoApp, theme: 'light' | 'dark' = 'light') {
  // Triples the test's timeout, which leaves room for the 45 seconds allowed below.
  test.slow();
  await app.open('/catalogue', { theme });
  await expect(app.byId('catalogue-section-Unordered List')).toBeVisible({ timeout: 45_000 });
}

/** The controls as a screen reader finds them, and whether pressing Tab over and over arrives at each. */
async function auditControls(page: Page) {
  const session = await page.context().newCDPSession(page);
  const { nodes } = await session.send('Accessibility.getFullAXTree');
  const controls = nodes.filter(({ ignored, role }) => !ignored && CONTROL_ROLES.includes(role?.value));

  // The set stays in the page and only a handle comes back, so the listener goes on filling it
  // during the key presses. It must be in place before the first Tab.
  const focused = await page.evaluateHandle(() => {
    const targets = new Set<EventTarget | null>();
    document.addEventListener('focusin', ({ target }) => targets.add(target));
    return targets;
  });
  // Scrolling areas and the arrows of carousels are stops too.
  for (let press = 0; press < controls.length * 1.5; press++) await page.keyboard.press('Tab');
  // The protocol finds elements by node id and cannot look them up in the set, so each focused
  // element carries a mark that can be read from it later.
  await focused.evaluate((targets) =>
    targets.forEach((target) => Object.assign(target!, { wasFocused: true })),
  );

  return Promise.all(
    controls.map(async ({ backendDOMNodeId: backendNodeId, role, name, properties }) => {
      // `backendNodeId` links an entry of the accessibility tree to its DOM element, on which the
      // mark is then read.
      const { object } = await session.send('DOM.resolveNode', { backendNodeId });
      const { result } = await session.send('Runtime.callFunctionOn', {
        objectId: object.objectId,
        functionDeclaration: 'function () { return this.wasFocused === true; }',
      });
      return {
        role: role?.value as string,
        name: String(name?.value ?? '').trim(),
        isDisabled: properties?.some((property) => property.name === 'disabled' && property.value.value),
        isReached: result.value as boolean,
      };
    }),
  );
}

for (const theme of ['light', 'dark'] as const) {
  test(`every story is drawn in the ${theme} theme`, async ({ app, page }, testInfo) => {
    await page.setViewportSize(TABLET);
    await openCatalogue(app, theme);

    await expect(page.getByRole('switch', { name: 'Dark theme' })).toBeChecked({ checked: theme === 'dark' });
    await expect(app.byText('Preview unavailable')).toHaveCount(0);

    // The list's full content plus its offset from the top becomes the viewport's height, so the
    // screenshot takes in every section without scrolling.
    const height = await app
      .byId('catalogue')
      .evaluate((list) => list.scrollHeight + list.getBoundingClientRect().top);
    await page.setViewportSize({ width: TABLET.width, height: Math.ceil(height) });
    await page.screenshot({ path: testInfo.outputPath(`catalogue-${theme}.png`) });
  });
}

test('every control has a name, and the keyboard reaches it', async ({ app, page }) => {
  await openCatalogue(app);

  const controls = await auditControls(page);

  // Fails in both directions: when a role has no example left in the catalogue, and when the list
  // above lacks one. Without it, a role that vanished would pass the checks below unnoticed.
  expect([...new Set(controls.map(({ role }) => role))].sort()).toEqual(CONTROL_ROLES);
  // A soft check lets the test go on, so missing names and unreachable controls are reported in
  // one run.
  expect.soft(controls.filter(({ name }) => !name)).toEqual([]);
  expect(controls.filter(({ isDisabled, isReached }) => !isDisabled && !isReached)).toEqual([]);

  const { violations } = await new AxeBuilder({ page }).withRules(['scrollable-region-focusable']).analyze();
  expect(violations.flatMap(({ nodes }) => nodes.map(({ html }) => html.slice(0, 200)))).toEqual([]);
});

test('the long list reaches its last row with only a few rows in the page', async ({ app }) => {
  await app.open('/long-list');
  await app.button('Save 1 Mill Lane').click();
  await expect(app.button('Unsave 1 Mill Lane')).toBeVisible();

  // One turn of the wheel may not get to the end while rows are still being added, so scrolling
  // and looking are repeated together.
  await expect(async () => {
    await app.page.mouse.wheel(0, 50_000);
    await expect(app.button('Save 200 Church Street')).toBeInViewport({ timeout: 1000 });
  }).toPass();

  expect(await app.byId('long-list-row').count()).toBeLessThan(40);
  // The row saved at the top has left the page, and its state must not show up on a row now in
  // view.
  await expect(app.button(/^Unsave/)).toHaveCount(0);
});
