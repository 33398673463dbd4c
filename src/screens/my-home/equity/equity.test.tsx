import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { FAILS, HANGS, renderScreen, type RenderOptions } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';
import { typeInto } from '@test/type-into';

import { signOut } from '@/features/account/sign-out';
import { SCREEN } from '@/navigation';
import { renewShown } from '@/services/network';
import { delay } from '@/utils/async';

const SAVE = 'createOrUpdateUserEquity';
const VALUE = 'Estimated home value';
const MORTGAGE = 'Remaining mortgage amount';
const LOANS_SWITCH = 'equity-calculator-outstanding-loans-switch';

const record = (calculatedEquity: number | null, estimatedPrice: number | null, securedLoan = 0) => ({
  __typename: 'Equity' as const,
  calculatedEquity,
  estimatedPrice,
  outstandingMortgage: 280_000,
  securedLoan,
});

type Equity = ReturnType<typeof record> | null;

/** What the equity doesn't need of the home is down. */
const homeWith = (equity: Equity) => ({
  property: {
    uprn: '1',
    attributes: DOWN,
    saleEstimate: DOWN,
    trackedProperty: { equity, permissions: DOWN },
  },
});

/** The answers may be changed later. */
const serve = (
  equity: Equity,
  changed?: RenderOptions['answers'],
): NonNullable<RenderOptions['answers']> => ({
  myHomeProperty: homeWith(equity),
  property: homeWith(equity),
  ...changed,
});

const openEquity = (equity: Equity = null, answers = serve(equity)) =>
  renderScreen(SCREEN.HOME_EQUITY, { uprn: '1' }, { user: {}, answers });

async function openCalculator(equity: Equity = null, changed?: RenderOptions['answers']) {
  const answers = serve(equity, changed);
  const app = await openEquity(equity, answers);
  fireEvent.press(await screen.findByText(equity ? 'Edit my finances' : 'Get started'));
  await screen.findByText('Work out my equity');
  return { ...app, answers };
}

const field = (label: string) => screen.getAllByLabelText(label).at(-1)!;
const submit = () => act(async () => void fireEvent.press(screen.getByLabelText('Work out my equity')));

const type = (label: string, text: string) => typeInto(field(label), text);

test.each([
  [120_000, 400_000, /^30% equity£120kThis is how much.*Property estimate£400kMortgage balance£280k/],
  [-20_000, 260_000, /^-8% equity-£20kYour equity is negative/],
  [0, 280_000, /^0% equity£0This is how much/],
  [5000, null, /^0% equity£5k/],
  [null, 400_000, /Check your home's equity/],
])('an equity of %p in a home of %p', async (equity, price, text) => {
  await openEquity(record(equity, price));
  await waitFor(() => expect(screen.getByTestId('home-equity-screen')).toHaveTextContent(text));
});

test('equity that could not be loaded is not told as none, and can be asked for again', async () => {
  const answers = serve(record(120_000, 400_000), { myHomeProperty: FAILS });
  await openEquity(null, answers);
  expect(await screen.findByText('We couldn’t load your equity.')).toBeOnTheScreen();
  expect(screen.queryByText('Get started')).toBeNull();

  Object.assign(answers, serve(record(120_000, 400_000)));
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('30% equity')).toBeOnTheScreen();
});

test('whatever is typed becomes a whole amount or a message, and only amounts are sent', async () => {
  const { sent } = await openCalculator();

  await submit();
  expect(screen.getByText(`${VALUE} required`)).toBeOnTheScreen();
  expect(screen.getByText(`${MORTGAGE} required`)).toBeOnTheScreen();

  type(MORTGAGE, '0');
  await submit();
  for (const [typed, shown, message] of [
    ['', '', `${VALUE} required`],
    ['00', '0', `${VALUE} required`],
    ['250k', '250k', 'Please enter a valid amount'],
    ['3000000000', '3000000000', 'Please enter a valid amount'],
  ] as const) {
    type(VALUE, typed);
    await submit();
    expect(field(VALUE)).toHaveDisplayValue(shown);
    expect(screen.getByText(message)).toBeOnTheScreen();
  }
  expect(sent(SAVE)).toEqual([]);

  type(VALUE, '2,50000');
  expect(field(VALUE)).toHaveDisplayValue('250,000');
  await submit();
  await waitFor(() =>
    expect(sent(SAVE)).toEqual([
      { userEquity: { uprn: '1', estimatedPrice: 250_000, outstandingMortgage: 0 } },
    ]),
  );
});

test('without a mortgage amount nothing is sent', async () => {
  const { sent } = await openCalculator();
  type(VALUE, '250,000');
  await submit();
  await submit();
  expect(screen.getByText(`${MORTGAGE} required`)).toBeOnTheScreen();
  expect(sent(SAVE)).toEqual([]);
});

