import { act, renderHook } from '@testing-library/react-native';

import { useDelayedRemoval } from './use-delayed-removal';

const getKey = (item: string) => item;

/** A list of letters as it is shown: one that has been removed is put in brackets. */
function show(letters: string, reading: { value: string | undefined } = { value: undefined }) {
  let current = letters;
  const view = renderHook(({ items }: { items: string[] }) => useDelayedRemoval(items, getKey, reading), {
    initialProps: { items: [...letters] },
  });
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

test('nothing closes up above what is being read', () => {
  const reading: { value: string | undefined } = { value: undefined };
  const list = show('abcd', reading);
  list.change('acd');
  reading.value = 'c';
  list.closeUp();
  expect(list.shown()).toBe('a(b)cd');

  reading.value = 'a';
  list.closeUp();
  expect(list.shown()).toBe('acd');

  reading.value = 'd';
  list.change('');
  list.closeUp();
  expect(list.shown()).toBe('');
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
