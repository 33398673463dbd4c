import { renderHook } from '@testing-library/react-native';

import { useDelayedRemoval } from './use-delayed-removal';

/** A list of letters as it is shown: one that has been removed is put in brackets. */
function show(letters: string, value?: string, columns = 1) {
  const reading = { value };
  const view = renderHook(({ ids }: { ids: string[] }) => useDelayedRemoval(ids, reading, columns), {
    initialProps: { ids: [...letters] },
  });
  return {
    reading,
    change(next: string) {
      view.rerender({ ids: [...next] });
      return view.result.current.map((id) => (next.includes(id) ? id : `(${id})`)).join('');
    },
  };
}

test('nothing leaves above what is being read, even once that has left itself', () => {
  const { reading, change } = show('abcdef', 'd');
  expect(['acdf', 'acf', 'ac'].map(change)).toEqual(['a(b)cdf', 'a(b)cf', 'a(b)c']);

  reading.value = 'a';
  expect(change('ac')).toBe('ac');

  reading.value = 'c';
  expect(change('')).toBe('');
});

test.each([
  ['what stands beside what is being read leaves', 'abcdef', 'acef', 'a(b)cef'],
  ['one that is added shows at once', 'abc', 'abcd', 'abcd'],
  ['another order shows at once', 'abc', 'cba', 'cba'],
  ['another list shows at once', 'abc', 'xy', 'xy'],
])('%s', (_, before, after, shown) => {
  expect(show(before, 'e', 3).change(after)).toBe(shown);
});

test('what comes back is as it was', () => {
  const { change } = show('abc', 'c');
  expect(['ac', 'abc'].map(change)).toEqual(['a(b)c', 'abc']);
});
