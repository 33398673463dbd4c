import { act, renderHook } from '@testing-library/react-native';

import { useDelayedRemoval } from './use-delayed-removal';

const getKey = (item: string) => item;

/** A list of letters as it is shown: one that has been removed is put in brackets. */
function show(letters: string, reading: { value: string | undefined } = { value: undefined }, columns = 1) {
  let current = letters;
  const view = renderHook(
    ({ items }: { items: string[] }) => useDelayedRemoval(items, getKey, reading, columns),
    {
      initialProps: { items: [...letters] },
    },
  );
  return {
    change(next: string) {
      current = next;
      view.rerender({ items: [...next] });
    },
    closeUp: () => act(() => view.result.current[1]()),
    shown: () => view.result.current[0].map((item) => (current.includes(item) ? item : `(${item})`)).join(''),
  };
}

test('what is removed keeps its place until the list closes up', () => {
  const list = show('abcd');
  list.change('acd');
  list.change('ac');
  expect(list.shown()).toBe('a(b)c(d)');

  list.closeUp();
  expect(list.shown()).toBe('ac');
});

test('nothing leaves above what is being read, even once that has left itself', () => {
  const reading: { value: string | undefined } = { value: 'd' };
  const list = show('abcdef', reading);
  list.change('acdf');
  list.closeUp();
  expect(list.shown()).toBe('a(b)cdf');

  for (const left of ['acf', 'ac']) {
    list.change(left);
    list.closeUp();
  }
  expect(list.shown()).toBe('a(b)c');

  reading.value = 'a';
  list.closeUp();
  expect(list.shown()).toBe('ac');

  reading.value = 'c';
  list.change('');
  list.closeUp();
  expect(list.shown()).toBe('');
});

test('what stands beside it leaves', () => {
  const list = show('abcdef', { value: 'e' }, 3);
  list.change('acef');
  list.closeUp();
  expect(list.shown()).toBe('a(b)cef');
});

test.each([
  ['one that is added', 'abc', 'abcd'],
  ['another order', 'abc', 'cba'],
  ['another list', 'abc', 'xy'],
])('%s shows at once', (_, before, after) => {
  const list = show(before);
  list.change(after);
  expect(list.shown()).toBe(after);
});

test('what comes back before that is as it was', () => {
  const list = show('abc');
  list.change('ac');
  list.change('abc');
  expect(list.shown()).toBe('abc');
  list.closeUp();
  expect(list.shown()).toBe('abc');
});
