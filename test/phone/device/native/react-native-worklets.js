// Worklets: a second JavaScript context plays the UI thread, and values are copied between the two as the C++ does,
// so a worklet that calls a plain function fails here as on a phone. Left out: further threads, and shared locks.
module.exports = (phone) => {
  const { nativeState, fault, now } = phone;
  const app = {};
  const ui = {};
  const adopt = (thread, global) =>
    Object.assign(thread, { global, object: global.eval('() => ({})'), array: global.eval('() => []') });

  // ---- Copies: each can be made on either thread ----
  /** For a reference that the app or a worklet holds: the copy it stands for. */
  const copies = new WeakMap();
  const constant = (value) => ({ to: () => value });
  const once = (make) => {
    const made = new Map();
    return {
      to(thread) {
        if (!made.has(thread)) made.set(thread, make(thread));
        return made.get(thread);
      },
    };
  };
  const copyOf = (reference) => {
    if (reference === undefined) return constant(undefined);
    const copy = copies.get(reference);
    if (!copy) throw new Error('[Worklets] a value was not serialized first');
    return copy;
  };
  const refer = (thread, copy) => {
    const reference = Object.assign(thread.object(), { __serializableRef: true });
    copies.set(reference, copy);
    return reference;
  };

  const copyObject = (value, isKept, source = value) => {
    const entries = Object.keys(value).map((key) => [key, copyOf(value[key])]);
    const state = nativeState.get(source);
    const make = (thread) => {
      const object = thread.object();
      for (const [key, copy] of entries) object[key] = copy.to(thread);
      if (state) nativeState.set(object, state);
      return object;
    };
    return isKept ? once(make) : { to: make };
  };
  const copyArray = (value, isKept) => {
    const items = Array.from(value, copyOf);
    const make = (thread) => {
      const array = thread.array();
      for (const item of items) array.push(item.to(thread));
      return array;
    };
    return isKept ? once(make) : { to: make };
  };
  const unpacked = (value, kind) => {
    const inner = copyObject(value, false);
    return once((thread) => thread.global.__valueUnpacker(inner.to(thread), kind));
  };
  const copyPlainFunction = (home, callback, name) => {
    const copy = {
      to(thread) {
        if (thread === home) return callback;
        const holder = thread.global.__remoteFunctionUnpacker(name);
        copies.set(holder, copy);
        return holder;
      },
    };
    return copy;
  };
  const copyAnything = (thread, value, source) => {
    if (value === null || !['object', 'function'].includes(typeof value)) return constant(value);
    if (value.__workletHash !== undefined) return unpacked(value, 'Worklet');
    if (value.__init !== undefined) return unpacked(value, 'Handle');
    return Array.isArray(value) ? copyArray(value) : copyObject(value, false, source);
  };
  const copyShared = (initial, decorateHost, decorateGuest) => {
    const host = once(() => ui.global.__shareableHostUnpacker(initial.to(ui), decorateHost.to(ui)));
    const copy = {
      to: (thread) =>
        thread === ui
          ? host.to(ui)
          : thread.global.__shareableGuestUnpacker(UI_ID, refer(thread, copy), decorateGuest.to(thread)),
    };
    return copy;
  };

  // ---- Running on the other thread ----
  const UI_ID = 2;
  function runOnUI(title, work) {
    try {
      return work();
    } catch (error) {
      fault(`UI thread, ${title}: ${error.message}`, error);
    } finally {
      ui.global.__callMicrotasks?.();
    }
  }
  const runSync = (thread) => (job) => {
    const result = copyOf(job).to(ui)();
    ui.global.__callMicrotasks?.();
    return result === undefined ? undefined : copyOf(result).to(thread);
  };
  const callApp = (callback, args) =>
    phone.soon(() =>
      phone.guard('call from a worklet', () =>
        copyOf(callback).to(app)(...(args ? copyOf(args).to(app) : [])),
      ),
    );

  /** What fails beside the two contexts is thrown inside as an error of the caller's own kind. */
  const throwingInside = (thread, methods) =>
    Object.fromEntries(
      Object.entries(methods).map(([name, method]) => [
        name,
        (...args) => {
          try {
            return method(...args);
          } catch (error) {
            if (error instanceof thread.global.Error) throw error;
            throw Object.assign(new thread.global.Error(error.message), { stack: error.stack });
          }
        },
      ]),
    );

  function createModule(thread) {
    const constantOf = (value) => refer(thread, constant(value));
    return throwingInside(thread, {
      loadUnpackers(...parts) {
        for (let index = 0; index < parts.length; index += 3)
          ui.global.eval(`(${parts[index]}\n)`).call(ui.object());
      },
      createSerializableString: constantOf,
      createSerializableNumber: constantOf,
      createSerializableBoolean: constantOf,
      createSerializableBigInt: constantOf,
      createSerializableHostObject: constantOf,
      createSerializableUndefined: () => constantOf(undefined),
      createSerializableNull: () => constantOf(null),
      createSerializableObject: (value, isKept, source) => refer(thread, copyObject(value, isKept, source)),
      createSerializableArray: (value, isKept) => refer(thread, copyArray(value, isKept)),
      createSerializableSet(values) {
        const items = copyArray(values);
        return refer(thread, { to: (other) => new other.global.Set(items.to(other)) });
      },
      createSerializableError: (name, message, stack) =>
        refer(thread, { to: (other) => Object.assign(new other.global.Error(message), { name, stack }) }),
      createSerializableRegExp: (pattern, flags) =>
        refer(thread, { to: (other) => new other.global.RegExp(pattern, flags) }),
      createSerializableInitializer: (value) => refer(thread, unpacked(value, 'Handle')),
      createSerializableWorklet: (value) => refer(thread, unpacked(value, 'Worklet')),
      createSerializableNonWorkletFunction: (callback, name = callback.name) =>
        refer(thread, copyPlainFunction(thread, callback, name)),
      createSerializableLEGACY: (value, source) => refer(thread, copyAnything(thread, value, source)),
      createCustomSerializable(data, type) {
        const inner = copyOf(data);
        return refer(thread, {
          to: (other) => other.global.__customSerializableUnpacker(inner.to(other), type),
        });
      },
      registerCustomSerializable(determine, pack, unpack, type) {
        const registry = (ui.global.__customSerializationRegistry ??= ui.array());
        registry[type] = {
          determine: copyOf(determine).to(ui),
          pack: copyOf(pack).to(ui),
          unpack: copyOf(unpack).to(ui),
        };
      },
      createShareable(host, initial, isSync, decorateHost, decorateGuest) {
        const shared = copyShared(copyOf(initial), copyOf(decorateHost), copyOf(decorateGuest));
        if (isSync) shared.to(ui);
        return refer(thread, shared);
      },
      scheduleOnRN: callApp,
      scheduleOnUI(list) {
        const jobs = copyOf(list);
        phone.soon(() => jobs.to(ui).forEach((job) => runOnUI('worklet', job)));
      },
      runOnUISync: runSync(thread),
      runOnRuntimeSyncWithId: (id, job) => runSync(thread)(job),
      reportFatalErrorOnJS: (message, stack) => fault(`UI thread: ${message}`, { stack }),
      getStaticFeatureFlag: () => false,
      setDynamicFeatureFlag() {},
      getUIRuntimeHolder: () => thread.object(),
      getUISchedulerHolder: () => thread.object(),
    });
  }

  const frames = [];
  const KINDS = [
    'HostObject',
    'String',
    'Number',
    'Boolean',
    'BigInt',
    'Undefined',
    'Null',
    'Array',
    'Object',
    'Worklet',
    'Initializer',
  ];
  function install() {
    adopt(app, globalThis);
    adopt(ui, phone.createThread());
    const module = createModule(ui);
    Object.assign(ui.global, {
      global: ui.global,
      __RUNTIME_KIND: 2,
      __RUNTIME_NAME: 'UI',
      _WORKLET: true,
      __DEV__: false,
      __workletsModuleProxy: module,
      __nativeRequestAnimationFrame: (callback) => void frames.push(callback),
      performance: { now },
      _log() {},
      _toString: String,
      _beginSection() {},
      _endSection() {},
      _scheduleTimeoutCallback() {},
      ...Object.fromEntries(
        KINDS.map((kind) => [`_createSerializable${kind}`, module[`createSerializable${kind}`]]),
      ),
    });
    Object.assign(app.global, {
      _WORKLETS_VERSION_CPP: phone.versionOf('react-native-worklets'),
      __RUNTIME_KIND: 1,
      __RUNTIME_NAME: 'RN',
      _WORKLET: false,
      __workletsModuleProxy: createModule(app),
    });
    phone.every(() => {
      for (const callback of frames.splice(0)) runOnUI('frame', () => callback(now()));
    }, 16);
    return true;
  }

  phone.worklets = { ui, copyOf, runOnUI };
  return {
    modules: {
      WorkletsModule: {
        installTurboModule: install,
        start: () => true,
        toggleSlowAnimationsOnUIRuntime: () => false,
      },
    },
  };
};
