import { getHeading, getOwnedTrackedPropertyMarketGroup, getProgressStep } from '.';

const TODAY = new Date(2025, 11, 31, 12);
const FOLLOW_ON = "Are you paying more on a pricey 'follow on' rate?";

test.each([
  ['2026-06-01', null, 'out_of_market', 'outside_expiry_range', '', 0],
  ['2026-05-31', null, 'in_market_group_1', 'month_5', "It's 6 months until your mortgage deal ends", 6],
  ['2026-03-01', null, 'in_market_group_1', 'month_3', "It's 4 months until your mortgage deal ends", 4],
  ['2026-02-28', null, 'in_market_group_2', 'month_2', "It's 3 months until your mortgage deal ends", 3],
  ['2026-01-01', null, 'in_market_group_2', 'month_1', 'Your mortgage deal ends next month', 2],
  ['2025-12-01', null, 'in_market_group_3', 'current_month', 'Your mortgage deal ends this month', 1],
  ['2025-09-20', '2025-09-20', 'in_market_group_4', 'expired', 'Your previous mortgage deal has ended', 0],
  ['2025-10-20', null, 'in_market_group_4', 'expired', 'Your previous mortgage deal has ended', 0],
  ['2025-09-20', '2025-09-21', 'in_market_group_5', 'expired', FOLLOW_ON, 0],
  ['2025-10-20', '', 'in_market_group_5', 'expired', FOLLOW_ON, 0],
  ['2025-08-31', null, 'out_of_market', 'outside_expired_range', '', 0],
  [null, null, 'out_of_market', 'no_mortgage', '', 0],
  ['soon', null, 'out_of_market', 'no_mortgage', '', 0],
])('a deal that ends %p, saved %p, is %s', (end, savedAt, marketStatus, profileStatus, heading, step) => {
  const equity = { mortgageEndDate: end, mortgageEndDateLastUpdated: savedAt };
  const group = getOwnedTrackedPropertyMarketGroup({ equity }, TODAY);

  expect(group).toMatchObject({ marketStatus, profileStatus });
  expect(Object.values(getHeading(group)).join('')).toBe(heading);
  expect(getProgressStep(group)).toBe(step);
});

test('the end month is the local one', () => {
  const equity = { mortgageEndDate: '2026-03-31T23:00:00.000Z' };
  expect(getOwnedTrackedPropertyMarketGroup({ equity }, TODAY).endDateInformation).toEqual({
    monthsTillEndDate: 4,
    fullMonthAndYear: 'April 2026',
  });
});

test('without an equity record nothing is known', () => {
  expect(getOwnedTrackedPropertyMarketGroup({}).profileStatus).toBe('no_information');
});
