/*
 * Runs the session store and the lead store through several app launches, with keystore failures
 * in between. `launch` loads the storage modules afresh while `mockFiles` keeps what they wrote,
 * so a test can write in one launch and read in the next. The keystore is a pair of mocks that
 * finds no key unless a test makes it fail. Encryption itself is not exercised, as the mocked
 * files check the length of a key and nothing else.
 */
import type * as Mmkv from 'react-native-mmkv';

import type * as Storage from '.';
import type * as EncryptedStorage from './encrypted-storage';

/**
 * By store id. The `mock` prefix is what lets Jest's hoisted factories refer to these variables.
 */
const mockFiles = new Map<string, Mmkv.MMKV>();
const mockSecureStore = { getItem: jest.fn(), setItem: jest.fn() };

jest.mock('@/platform/system/secure-store', () => ({ secureStore: mockSecureStore }));

// Stores that outlive a launch, and the native limit on the length of a key.
jest.mock('react-native-mmkv', () => ({
  createMMKV: ({ id, encryptionKey = '' }: Mmkv.Configuration = { id: 'default' }) => {
    if (encryptionKey.length > 32) throw new Error('The key is too long');
    // A second request for an id gets the same file, as it would after a restart.
    if (!mockFiles.has(id)) mockFiles.set(id, jest.requireActual('react-native-mmkv').createMMKV());
    return mockFiles.get(id);
  },
}));

function launch(): typeof Storage & typeof EncryptedStorage {
  // Drops module state such as the open stores and the unsaved session values. Both modules are
  // loaded after one reset, so they share the same instances.
  jest.resetModules();
  return { ...jest.requireActual('.'), ...jest.requireActual('./encrypted-storage') };
}

async function launchWithSession() {
  const app = launch();
  await app.initSessionStorage();
  return app;
}

beforeEach(() => {
  mockFiles.clear();
  // Nothing written to the mock is read back, so a launch that opens a store makes a new key. The
  // mocked files accept that.
  mockSecureStore.getItem.mockReset().mockResolvedValue(null);
  mockSecureStore.setItem.mockReset();
});

test('a session found in the clear moves to the encrypted store', async () => {
  const { storage } = launch();
  // The two old forms: a JSON string, whose quotes must go, and plain text. `123` has to stay text
  // and not become a number.
  storage.set('quarvoat', '"access"');
  storage.set('quarvosid', '123');
  (await launchWithSession()).setItem('quarvort', 'refresh');

  const app = await launchWithSession();
  expect((['quarvoat', 'quarvosid', 'quarvort'] as const).map((key) => app.getItem(key))).toEqual([
    'access',
    '123',
    'refresh',
  ]);
  expect(app.storage.getAllKeys()).toEqual([]);
});

test('a sign-out before the store has opened still holds', async () => {
  (await launchWithSession()).setItem('quarvoat', 'access');
  const app = launch();
  // The store is not open yet, so the removal is noted in memory and carried out on opening.
  app.removeItem('quarvoat');
  await app.initSessionStorage();
  expect(app.getItem('quarvoat')).toBeNull();
});

test('without a keystore the session lasts for the run and is written nowhere', async () => {
  mockSecureStore.getItem.mockRejectedValue(new Error('no keystore'));
  const app = await launchWithSession();
  app.setItem('quarvoat', 'access');

  expect(app.getItem('quarvoat')).toBe('access');
  // Looks through the files of all stores, the unencrypted one included.
  expect([...mockFiles.values()].flatMap((file) => file.getAllKeys())).toEqual([]);
});

test('a session in the clear stays there until the encrypted store has it, or the user has signed out', async () => {
  launch().storage.set('quarvoat', 'access');
  // Fails once, so the second launch below can open the store.
  mockSecureStore.getItem.mockRejectedValueOnce(new Error('no keystore'));
  const app = await launchWithSession();
  expect([app.getItem('quarvoat'), app.storage.getString('quarvoat')]).toEqual(['access', 'access']);

  // With no encrypted store in this run, the sign-out holds at the next start because the clear
  // copy is deleted too.
  app.removeItem('quarvoat');
  expect((await launchWithSession()).getItem('quarvoat')).toBeNull();
});

test('a store that reads as noise is emptied', async () => {
  await launchWithSession();
  const file = mockFiles.get('session')!;
  // Spoils whatever keys opening left in the file, and a session value besides.
  [...file.getAllKeys(), 'quarvoat'].forEach((key) => file.set(key, 'noise'));
  expect((await launchWithSession()).getItem('quarvoat')).toBeNull();
});

test('what is kept after a sign-out is there at the next start', async () => {
  const app = launch();
  await app.initEncryptedStorage();
  app.forgetUserValues();
  // This key is on the user's list, so a clean-up that ran again at the next start would remove
  // it.
  app.getEncryptedStorage()?.set('unfinished-sign-in', '{}');

  const next = launch();
  await next.initEncryptedStorage();
  expect(next.getEncryptedStorage()?.getAllKeys()).toEqual(['unfinished-sign-in']);
});

test('the lead store is tried again after a failure, and overlapping calls make one key', async () => {
  const app = launch();
  mockSecureStore.getItem.mockRejectedValueOnce(new Error('busy'));
  await app.initEncryptedStorage();
  expect(app.getEncryptedStorage()).toBeNull();

  // The failed attempt has been let go, so these two start a new one and share it. Separate
  // attempts would each save a key.
  await Promise.all([app.initEncryptedStorage(), app.initEncryptedStorage()]);
  expect(app.getEncryptedStorage()).not.toBeNull();
  expect(mockSecureStore.setItem.mock.calls).toEqual([
    ['nusk-mmkv-encryption-key', expect.stringMatching(/^[0-9a-f]{64}$/)],
  ]);
});
