import { openStore } from './open-store.web';

function installLocalStorage(items: Record<string, string>) {
  const methods = {
    getItem: (name: string) => items[name] ?? null,
    setItem: (name: string, text: string) => (items[name] = text),
    removeItem: (name: string) => delete items[name],
  };
  Object.defineProperty(globalThis, 'localStorage', {
    configurable: true,
    value: Object.setPrototypeOf(items, methods),
  });
  return items;
}

test('values keep their kind, stores keep apart, and rubbish counts as absent', () => {
  const items = installLocalStorage({
    'quarvo/search/other': '1',
    'quarvo/default/broken': '{',
    'quarvo/default/list': '[]',
  });
  const store = openStore('default');
  store.set('text', 'true');
  store.set('flag', false);

  expect(items['quarvo/default/text']).toBe('"true"');
  expect([store.getString('text'), store.getBoolean('text'), store.getBoolean('flag')]).toEqual([
    'true',
    undefined,
    false,
  ]);
  expect(store.getAllKeys()).toEqual(['text', 'flag']);
});

test('a blocked localStorage leaves a store that works for the run', () => {
  Object.defineProperty(globalThis, 'localStorage', {
    configurable: true,
    get: () => {
      throw new Error('blocked');
    },
  });
  const store = openStore('default');
  store.set('kept', 1);
  store.set('removed', 2);
  store.remove('removed');

  expect([store.getNumber('kept'), store.getAllKeys()]).toEqual([1, ['kept']]);
});
