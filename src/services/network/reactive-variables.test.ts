import { makeVar } from '@apollo/client';

import { storage } from '@/storage';

import { getReactiveVariable } from './reactive-variables';

function launch() {
  const variable = makeVar<string[] | undefined>(undefined);
  getReactiveVariable(variable, 'key');
  return variable;
}

test('a variable is stored from its first write on, and comes back at the next launch', () => {
  const variable = launch();
  expect(storage.getString('key')).toBeUndefined();

  variable(['1']);
  variable(['1', '2']);
  expect(launch()()).toEqual(['1', '2']);

  variable(undefined);
  expect(launch()()).toBeUndefined();
});

test('a list stays one when the device has kept something else', () => {
  storage.set('list', '{"0":"1"}');
  const variable = makeVar<string[]>([]);
  getReactiveVariable(variable, 'list');
  expect(variable()).toEqual([]);
});
