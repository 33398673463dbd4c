import { DynamicStorageKeys, getItem, setItem, storage } from '@/storage';

import { getSavedSearchViewDates, setSavedSearchLastViewedAt, toAlertNumber } from './view-dates';

beforeEach(() => storage.clearAll());

test('stores the present moment in UTC, without a zone letter, for one user only', () => {
  jest.useFakeTimers({ now: Date.parse('2025-07-01T11:00:00.500+01:00') });
  setSavedSearchLastViewedAt(7, '123');
  jest.useRealTimers();

  expect(getItem(DynamicStorageKeys.savedSearchViewDates(7))).toEqual({ 123: '2025-07-01T10:00:00' });
  expect(getSavedSearchViewDates(8).size).toBe(0);
});

test('an eleventh search takes the place of the one seen longest ago', () => {
  for (let day = 10; day < 20; day++) setSavedSearchLastViewedAt(7, `${day}`, `2025-07-${day}T10:00:00`);
  setSavedSearchLastViewedAt(7, '10', '2025-08-01T10:00:00');
  setSavedSearchLastViewedAt(7, '99', '2025-08-02T10:00:00');

  const dates = getSavedSearchViewDates(7);
  expect([dates.size, dates.has('10'), dates.has('11'), dates.has('99')]).toEqual([10, true, false, true]);
});

test('a record of another shape counts as empty', () => {
  setItem(DynamicStorageKeys.savedSearchViewDates(7), 'text');
  expect(getSavedSearchViewDates(7).size).toBe(0);
});

test.each([
  ['alert_123', '123'],
  ['123', '123'],
])('the alert %j has the number "%s"', (id, number) => {
  expect(toAlertNumber(id)).toBe(number);
});
