/*
 * Checks that links, pushes and alerts reaching the app during the first run do not get past the
 * privacy question, and that their target opens after the answer. A table supplies the arrivals
 * and one loop turns each into a test. Two further tests cover a screen's address opened directly
 * and a reload in the middle of the question.
 */
import { expect, openSender, test, type DemoApp } from './support';

/** What comes from outside waits until the user has answered on consent. */

type Sender = Awaited<ReturnType<typeof openSender>>;

const question = (app: DemoApp) => app.byText('Your privacy');

/**
 * `appState` is what the sender is opened with: "Starting" for arrivals that launch the app,
 * "Running" for one that finds it open.
 */
const ARRIVALS: [
  what: string,
  appState: 'Running' | 'Starting',
  send: (sender: Sender) => Promise<void>,
  event: string,
  address: RegExp,
][] = [
  ['a link that starts the app', 'Starting', (to) => to.send('A listing'), 'Deeplink Received', /70000001/],
  ['a link', 'Running', (to) => to.send('A listing'), 'Deeplink Received', /70000001/],
  [
    'a marketing push that starts the app',
    'Starting',
    (to) => to.send('A search by weekly rent', 'As a marketing push'),
    'Deeplink Received',
    /\/to-rent\/property\/oxford\//,
  ],
  [
    'an alert that starts the app',
    'Starting',
    (to) => to.press('Send an alert'),
    'Push Notification Opened',
    /\/authentication/,
  ],
];

for (const [what, appState, send, event, address] of ARRIVALS) {
  test(`${what} waits for the answer`, async ({ app, page }) => {
    await app.open('/', { firstRun: true });
    await expect(question(app)).toBeVisible();
    const sender = await openSender(app, appState);

    await send(sender);
    // The event proves that the arrival got to the app. Without this wait, the question could
    // still be visible merely because nothing had arrived yet.
    await expect.poll(() => app.eventNames()).toContain(event);
    await expect(question(app)).toBeVisible();
    await app.button('Accept all').click();

    await expect(page).toHaveURL(address);
  });
}

test('so does the address of a screen, and the browser’s back does not ask again', async ({ app, page }) => {
  await app.open('/listing-details?listingId=70000001', { firstRun: true });
  await app.pressInTurn('Customise', 'Save');
  await expect(page).toHaveURL('/listing-details?listingId=70000001');

  await page.goBack();
  await expect(app.byId('search-tab')).toBeVisible();
  await expect(question(app)).toBeHidden();
});

test('a reload on the question asks it once', async ({ app, page }) => {
  await app.open('/', { firstRun: true });
  await app.button('Customise').click();
  await expect(page).toHaveURL(/privacy-settings/);

  await page.reload();
  await app.button('Accept all').click();
  await expect(app.byText('Hello, homeowner')).toBeVisible();
});
