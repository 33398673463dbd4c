import { defineConfig } from '@playwright/test';

// The dates of the flows are those of the browser.
process.env.TZ = 'Europe/London';

const port = process.env.FLOWS_PORT ?? '8090';

/** Names an app that is running already, such as the one of `npm run dev`. */
const runningApp = process.env.FLOWS_ORIGIN;
const origin = runningApp ?? `http://127.0.0.1:${port}`;

/**
 * For every page Chromium also draws the popups of an address bar, which nobody sees, and that takes longer than most of
 * our pages. This list replaces Playwright's own, so it names what matters of that too.
 */
const UNUSED_FEATURES =
  'WebUIOmniboxPopup,WebUIOmniboxAimPopup,AimEnabled,HttpsUpgrades,MediaRouter,PaintHolding';

/**
 * The flows enquire about homes and sign people up, so the browser reaches no server but the demo's. That one goes by two
 * names, as it also plays another site.
 */
const { host: appHost, port: appPort } = new URL(origin);
const REACHABLE = [appHost, `localhost:${appPort}`, `127.0.0.1:${appPort}`];

export default defineConfig({
  testDir: 'flows',
  testMatch: '**/*.flow.ts',
  outputDir: process.env.FLOWS_OUTPUT ?? '.cache/flows',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: '75%',
  // A busy machine can be late once. What fails twice is a fault, and what failed once is listed as flaky.
  retries: 1,
  timeout: 90_000,
  expect: { timeout: 15_000 },
  reporter: 'list',
  use: {
    baseURL: origin,
    viewport: { width: 412, height: 915 },
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH,
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        `--disable-features=${UNUSED_FEATURES}`,
        '--proxy-server=direct://',
        `--host-resolver-rules=${REACHABLE.map((host) => `MAP ${host} ${host}`).join(', ')}, MAP * ~NOTFOUND`,
      ],
    },
  },
  webServer: runningApp
    ? undefined
    : {
        command: 'npx tsx demo/main.ts',
        // Some systems set HOST to the computer's name.
        env: { PORT: port, HOST: '', APP_DIR: '.cache/browser-app' },
        // Playwright would ask for a `url` through the proxy that `http_proxy` names.
        wait: { stdout: /localhost:\d+/ },
      },
});