test('loans are changed apart from the mortgage, which may be paid off', async () => {
  const { sent } = await openCalculator({ ...record(395_000, 400_000, 5000), outstandingMortgage: 0 });
  type('Outstanding loans', '8,000');
  await submit();
  await waitFor(() =>
    expect(sent(SAVE)).toMatchObject([{ userEquity: { outstandingMortgage: 0, securedLoan: 8000 } }]),
  );
});

test.each([
  { presses: 0, securedLoan: 5000 },
  { presses: 1, securedLoan: 0 },
  { presses: 2, securedLoan: 0 },
])('loans switched $presses times send $securedLoan, once', async ({ presses, securedLoan }) => {
  const { sent } = await openCalculator(record(115_000, 400_000, 5000), { [SAVE]: HANGS });
  expect(screen.getByLabelText('Outstanding loans')).toHaveDisplayValue('5,000');

  for (let press = 0; press < presses; press += 1) fireEvent.press(screen.getByTestId(LOANS_SWITCH));
  await submit();
  await submit();

  await waitFor(() =>
    expect(sent(SAVE)).toEqual([
      { userEquity: { uprn: '1', estimatedPrice: 400_000, outstandingMortgage: 280_000, securedLoan } },
    ]),
  );
});

test.each([
  ['fails', FAILS],
  ['holds no equity', { [SAVE]: record(null, null) }],
])('a save that %s keeps the form and says so', async (_, answer) => {
  const { route, toasts } = await openCalculator(record(120_000, 400_000), { [SAVE]: answer });

  type(VALUE, '450000');
  await submit();

  await waitFor(() => expect(toasts()).toMatchObject([{ type: 'error', heading: 'Something went wrong' }]));
  expect(route()?.name).toBe(SCREEN.EQUITY_CALCULATOR);
  expect(field(VALUE)).toHaveDisplayValue('450,000');
});

test('a save that was stored, though its answer was lost, leads on to the new result', async () => {
  const stored = record(170_000, 450_000);
  const { route, toasts, answers } = await openCalculator(record(120_000, 400_000), {
    [SAVE]: () => {
      Object.assign(answers, serve(stored));
      return (FAILS as () => object)();
    },
  });
  type(VALUE, '450000');
  await submit();

  await waitFor(() => expect(route()?.name).toBe(SCREEN.HOME_EQUITY));
  expect(await screen.findByText('38% equity')).toBeOnTheScreen();
  expect(toasts()).toEqual([]);
});

test('the figures stay when the session ends', async () => {
  const { answers } = await openCalculator(record(120_000, 400_000));
  Object.assign(answers, serve(null));
  await act(() => signOut());
  await act(() => delay(100));
  expect(field(VALUE)).toHaveDisplayValue('400,000');
});

test('a result still reaches the gauge when the form was closed while waiting', async () => {
  let answer = (_: object) => {};
  const promise = new Promise<object>((resolve) => (answer = resolve));
  const { answers } = await openCalculator(record(120_000, 400_000), { [SAVE]: () => promise });

  await submit();
  fireEvent.press(screen.getByTestId('header-close-button'));
  const equity = record(220_000, 500_000);
  Object.assign(answers, serve(equity));
  answer({ [SAVE]: equity });

  expect(await screen.findByText('44% equity')).toBeOnTheScreen();
});

test('figures that were not touched are sent as the server has them by then', async () => {
  const { sent, answers } = await openCalculator(record(120_000, 400_000));
  type(VALUE, '450000');

  answers.myHomeProperty = homeWith({ ...record(300_000, 400_000), outstandingMortgage: 100_000 });
  await submit();
  await waitFor(() =>
    expect(sent(SAVE)).toEqual([
      { userEquity: { uprn: '1', estimatedPrice: 450_000, outstandingMortgage: 100_000, securedLoan: 0 } },
    ]),
  );
});

test('figures that were changed elsewhere come into the form, but not over what was typed', async () => {
  const { answers } = await openCalculator(record(120_000, 400_000));
  type(VALUE, '450000');
  expect(screen.queryByLabelText('Outstanding loans')).toBeNull();

  answers.myHomeProperty = homeWith({ ...record(300_000, 410_000, 7000), outstandingMortgage: 100_000 });
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  act(renewShown);
  await waitFor(() => expect(field(MORTGAGE)).toHaveDisplayValue('100,000'));
  expect(field('Outstanding loans')).toHaveDisplayValue('7,000');
  expect(field(VALUE)).toHaveDisplayValue('450,000');
  clock.mockRestore();
});

test('nothing is sent while the server cannot say what it has', async () => {
  const { sent, toasts, answers } = await openCalculator(record(120_000, 400_000));
  type(VALUE, '450000');

  answers.myHomeProperty = FAILS;
  await submit();
  await waitFor(() => expect(toasts()).toMatchObject([{ heading: 'Something went wrong' }]));
  expect(sent(SAVE)).toEqual([]);
});
