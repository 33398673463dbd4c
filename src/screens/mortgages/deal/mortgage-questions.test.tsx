/*
 * Drives the mortgage question screens through a rendered app with canned server answers, then
 * checks what was sent, which toasts and events came out and where the user landed. A test renders
 * a screen, presses buttons or picks dates, lets fake time pass and reads the results from the app
 * handle. The first group covers the questions that follow adding a home, the second the
 * remortgage form and its links. The tests share one home and one frozen date, from which the
 * expected ends of months follow.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { MY_HOME_PROPERTY_QUERY } from '@/graphql';
import { navigationRef, SCREEN } from '@/navigation';
import { showHome } from '@/services/current-user';
import { client } from '@/services/network';
import { fetchProperty } from '@/services/property';
import { chooseFromPicker } from '@test/choose-from-picker';
import { passTime } from '@test/pass-time';
import { FAILS, HANGS, renderScreen, type RenderOptions } from '@test/render-screen';
import { sampleAnswer } from '@test/sample-answers';

const uprn = '5';
/**
 * Serves both as the key of the canned answer and as the name by which sent requests are looked
 * up, so the two can't drift apart.
 */
const SAVE = 'createOrUpdateUserMortgageData';
/**
 * Follows from the frozen clock: on 15 June 2026 the last day of the month before is 31 May.
 * Change both together.
 */
const END_OF_LAST_MONTH = '2026-05-31T00:00:00.000Z';
const HOME = {
  property: {
    uprn,
    address: { fullAddress: '5 Mill Lane' },
    // The answer replaces an earlier one.
    trackedProperty: { equity: { hasMortgage: true, mortgageEndDate: '2025-01-31T00:00:00.000Z' } },
  },
};

type Answers = NonNullable<RenderOptions['answers']>;

/**
 * A test's own answers are spread last and so replace the defaults. Options without a `user` stand
 * for somebody signed out.
 */
