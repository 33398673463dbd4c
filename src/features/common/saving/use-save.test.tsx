import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';

import { useSave } from '.';

const NO = 'It was not saved.';
const showToast = jest.spyOn(Toast, 'show');
const toasts = () => showToast.mock.calls.map(([{ text1 }]) => text1);

/** A button on a screen, whose save ends when the test says so. */
async function press(explain?: () => string, success?: string) {
  let isFocused = true;
  let onFocus = () => {};
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => {
      onFocus = listener;
      return () => {};
    },
  } as unknown as NavigationProp<ParamListBase>;

  const saves: { resolve: (answer: string) => void; reject: (error: Error) => void }[] = [];
  const next = jest.fn();
  const view = renderHook(
    () =>
      useSave(() => new Promise<string>((resolve, reject) => saves.push({ resolve, reject })), {
        next,
        success,
        explain,
      }),
    { wrapper: ({ children }) => <NavigationContext value={navigation}>{children}</NavigationContext> },
  );
  const pressAgain = () => act(async () => view.result.current.save());
  await pressAgain();

  return {
    ...view,
    next,
    saves,
    pressAgain,
    openAnotherScreen: () => (isFocused = false),
    comeBack() {
      isFocused = true;
      onFocus();
    },
    accept: () => act(async () => saves.at(-1)?.resolve('stored')),
    refuse: () => act(async () => saves.at(-1)?.reject(new Error('No'))),
  };
}

beforeEach(() => showToast.mockClear());

test('one save runs at a time, and a failed one can be repeated', async () => {
  const { result, saves, next, pressAgain, accept, refuse } = await press();
  await pressAgain();
  expect([saves.length, result.current.isSaving]).toEqual([1, true]);

  await refuse();
  expect([result.current.isSaving, toasts()]).toEqual([false, ['Something went wrong']]);

  await pressAgain();
  await accept();
  expect([result.current.isSaving, result.current.isSaved]).toEqual([false, true]);
  expect(next.mock.calls).toEqual([['stored']]);
});

test('a screen with words of its own shows them, and somebody who has gone elsewhere gets them as a toast', async () => {
  const { result, refuse, pressAgain, openAnotherScreen } = await press(() => NO);
  await refuse();
  expect([result.current.failure, toasts()]).toEqual([NO, []]);

  await pressAgain();
  expect(result.current.failure).toBeUndefined();
  openAnotherScreen();
  await refuse();
  expect(toasts()).toEqual([NO]);
});

test('a user who reads another screen meanwhile is led on when they return', async () => {
  const { next, accept, openAnotherScreen, comeBack } = await press();
  openAnotherScreen();
  await accept();
  expect(next).not.toHaveBeenCalled();
  comeBack();
  expect(next).toHaveBeenCalledTimes(1);
});

test('a user who has left is not pulled back, but hears of a success that matters', async () => {
  const { next, unmount, accept } = await press(undefined, 'Sent');
  unmount();
  await accept();
  expect(next).not.toHaveBeenCalled();
  expect(toasts()).toEqual(['Sent']);
});

test('a user who is led on needs no toast', async () => {
  const { accept } = await press(undefined, 'Sent');
  await accept();
  expect(toasts()).toEqual([]);
});
