/*
 * Checks the default store through its different ways in: JSON items, the raw store, a hook and a
 * watched item. Several tests write one way and read another, since what counts is the value under
 * the key and not who put it there. The last test covers keys built from ids.
 */
import { act, renderHook } from '@testing-library/react-native';

import { DynamicStorageKeys, getItem, setItem, storage, storedItem, StorageKeys, useStoredString } from '.';

const KEY = StorageKeys.NEW_PROPERTY_AUTOCOMPLETION;

test('JSON values come back as written, and anything else as null', () => {
  setItem(StorageKeys.TOOLTIPS, { a: [false] });
  // Written past `setItem` to leave broken JSON. The third key below is never written.
  storage.set(StorageKeys.ACTIVE_SEARCH, '{');
  expect(
    [StorageKeys.TOOLTIPS, StorageKeys.ACTIVE_SEARCH, StorageKeys.THEME_SCHEME].map((key) => getItem(key)),
  ).toEqual([{ a: [false] }, null, null]);
});

test('a subscriber follows writes from elsewhere', () => {
  const { result } = renderHook(() => useStoredString(KEY));
  act(() => void storage.set(KEY, 'new'));
  expect(result.current[0]).toBe('new');
  act(() => result.current[1](undefined));
  expect(result.current[0]).toBeUndefined();
});

test('a stored item is what its key holds, whoever writes there', () => {
  const key = StorageKeys.APOLLO_CONTACTED_LISTINGS;
  const item = storedItem(key, (stored): stored is string[] => Array.isArray(stored));
  const onChange = jest.fn();
  const stop = item.watch(onChange);

  expect(item.read()).toBeUndefined();
  item.write(['1']);
  // Two reads without a write between them must return the same array object, not an equal copy.
  expect([item.read(), item.read() === item.read(), getItem(key)]).toEqual([['1'], true, ['1']]);
  // Valid JSON but not an array, so the item's own check turns it down.
  setItem(key, { 0: '1' });
  expect(item.read()).toBeUndefined();
  item.write(['2']);
  item.write(undefined);
  expect([item.read(), storage.contains(key)]).toEqual([undefined, false]);
  // Three writes through the item, counting the one that removes, and one through `setItem`.
  expect(onChange).toHaveBeenCalledTimes(4);

  stop();
  item.write(['3']);
  expect(onChange).toHaveBeenCalledTimes(4);
});

test('no key is built from a missing id', () => {
  expect(() => DynamicStorageKeys.searchProfile(null)).toThrow(
    'Invalid userId used for generating "search.search-profile:user:*" storage key',
  );
  expect(() => DynamicStorageKeys.questionSetForm(' ')).toThrow('Invalid flowId');
  // Lead form values are the exception: an unusable id falls back to the shared signed-out key and
  // does not throw.
  expect(DynamicStorageKeys.leadFormValues(true, NaN)).toBe('lead-form-values_loggedout');
  expect(DynamicStorageKeys.leadFormValues(true, 42)).toBe('lead-form-values_42');
});
