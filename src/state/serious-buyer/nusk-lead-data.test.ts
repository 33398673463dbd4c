import { initEncryptedStorage, StorageKeys } from '@/storage';
import { getEncryptedStorage } from '@/storage/encrypted-storage';

import { NUSK_LEAD_TTL_MS, readNuskLeadData, removeExpiredNuskLeadData, writeNuskLeadData } from '.';

const KEY = StorageKeys.NUSK_LEAD_STORAGE_KEY;
const LEAD = {
  name: 'Ada Byron',
  email: 'ada@example.com',
  phone: '07700 900123',
  postcode: null,
  senderPropertyStatus: 'other',
  message: '',
  wantsToView: null,
} as const;

const isStored = () => getEncryptedStorage()?.contains(KEY);

beforeAll(initEncryptedStorage);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('hands a lead over once, up to the last moment of its half hour', () => {
  writeNuskLeadData(LEAD);
  jest.advanceTimersByTime(NUSK_LEAD_TTL_MS);
  removeExpiredNuskLeadData();

  expect(readNuskLeadData()).toMatchObject(LEAD);
  expect(readNuskLeadData()).toBeNull();
});

it.each([readNuskLeadData, removeExpiredNuskLeadData])('%p drops an expired lead', (run) => {
  writeNuskLeadData(LEAD);
  jest.advanceTimersByTime(NUSK_LEAD_TTL_MS + 1);

  expect(run()).toBeFalsy();
  expect(isStored()).toBe(false);
});

it.each([
  ['is not JSON', '{"name'],
  ['lacks a field', JSON.stringify({ ...LEAD, expiresAt: 9e15, wantsToView: undefined })],
  ['has an unknown situation', JSON.stringify({ ...LEAD, expiresAt: 9e15, senderPropertyStatus: 'king' })],
])('removes a record that %s', (_, text) => {
  getEncryptedStorage()?.set(KEY, text);

  expect(readNuskLeadData()).toBeNull();
  expect(isStored()).toBe(false);
});
