/*
 * Runs the calculator through the rendered screen, from typing and pressing to what is shown,
 * stored, tracked and opened. The helpers open the screen, fill in a field and press the button;
 * each lets fake time pass where the screen needs it. The tests cover the path from form to
 * results, the owner's seeded figures, invalid input and the ways out of the page.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { NUSK_PRIVACY_POLICY_URL, NUSK_TERMS_URL } from '@/config';
import { readRepaymentData } from '@/features/property/mortgage';
import { navigationRef, SCREEN, type RouteParams } from '@/navigation';
import { passTime } from '@test/pass-time';
import { renderScreen } from '@test/render-screen';

const uprn = '5';

type Figures = Partial<RouteParams[typeof SCREEN.REPAYMENT_CALCULATOR]>;

/**
 * Route params are text. Unless overridden, the home value of "300000.75" is cut to 300000, and
 * the zeros for rate and term give way to the defaults of 4.05% and 25 years, while a mortgage of
 * 0 stays 0.
 */
async function openCalculator(figures?: Figures) {
  const onRepaymentCalculatorClose = jest.fn();
  const app = await renderScreen(
    SCREEN.REPAYMENT_CALCULATOR,
    {
      uprn,
      existingHomeValue: '300000.75',
      existingMortgageAmount: '0',
      existingLoanTerm: '0',
      existingInterestRate: '0',
      existingMonthlyRepayment: '0',
      ...figures,
      onRepaymentCalculatorClose,
    },
    { user: {} },
  );
  // The close callback is returned as refresh, so a test can count how often the screen reports
  // stored figures.
  return { ...app, refresh: onRepaymentCalculatorClose };
}

/**
 * The blur matters because a field hides its message while it has the focus.
 */
async function enter(label: string, text: string) {
  fireEvent.changeText(screen.getByLabelText(label), text);
  fireEvent(screen.getByLabelText(label), 'blur');
  await passTime(0);
}

/**
 * 200 is longer than the screen's 100 ms wait before it scrolls, so that timer has run by the time
 * this returns.
 */
