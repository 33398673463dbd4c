import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { addMonths } from 'date-fns/addMonths';

import { ownerOf } from '@test/owner-of';
import { renderScreen, TEST_USER } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';

import { writeRepaymentData } from '@/features/property/mortgage';
import { navigationRef, SCREEN, type RouteParams } from '@/navigation';
import { showHome } from '@/services/current-user';

const EQUITY = { calculatedEquity: 120_000, estimatedPrice: 400_000, mortgageEndDate: null };

const inMonths = (months: number) => addMonths(new Date(), months).toISOString();

async function openTab(equity: object | null) {
  const property = { uprn: '1', trackedProperty: { isTracked: true, relationship: 'HOMEOWNER', equity } };
  const app = await renderScreen(
    SCREEN.MY_HOME,
    { initialTab: 'Mortgage & Equity' },
    { ...ownerOf(property), prepare: () => showHome('1') },
  );
  await screen.findByTestId('repayment-calculator');
  return app;
}

test.each([
  [5, -12, 6, /^It's 6 months until your mortgage deal endsYou told us .* ends in \w+ \d{4}Edit/],
  [0, -12, 1, /^Your mortgage deal ends this monthYou told us/],
  [-3, -12, 0, /^Your previous mortgage deal has endedYou told us/],
  [-1, 0, 0, /'follow on' rate\?See my mortgage options/],
  [-2, null, 0, /'follow on' rate\?See my mortgage options/],
])('a deal that ends in %i months, saved in %p, counts down', async (months, saved, now, text) => {
  const mortgageEndDateLastUpdated = saved === null ? null : inMonths(saved);
  await openTab({ ...EQUITY, mortgageEndDate: inMonths(months), mortgageEndDateLastUpdated });

  expect(screen.getByTestId('remortgage-countdown-banner')).toHaveTextContent(text);
  expect(screen.getByTestId('progress-bar')).toHaveAccessibilityValue({ now, max: 7 });
});

test.each([
  ['Edit', 'remortgage-countdown-banner', SCREEN.MORTGAGE_REMINDERS, { successCopy: 'Deal end date added' }],
  ['See my mortgage options', 'remortgage-countdown-banner', SCREEN.NUSK_HANDOVER_SCREEN, {}],
  [
    'Already remortgaged?',
    'remortgage-countdown-banner',
    SCREEN.MORTGAGE_REMINDERS,
    { title: "Nice work, you're organised!", successCopy: 'Deal end date added' },
  ],
  ['Edit', 'my-equity', SCREEN.HOME_EQUITY, {}],
])('"%s" in the %s opens %s', async (text, card, name, params) => {
  const [mortgageEndDate, mortgageEndDateLastUpdated] = [inMonths(3), inMonths(-12)];
  const { route } = await openTab({ ...EQUITY, mortgageEndDate, mortgageEndDateLastUpdated });
  fireEvent.press(within(screen.getByTestId(card)).getByText(text));
  expect(route()).toMatchObject({ name, params: { uprn: '1', ...params } });
});

test.each([
  ['six months ahead', false, inMonths(6)],
  ['four months past', false, inMonths(-4)],
  ['unreadable', true, 'soon'],
])('an end that is %s has no countdown; the date is asked for: %s', async (_, isAsked, mortgageEndDate) => {
  await openTab({ ...EQUITY, mortgageEndDate });

  expect(screen.queryByTestId('remortgage-countdown-banner')).toBeNull();
  expect(screen.queryByText('Set mortgage reminder') !== null).toBe(isAsked);
});

test.each([
  ['all', DOWN],
  ['the end of the deal', { ...EQUITY, mortgageEndDate: DOWN }],
  ['the amount', { ...EQUITY, calculatedEquity: DOWN }],
])('of a mortgage of which %s has failed, nothing is asked again', async (_, equity) => {
  await openTab(equity);
  expect(await screen.findByText('We couldn’t load your equity.')).toBeOnTheScreen();
  expect(screen.queryByText(/Set mortgage reminder|Work out my equity/)).toBeNull();
});

test.each([
  [EQUITY, "Estimated equityEdit£120k30% of your home's valueCompare matched deals"],
  [
    { ...EQUITY, estimatedPrice: null },
    "Estimated equityEdit£120k0% of your home's valueCompare matched deals",
  ],
  [{ ...EQUITY, calculatedEquity: -5 }, 'Estimated equity£-Work out my equity'],
  [null, 'Estimated equity£-Work out my equity'],
])('the equity %j reads "%s"', async (equity, text) => {
  await openTab(equity);
  expect(screen.getByTestId('my-equity')).toHaveTextContent(text);
});

test.each([
  ['4.05', /£1,061Based on a £200,000 mortgage on a 25 year term at a fixed 4\.05% interest rate\.Know/],
  ['0', /£666Know/],
])('a repayment stored at %s per cent shows on return', async (interestRate, text) => {
  const { route } = await openTab(null);
  expect(screen.getByTestId('repayment-calculator')).toHaveTextContent(/£-Know/);

  fireEvent.press(screen.getByText('Check my repayments'));
  const params = route()?.params as RouteParams[typeof SCREEN.REPAYMENT_CALCULATOR];
  expect(params).toMatchObject({ existingHomeValue: '0', existingInterestRate: '0' });
  const figures = { homeValue: '300000', mortgageAmount: '200000', loanTerm: 25, interestRate };
  writeRepaymentData('1', figures, TEST_USER.userId);
  act(() => {
    params.onRepaymentCalculatorClose();
    navigationRef.goBack();
  });

  expect(await screen.findByTestId('repayment-calculator')).toHaveTextContent(text);
  fireEvent.press(screen.getByLabelText('Edit monthly repayment'));
  expect(route()?.params).toMatchObject({
    existingHomeValue: '300000',
    existingMortgageAmount: '200000',
    existingLoanTerm: '25',
  });
});
