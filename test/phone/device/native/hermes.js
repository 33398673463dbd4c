// Hermes, the phone's JavaScript engine, played by Node's: removes what Hermes lacks and adds what it brings.
// Left out: bytecode, its own garbage collector and speed, and its gaps in Intl's details.
module.exports = (phone) => {
  const G = globalThis;
  G.global = G;

  const timers = new Map();
  let lastTimer = 0;
  const createTimer =
    (repeats) =>
    (callback, delay = 0, ...args) => {
      const id = ++lastTimer;
      const run = () => {
        if (!repeats) timers.delete(id);
        phone.guard('timer', () => callback(...args));
      };
      timers.set(id, repeats ? phone.every(run, Math.max(delay, 4)) : phone.later(run, delay));
      return id;
    };
  const clearTimer = (id) => {
    timers.get(id)?.();
    timers.delete(id);
  };

  Object.assign(G, {
    setTimeout: createTimer(false),
    setInterval: createTimer(true),
    clearTimeout: clearTimer,
    clearInterval: clearTimer,
    requestAnimationFrame: (callback) => G.setTimeout(() => callback(phone.now()), 16),
    cancelAnimationFrame: clearTimer,
    nativePerformanceNow: phone.now,
    nativeLoggingHook: phone.log,
    HermesInternal: {
      hasPromise: () => true,
      useEngineQueue: () => true,
      enablePromiseRejectionTracker() {},
      getRuntimeProperties: () => ({ 'OSS Release Version': '' }),
      getInstrumentedStats: () => ({}),
    },
    TextEncoder: class TextEncoder {
      encoding = 'utf-8';
      encode = (text = '') => new Uint8Array(phone.utf8(String(text)));
    },
  });

  // Hermes reads ISO dates and what toString() writes, and nothing else.
  const NodeDate = G.Date;
  const READABLE = /^[+-]?\d{4,6}(-\d\d(-\d\d)?)?([T ][\d:.]+(Z|[+-]\d\d:?\d\d)?)?$|^[A-Z][a-z]{2},? /;
  const parse = (text) => {
    if (READABLE.test(text)) return NodeDate.parse(text);
    phone.fault(`Hermes cannot read the date "${text}"`);
    return NaN;
  };
  G.Date = new Proxy(NodeDate, {
    construct: (target, args, self) =>
      Reflect.construct(
        target,
        args.length === 1 && typeof args[0] === 'string' ? [parse(args[0])] : args,
        self === G.Date ? target : self,
      ),
    get: (target, key) => (key === 'parse' ? parse : target[key]),
  });

  const { Collator, NumberFormat, DateTimeFormat, getCanonicalLocales } = Intl;
  G.Intl = { Collator, NumberFormat, DateTimeFormat, getCanonicalLocales };
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([][Symbol.iterator]()));
  for (const name of Object.getOwnPropertyNames(iterators))
    if (name !== 'constructor') delete iterators[name];
  delete Array.prototype.toSorted;
  delete Array.fromAsync;
  delete Object.groupBy;
  delete Map.groupBy;
  for (const name of ['FinalizationRegistry', 'Iterator', 'WebAssembly', 'SharedArrayBuffer', 'Atomics'])
    delete G[name];
};
