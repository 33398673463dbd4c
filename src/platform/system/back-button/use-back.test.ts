import { renderHook } from '@testing-library/react-native';

import { useBack } from '.';

jest.mock('./add-back-handler', () => jest.requireActual('./add-back-handler.web'));

test('Escape reaches only the handler enabled last, however often the others redraw', () => {
  const page = new EventTarget();
  window.addEventListener = page.addEventListener.bind(page);
  window.removeEventListener = page.removeEventListener.bind(page);
  const pressEscape = () => page.dispatchEvent(Object.assign(new Event('keydown'), { key: 'Escape' }));

  const closed: string[] = [];
  const open = (name: string) =>
    renderHook((enabled: boolean) => useBack(enabled, () => closed.push(name)), { initialProps: true });
  const sheet = open('sheet');
  const dialog = open('dialog');

  sheet.rerender(true);
  pressEscape();
  dialog.rerender(false);
  pressEscape();
  sheet.unmount();
  pressEscape();

  expect(closed).toEqual(['dialog', 'sheet']);
});
