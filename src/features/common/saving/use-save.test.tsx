import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';

import { GlobalSheetProvider } from '@/design-system/sheet';
import { USER } from '@/graphql';
import { goBack, navigate, navigationRef, SCREEN } from '@/navigation';
import { client, endSession, SessionOverError } from '@/services/network';
import { setItem, StorageKeys } from '@/storage';
import { sampleAnswer } from '@test/sample-answers';

import { useSave, type SaveOptions } from './use-save';

const NO = 'It was not saved.';
const ABOUT = '1 Lime Walk';
const SENT = { when: 'elsewhere', heading: 'Sent' } as const;
const showToast = jest.spyOn(Toast, 'show');
const toasts = () => showToast.mock.calls.map(([{ text1, text2 }]) => (text2 ? [text1, text2] : text1));

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/** A button on a home's screen, whose save ends when the test says so. */
async function press(options?: SaveOptions<string>) {
  const saves: { resolve: (answer: string) => void; reject: (error: Error) => void }[] = [];
  const next = jest.fn();
  const view: { current?: ReturnType<typeof useSave<[], string>> } = {};
  function Form() {
    const save = () => new Promise<string>((resolve, reject) => saves.push({ resolve, reject }));
    view.current = useSave(save, { next, about: ABOUT, ...options });
    return null;
  }
  render(
    <GlobalSheetProvider sheets={{}} Host={Nothing}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Nothing} />
          <Stack.Screen name={SCREEN.BUYER_DEMAND} component={Form} />
          <Stack.Screen name={SCREEN.FEEDBACK} component={Nothing} />
          <Stack.Screen name={SCREEN.AUTHENTICATION} component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </GlobalSheetProvider>,
  );
  await act(async () => navigate(SCREEN.BUYER_DEMAND, { uprn: '1' }));
  const pressAgain = () => act(async () => view.current!.save());
  await pressAgain();

  return {
    next,
    saves,
    pressAgain,
    button: () => view.current!,
    accept: (save = saves.at(-1)) => act(async () => save?.resolve('stored')),
    refuse: (save = saves.at(-1), error = new Error('No')) => act(async () => save?.reject(error)),
  };
}

const openAbove = () => act(async () => navigate(SCREEN.FEEDBACK));
const comeBack = () => act(async () => goBack());
const leave = () => act(async () => navigationRef.dispatch(StackActions.popToTop()));
const showHome = (uprn: string) => act(async () => navigationRef.setParams({ uprn } as never));

beforeEach(() => showToast.mockClear());

test('one save runs at a time, and a failed one can be repeated', async () => {
  const { button, saves, next, pressAgain, accept, refuse } = await press();
  await pressAgain();
  expect([saves.length, button().isSaving]).toEqual([1, true]);

  await refuse();
  expect([button().isSaving, button().args, toasts()]).toEqual([false, undefined, ['Something went wrong']]);

  await pressAgain();
  await accept();
  expect([button().isSaving, button().isSaved]).toEqual([false, true]);
  expect(next.mock.calls).toEqual([['stored']]);
});

test('a screen with words of its own shows them', async () => {
  const { button, refuse, pressAgain } = await press({ explain: () => NO });
  await refuse();
  expect([button().failure, toasts()]).toEqual([NO, []]);

  await pressAgain();
  expect(button().failure).toBeUndefined();
});

const ELSEWHERE = {
  'reads another screen': openAbove,
  'has left': leave,
  'sees another home on this screen': () => showHome('2'),
};

test.each(Object.entries(ELSEWHERE))('somebody who %s hears of which home it is', async (_, goElsewhere) => {
  const failing = await press({ explain: () => NO });
  await goElsewhere();
  await failing.refuse();
  screen.unmount();

  const wordless = await press();
  await goElsewhere();
  await wordless.refuse();
  screen.unmount();

  const succeeding = await press({ successToast: SENT });
  await goElsewhere();
  await succeeding.accept();
  expect(toasts()).toEqual([
    [NO, ABOUT],
    ['Something went wrong', `We couldn’t save your change to ${ABOUT}.`],
    ['Sent', ABOUT],
  ]);
});