async function calculate() {
  fireEvent.press(screen.getByRole('button', { name: 'Crunch the numbers' }));
  await passTime(200);
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('results wait for the button, then follow the slider, which stores on release', async () => {
  const { events, refresh } = await openCalculator();
  // The mortgage is still 0, which gives no ratio to quote a rate for.
  expect(screen.queryByText(/typical interest rate/)).toBeNull();

  // Typing replaces the 0 that stands there.
  expect(screen.getByLabelText('Mortgage amount')).toHaveProp('selectTextOnFocus', true);
  await enter('Mortgage amount', '£250,000');
  // 250,000 of 300,000 is 83.3%. The rate quoted is only a suggestion: the result below still uses
  // 4.05%.
  expect(screen.getByText(/ratio \(83%\) is 4\.26%\.$/)).toBeOnTheScreen();
  expect(screen.queryByText('Monthly repayment')).toBeNull();

  await calculate();
  expect(screen.getByText('£1,326')).toBeOnTheScreen();
  // Picks out both totals with their captions and passes over the monthly figure. 1,326 a month
  // for 300 months is 397,800, and less the 250,000 borrowed that leaves 147,800.
  const totals = screen.getAllByText(/^(£\d+,800|Total .* over 25 year term)$/);
  expect(totals.map(({ props }) => props.children)).toEqual([
    '£147,800',
    'Total interest over 25 year term',
    '£397,800',
    'Total repaid over 25 year term',
  ]);
  expect(
    screen.getByText('Based on a £250,000 mortgage on a 25 year term at a fixed 4.05% interest rate.'),
  ).toBeOnTheScreen();
  // The home value was never edited and is stored as a number. The typed amount is stored as text,
  // without its pound sign and comma.
  expect(readRepaymentData(uprn, 7)).toMatchObject({
    homeValue: 300_000,
    mortgageAmount: '250000',
    loanTerm: 25,
  });

  fireEvent(screen.getByTestId('loanTermSlider'), 'slidingStart', 25);
  fireEvent(screen.getByTestId('loanTermSlider'), 'valueChange', 40);
  await passTime(0);
  expect(screen.getByText('£1,052')).toBeOnTheScreen();
  // Still the one call from the button: moving the slider changes the result on show but stores
  // nothing.
  expect(refresh).toHaveBeenCalledTimes(1);

  fireEvent(screen.getByTestId('loanTermSlider'), 'slidingComplete', 40);
  await passTime(200);
  expect(readRepaymentData(uprn, 7)).toMatchObject({ loanTerm: 40, calculatedMonthlyRepayment: 1052 });
  expect(refresh).toHaveBeenCalledTimes(2);

  // TalkBack and a keyboard step without sliding.
  fireEvent(screen.getByTestId('loanTermSlider'), 'valueChange', 39);
  await passTime(200);
  expect(readRepaymentData(uprn, 7)).toMatchObject({ loanTerm: 39 });
  // The single event dates from the button press, with the term of 25. Neither slider change added
  // another.
  expect(events('Module Interaction')).toMatchObject([{ event_label: '300000|250000|4.05|25' }]);
});

test('begins with the owner’s own figures, and takes another term', async () => {
  await openCalculator({
    existingMortgageAmount: '180000',
    existingLoanTerm: '17',
    existingInterestRate: '5.25',
  });
  await calculate();
  const basis = (years: number) =>
    `Based on a £180,000 mortgage on a ${years} year term at a fixed 5.25% interest rate.`;
  expect(screen.getByText(basis(17))).toBeOnTheScreen();

  // Positions count from 0 and the terms from 1 year, so position 9 is 10 years.
  fireEvent(screen.getByTestId('picker'), 'select', { nativeEvent: { position: 9 } });
  await passTime(0);
  expect(screen.getByText(basis(10))).toBeOnTheScreen();
});

// A failed press still counts as a submission, which is why the results appear as soon as the
// fields are mended. Storing needs a press that passes validation.
test('an invalid field stores nothing; mended, it shows the results without another press', async () => {
  const { refresh } = await openCalculator();

  await enter('Interest rate', 'abc');
  await calculate();
  expect(screen.getByRole('alert')).toHaveTextContent('Please enter a valid number');
  expect(screen.queryByText('Monthly repayment')).toBeNull();

  // A zero wrapped in invisible text direction marks, which must still be read as 0.
  await enter('Interest rate', '\u202a0\u202c');
  await enter('Mortgage amount', '250k');
  // getByRole fails on more than one match, so the one alert left is the amount's and the rate of
  // 0 has been accepted.
  expect(screen.getByRole('alert')).toHaveTextContent('Please enter a valid number');
  expect(screen.queryByText('Monthly repayment')).toBeNull();

  await enter("Your home's estimated value", '£300,000');
  await enter('Mortgage amount', '£250,000');
  expect(screen.getByText('Monthly repayment')).toBeOnTheScreen();
  expect(readRepaymentData(uprn, 7)).toBeUndefined();
  expect(refresh).not.toHaveBeenCalled();
});

test.each(['See my mortgage options', /In partnership with/, "I'm ready to remortgage", 'Let’s get started'])(
  '%s puts the broker’s screen in the calculator’s place',
  async (name) => {
    // The mortgage is left at 0 here. Its repayment of 0 is a valid result, so the panels with
    // these buttons are shown.
    const { events, route } = await openCalculator();
    await calculate();

    fireEvent.press(screen.getByRole('button', { name }));

    await waitFor(() => expect(events('Nusk Outbound Click')).toHaveLength(1));
    expect(navigationRef.getRootState()?.routes).toHaveLength(2);
    expect(route()).toMatchObject({ name: SCREEN.NUSK_HANDOVER_SCREEN, params: { uprn } });
  },
);

test.each([
  ['privacy policy', NUSK_PRIVACY_POLICY_URL],
  ['terms of advisory services', NUSK_TERMS_URL],
])('the broker’s %s opens as %s', async (link, url) => {
  // The spy outlives a row of the table, so earlier calls are cleared, and the mocked answer keeps
  // a link from really being opened.
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  await openCalculator();
  await calculate();
  fireEvent.press(screen.getByText(link));
  expect(openURL.mock.calls).toEqual([[url]]);
});

test('the valuation link opens the home’s page, signed in', async () => {
  const { route } = await openCalculator();

  fireEvent.press(screen.getByRole('link', { name: 'instant valuation' }));
  await passTime(200);

  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
  expect(route()?.params).toMatchObject({
    url: expect.stringMatching(/\/uprn\/5\/sell\/find-agents\/$/),
    withCredentials: true,
  });
});

test('a better deal is explained on request', async () => {
  await openCalculator();
  await enter('Mortgage amount', '250000');
  await calculate();
  // Looked up afresh on each use, so the checks see the button as it is after the press.
  const question = () => screen.getByRole('button', { name: 'What if I find a better deal?' });
  const explanation = /^You're not usually tied into a new mortgage deal/;
  expect(question()).toBeCollapsed();
  expect(screen.queryByText(explanation)).toBeNull();

  fireEvent.press(question());
  expect(question()).toBeExpanded();
  expect(screen.getByText(explanation)).toBeOnTheScreen();
});
