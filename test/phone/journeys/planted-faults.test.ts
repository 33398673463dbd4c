import { expect, test, type Phone } from '../support';

// If the phone no longer notices these, all that its journeys find in order proves nothing.

type ReactNative = typeof import('react-native');

let surfaces = 20;
function render(phone: Phone, children: unknown, style?: object) {
  const { AppRegistry, View } = phone.app.require<ReactNative>('node_modules/react-native/index.js');
  const { createElement } = phone.app.require<typeof import('react')>('node_modules/react/index.js');
  AppRegistry.registerComponent('planted', () => () => createElement(View, { style }, children as string));
  // A root tag ends in 1.
  AppRegistry.runApplication('planted', { rootTag: ++surfaces * 10 + 1, initialProps: {}, fabric: true });
}

/** As an event handler of the app's would. */
const run = (phone: Phone, code: string) => phone.app.global.eval(`setTimeout(() => { ${code} })`);

/** What the Babel plugin makes of a worklet that calls a function without the directive. */
const CARELESS_WORKLET = `
  const helper = () => 1;
  const code = 'function careless(){const{helper}=this.__closure;helper();}';
  const __initData = { code, location: '', sourceMap: '' };
  const worklet = Object.assign(() => helper(), { __closure: { helper }, __workletHash: 1, __initData });
  __r('node_modules/react-native-worklets/src/threads.native.ts').scheduleOnUI(worklet);`;

const FAULTS: [name: string, notice: RegExp, plant: (phone: Phone) => void][] = [
  ['a number outside <Text>', /text outside <Text>: "7"/, (phone) => render(phone, 7)],
  ['a size that is no number', /cannot be NaN/, (phone) => render(phone, null, { width: NaN })],
  ["a gesture's helper without 'worklet'", /UI thread, worklet/, (phone) => run(phone, CARELESS_WORKLET)],
  [
    'a misspelt native method',
    /preloadd is not a function/,
    (phone) => run(phone, 'nativeModuleProxy.KeyboardController.preloadd()'),
  ],
  [
    'an argument of the wrong type',
    /KeyboardController.setInputMode refuses mode/,
    (phone) => run(phone, 'nativeModuleProxy.KeyboardController.setInputMode("pan")'),
  ],
  [
    'a failure that the app reports and survives',
    /handled failure: planted/,
    (phone) => run(phone, '__r("src/utils/logger/logger.ts").logger.captureException(new Error("planted"))'),
  ],
  [
    'an error that it only warns of',
    /handled failure: No luck planted/,
    (phone) =>
      run(
        phone,
        '__r("src/utils/logger/logger.ts").logger.warning("No luck", { error: new Error("planted") })',
      ),
  ],
  ['console.error', /console.error: planted/, (phone) => run(phone, 'console.error("planted")')],
  ['a date that only V8 reads', /cannot read the date/, (phone) => run(phone, 'new Date("5 March 2024")')],
];

test('the phone notices what a real one stumbles over', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();

  for (const [name, notice, plant] of FAULTS) {
    plant(phone);
    await phone.settle();
    expect.soft(phone.takeFaults().join('\n'), name).toMatch(notice);
  }
});