test.each<[string, () => Promise<void>, () => Promise<void>]>([
  ['reads another screen', openAbove, comeBack],
  ['sees another home on this screen', () => showHome('2'), () => showHome('1')],
])('a user who %s meanwhile is led on when they return', async (_, goElsewhere, goBackThere) => {
  const { next, accept } = await press();
  await goElsewhere();
  await accept();
  expect(next).not.toHaveBeenCalled();
  await goBackThere();
  expect(next).toHaveBeenCalledTimes(1);
});

test('a user who has left is not pulled back', async () => {
  const { next, accept } = await press();
  await leave();
  await accept();
  expect(next).not.toHaveBeenCalled();
});

test.each<[string, SaveOptions<string>['successToast'], string[]]>([
  ['without the toast for elsewhere', SENT, []],
  ['with the toast for always', (answer) => ({ when: 'always', heading: answer }), ['stored']],
])('a user who stays is led on %s, also when the home is shown in another way', async (_, toast, told) => {
  const { next, accept } = await press({ successToast: toast });
  await act(async () => navigationRef.setParams({ tab: 'Sold' } as never));
  await accept();
  expect([next.mock.calls.length, toasts()]).toEqual([1, told]);
});

test('another home on the same screen has a save, and a failure, of its own', async () => {
  const { button, saves, pressAgain, accept, refuse } = await press({ explain: () => NO });
  await showHome('2');
  expect(button().isSaving).toBe(false);

  await pressAgain();
  expect([saves.length, button().isSaving]).toEqual([2, true]);
  await refuse(saves[0]);
  expect([button().isSaving, button().failure]).toEqual([true, undefined]);
  await accept(saves[1]);
  expect(button().isSaved).toBe(true);
});

describe('when the session has ended meanwhile', () => {
  beforeEach(() => setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'ada'));

  test.each([
    ['stays is asked to sign in above the form', () => undefined, SCREEN.AUTHENTICATION],
    ['has left, to sign out, is asked nothing', leave, 'Home'],
  ])('a user who %s', async (_, move, endsOn) => {
    const { refuse } = await press();
    await move();
    endSession();
    await refuse(undefined, new SessionOverError());
    expect([navigationRef.getCurrentRoute()?.name, toasts()]).toEqual([endsOn, []]);
  });

  test.each<[string, SaveOptions<string>, object]>([
    ['a form', {}, { type: 'return-to-form' }],
    ['an errand', { afterSignIn: { type: 'navigate-to-search' } }, { type: 'navigate-to-search' }],
  ])(
    'sign-in knows who began %s, also at the next press, and after a slow start',
    async (_, options, errand) => {
      const { refuse, pressAgain } = await press(options);
      await refuse();
      await act(async () => {
        client.writeQuery({ query: USER, data: sampleAnswer(USER, { user: { userId: 7 } }) });
      });
      await pressAgain();
      endSession();
      await act(() => client.clearStore());
      for (let presses = 1; presses <= 2; presses++) {
        await refuse(undefined, new SessionOverError());
        const params = { action: { ...errand, userId: 7 } };
        expect(navigationRef.getCurrentRoute()).toMatchObject({ name: SCREEN.AUTHENTICATION, params });
        await comeBack();
        await pressAgain();
      }
    },
  );

  test('the next user hears neither of a success nor of a failure', async () => {
    for (const end of ['accept', 'refuse'] as const) {
      const save = await press({ successToast: SENT });
      await leave();
      endSession();
      setItem(StorageKeys.QUARVO_ACCESS_TOKEN, 'grace');
      await save[end]();
      screen.unmount();
    }
    expect(toasts()).toEqual([]);
  });
});