const signedIn = (answers: Answers = {}): RenderOptions => ({
  user: {},
  prepare: () => showHome(uprn),
  answers: {
    property: HOME,
    myHomeProperty: HOME,
    // Echoes the sent data as the stored record. The null fills the date when the input leaves it
    // out, as for "No", and a sent date overrides it because it is spread later.
    [SAVE]: ({ mortgageData }) => ({ [SAVE]: { mortgageEndDate: null, ...(mortgageData as object) } }),
    ...answers,
  },
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Lists the root routes, so a second set of tabs pushed over the first would show up as an extra
 * entry.
 */
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const labels = (events: (Record<string, unknown> | null | undefined)[]) =>
  events.map((event) => event?.event_label);
/**
 * Must stay longer than the 400 ms that the slow answer below takes, or that answer would arrive
 * after the checks.
 */
const settle = () => passTime(500);

// Date counts months from 0, so 5 is June.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) }));
afterEach(() => jest.useRealTimers());

/**
 * The toast must carry no text of its own here. That holds when My Home shows the very home that
 * was answered for, and toEqual passes over a key whose value is undefined.
 */
function expectMyHome(app: Awaited<ReturnType<typeof renderScreen>>, heading: string) {
  expect(app.toasts()).toEqual([{ type: 'success', heading }]);
  expect(app.route()?.name).toBe(SCREEN.MY_HOME);
  expect(stack()).toEqual([SCREEN.TABS]);
}

describe('after adding a home', () => {
  // One home starts without an equity record, the other with a sum that the save must leave in
  // place.
  test.each([null, { outstandingMortgage: 210_000 }])(
    'a deal end date joins the record %j even if the home can’t be read again, and leads back to the one set of tabs',
    async (equity) => {
      const record = { query: MY_HOME_PROPERTY_QUERY, variables: { uprn } };
      const data = sampleAnswer(record.query, { property: { uprn, trackedProperty: { equity } } }, { uprn });
      const app = await renderScreen(
        SCREEN.MORTGAGE_SITUATION,
        { uprn },
        {
          ...signedIn({ property: HANGS, myHomeProperty: FAILS }),
          // Replaces the `prepare` of signedIn, so it has to choose the shown home again. The
          // record is written to the cache by hand because one query hangs and the other fails,
          // and neither could bring it in.
          prepare() {
            showHome(uprn);
            client.writeQuery({ ...record, data });
          },
        },
      );

      press('Yes');
      press('Next');
      press('Add deal end date');
      // A month without a year is not a date yet, so "Next" has to raise the alert instead of
      // saving.
      chooseFromPicker('Month', 'February');
      press('Next');
      expect(screen.getByRole('alert')).toHaveTextContent(/^Select a deal end date\./);

      chooseFromPicker('Year', '2027');
      press('Next');
      await settle();

      // A chosen month is stored as its last day at midnight UTC: February 2027 gives the 28th.
      const mortgageEndDate = '2027-02-28T00:00:00.000Z';
      expect(app.sent(SAVE)).toEqual([{ mortgageData: { hasMortgage: true, uprn, mortgageEndDate } }]);
      // Spreading null adds nothing, so the first case checks just the new fields. The second also
      // checks that the 210,000 is still there.
      expect(client.readQuery(record)?.property?.trackedProperty?.equity).toMatchObject({
        ...equity,
        hasMortgage: true,
        mortgageEndDate,
      });
      // The home was asked for again, and the failure of that request did not undo the save.
      expect(app.sent('myHomeProperty')).toContainEqual({ uprn });
      expectMyHome(app, 'Property added');
    },
  );

  test('"No" is saved once however often "Next" is pressed, and a second press takes an answer back', async () => {
    const app = await renderScreen(SCREEN.MORTGAGE_SITUATION, { uprn }, signedIn());

    press('Yes');
    // Pressing the chosen answer again clears it, which leaves "Next" with nothing to send.
    press('Yes');
    expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();

    press('No');
    press('Next');
    // Falls while the first save is running and must be dropped: one request, one click event and
    // one saved event are expected below.
    press('Next');
    await settle();

    expect(app.sent(SAVE)).toEqual([{ mortgageData: { hasMortgage: false, uprn } }]);
    // The two presses of "Yes" leave no trace here, since they were taken back before "Next".
    expect(labels(app.events('Module Interaction'))).toEqual(['do_you_have_a_mortgage_no']);
    expect(labels(app.events('Mortgage Profile Saved'))).toEqual(['no_mortgage']);
    expectMyHome(app, 'Property added');
  });

  // Picks February 2027 first to show that "It's already ended" ignores the pickers.
  function endAfterAChoice() {
    press('Add deal end date');
    chooseFromPicker('Month', 'February');
    chooseFromPicker('Year', '2027');
    press("It's already ended");
  }

  // The same answer can be given on the reminders screen or one step later on the date screen, and
  // both must store the same date.
  test.each([
    ['My deal has already ended', () => press('My deal has already ended')],
    ["It's already ended", endAfterAChoice],
  ])('"%s" stores the end of last month, with the opener’s toast', async (_, end) => {
    // In the second case the copy has to travel on to the date screen, or the toast would fall
    // back to "Property added".
    const app = await renderScreen(SCREEN.MORTGAGE_REMINDERS, { uprn, successCopy: 'Noted' }, signedIn());

    end();
    await settle();

    expect(app.sent(SAVE)).toEqual([
      { mortgageData: { hasMortgage: true, uprn, mortgageEndDate: END_OF_LAST_MONTH } },
    ]);
    expectMyHome(app, 'Noted');
  });

  test('somebody who has gone back is not pulled to My Home by a late answer', async () => {
    // setTimeout hands its extra argument to `resolve`, so this answers with an empty object after
    // 400 ms of fake time.
    const slow = () => new Promise<object>((resolve) => setTimeout(resolve, 400, {}));
    const app = await renderScreen(SCREEN.MORTGAGE_REMINDERS, { uprn }, signedIn({ [SAVE]: slow }));

    press('Add deal end date');
    press("It's already ended");
    // Leaves the date screen while the save is still on its way.
    act(() => navigationRef.goBack());
    await settle();

    expect(app.toasts()).toEqual([{ type: 'success', heading: 'Property added', text: '5 Mill Lane' }]);
    expect(app.route()?.name).toBe(SCREEN.MORTGAGE_REMINDERS);
  });
});

describe('the remortgage question', () => {
  // Lets the home finish loading before a test touches the form.
  const open = async (options: RenderOptions, isDeepLink = false) => {
    const app = await renderScreen(SCREEN.REMORTGAGE_DATA_CAPTURE, { uprn, isDeepLink }, options);
    await settle();
    return app;
  };

  test.each([
    [
      'Save and continue',
      false,
      '2026-12-31T00:00:00.000Z',
      'mortgage_deal_end_month',
      'Deal end date added',
    ],
    ['Save and continue', true, END_OF_LAST_MONTH, 'mortgage_expired', 'Mortgage situation saved'],
    ["I don't have a mortgage", true, undefined, 'no_mortgage', 'Mortgage situation saved'],
  ])('"%s" with the switch at %s stores %s', async (button, hasEnded, mortgageEndDate, label, toast) => {
    const app = await open(signedIn());

    chooseFromPicker('Month', 'December');
    chooseFromPicker('Year', '2026');
    // Switched on by mistake, it can be taken back.
    for (let presses = hasEnded ? 1 : 2; presses > 0; presses--)
      fireEvent.press(screen.getByText('My deal has already ended'));
    press(button);
    await settle();

    // toEqual treats an undefined date like a missing one, so the last row expects no date to be
    // sent.
    expect(app.sent(SAVE)).toEqual([
      { mortgageData: { hasMortgage: Boolean(mortgageEndDate), uprn, mortgageEndDate } },
    ]);
    expect(labels(app.events('Mortgage Profile Saved'))).toEqual([label]);
    expectMyHome(app, toast);
  });

  // A request that breaks and a reply that holds no record must both count as not stored.
  test.each<[string, Answers[string]]>([
    ['fails', FAILS],
    ['answers no record', { [SAVE]: null }],
  ])('a save that %s stays, reports nothing as saved, and can be tried again', async (_how, answer) => {
    const options = signedIn({ [SAVE]: answer });
    const app = await open(options);

    chooseFromPicker('Month', 'June');
    chooseFromPicker('Year', '2026');
    press('Save and continue');
    await waitFor(() => expect(app.toasts()).toEqual([{ type: 'error', heading: 'Something went wrong' }]));
    await settle();
    expect(app.events('Mortgage Profile Saved')).toEqual([]);
    expect(screen.getByText('5 Mill Lane')).toBeOnTheScreen();

    // Changes the options object that the app was rendered with, so the second press meets a
    // working server without a new render.
    options.answers![SAVE] = {};
    press('Save and continue');
    await settle();
    expect(app.route()?.name).toBe(SCREEN.MY_HOME);
  });

  test('while one answer is being saved, the other can’t be pressed', async () => {
    // The save never finishes, which keeps its button busy for the check.
    await open(signedIn({ [SAVE]: HANGS }));
    press("I don't have a mortgage");
    await settle();
    expect(screen.getByRole('button', { name: 'Save and continue' })).toBeDisabled();
  });

  test('it can be left for My Home', async () => {
    const app = await open(signedIn());
    press('Go back to previous screen');
    await settle();
    expect(app.route()?.name).toBe(SCREEN.MY_HOME);
    expect(app.sent(SAVE)).toEqual([]);
  });

  test('without a month nothing is saved, and the page says what it lacks', async () => {
    const app = await open(signedIn());
    chooseFromPicker('Year', '2027');
    press('Save and continue');
    await settle();
    expect(screen.getByText('Select a deal end date')).toBeOnTheScreen();
    expect(app.sent(SAVE)).toEqual([]);

    // Turning the switch on makes the date unnecessary, so the message has to go at once.
    fireEvent.press(screen.getByText('My deal has already ended'));
    expect(screen.queryByText('Select a deal end date')).toBeNull();
  });

  test('a link’s answer is stored with the home that it asks about, whichever one My Home shows', async () => {
    // My Home shows home 6 while the link asks about home 5. The toast then names the address,
    // which it leaves out when both are the same.
    const app = await open({ ...signedIn(), prepare: () => showHome('6') }, true);
    press("I don't have a mortgage");
    await settle();

    expect(app.sent(SAVE)).toEqual([{ mortgageData: { hasMortgage: false, uprn } }]);
    expect(app.toasts()).toMatchObject([{ type: 'success', text: '5 Mill Lane' }]);
  });

  test('a link that asks about another known home begins without the answer for the first', async () => {
    // Answers with whichever uprn was asked for, so homes 5 and 6 can both be loaded. Home 6 is
    // fetched beforehand, which lets the form switch to it without a wait for loading.
    const property = ({ uprn: asked }: { uprn?: unknown }) => ({
      property: { ...HOME.property, uprn: asked },
    });
    await open({ ...signedIn({ property }), prepare: () => fetchProperty('6') }, true);
    fireEvent.press(screen.getByText('My deal has already ended'));
    await settle();
    // The switch hides the pickers, so a missing "Month" shows that the first home has been
    // answered for.
    expect(screen.queryByLabelText(/^Month,/)).toBeNull();

    // Changes the parameters of the screen that is already open, as opposed to opening a second
    // one. The pickers come back only if the form starts afresh.
    act(() => navigationRef.setParams({ uprn: '6' } as never));
    await settle();
    expect(screen.getByLabelText(/^Month,/)).toBeOnTheScreen();
  });

  test('it can be answered when the home fails to load', async () => {
    const app = await open(signedIn({ property: FAILS }));

    fireEvent.press(await screen.findByRole('button', { name: "I don't have a mortgage" }));
    await settle();

    // Without a loaded home nothing is reported, yet the answer is still saved and leads to My
    // Home.
    expect(app.events('Mortgage Profile Saved')).toEqual([]);
    expectMyHome(app, 'Mortgage situation saved');
  });

  // Only the pairing of signed out and a link leads to signing in. Changing either one leaves the
  // question open.
  test.each<[string, RenderOptions, boolean, string]>([
    ['signed out, by a link', {}, true, SCREEN.AUTHENTICATION],
    ['signed in, by a link', signedIn(), true, SCREEN.REMORTGAGE_DATA_CAPTURE],
    ['signed out, not by a link', {}, false, SCREEN.REMORTGAGE_DATA_CAPTURE],
  ])('%s', async (_who, options, isDeepLink, landing) => {
    const app = await open(options, isDeepLink);

    await waitFor(() => expect(app.route()?.name).toBe(landing));
  });
});
