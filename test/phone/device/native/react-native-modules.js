// React Native's own native modules: device, settings, errors.
// Left out: XMLHttpRequest (the app fetches through Expo), blobs, and whatever a user would have to answer.
module.exports = (phone) => {
  const { SCREEN, guard } = phone;
  const G = globalThis;
  const [major, minor, patch] = phone.versionOf('react-native').split('.').map(Number);
  const pixels = {
    width: SCREEN.width * SCREEN.scale,
    height: SCREEN.height * SCREEN.scale,
    scale: SCREEN.scale,
    fontScale: 1,
    densityDpi: 420,
  };
  const callable = new Map();
  phone.emit = (event, ...args) =>
    guard(`event ${event}`, () =>
      callable
        .get('RCTDeviceEventEmitter')?.()
        .emit(event, ...args),
    );

  const built = new Map();
  const find = (name) => {
    if (!built.has(name)) built.set(name, phone.buildModule(name));
    return built.get(name);
  };
  Object.assign(G, {
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$isRuntimeReady: () => true,
    RN$registerCallableModule: (name, factory) => callable.set(name, factory),
    RN$stopSurface() {},
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({ bubblingEventTypes: {}, directEventTypes: {} }),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({
      Commands: {},
      NativeProps: {},
      bubblingEventTypes: {},
      directEventTypes: {},
      Constants: {},
    }),
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: find,
    nativeModuleProxy: new Proxy(
      {},
      { get: (_, name) => (typeof name === 'string' ? (find(name) ?? undefined) : undefined) },
    ),
  });

  const answerNo = (done) => done(false);
  phone.colorScheme = 'light';
  return {
    modules: {
      NativeMicrotasksCxx: {
        queueMicrotask: (callback) => void Promise.resolve().then(() => guard('microtask', callback)),
      },
      NativeIdleCallbacksCxx: {
        requestIdleCallback: (callback) =>
          phone.later(
            () => guard('idle callback', () => callback({ didTimeout: false, timeRemaining: () => 20 })),
            5,
          ),
        cancelIdleCallback() {},
      },
      NativeReactNativeFeatureFlagsCxx: Object.fromEntries(
        Object.entries(phone.featureFlags).map(([name, value]) => [name, () => value]),
      ),
      PlatformConstants: {
        getConstants: () => ({
          isTesting: false,
          isDisableAnimations: false,
          reactNativeVersion: { major, minor, patch, prerelease: null },
          Version: 36,
          Release: '16',
          Serial: 'unknown',
          Fingerprint: 'none',
          Model: 'Headless phone',
          uiMode: 'normal',
          Brand: 'Test',
          Manufacturer: 'Test',
        }),
        getAndroidID: () => 'abcdef0123456789',
      },
      DeviceInfo: {
        getConstants: () => ({
          Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
          isEdgeToEdge: true,
        }),
      },
      SourceCode: {
        getConstants: () => ({
          scriptURL: 'http://localhost:8081/index.ts.bundle?platform=android&dev=true',
        }),
      },
      AppState: {
        getConstants: () => ({ initialAppState: 'active' }),
        getCurrentAppState: (done) => done({ app_state: 'active' }),
      },
      Appearance: {
        getColorScheme: () => (phone.colorScheme === 'unspecified' ? 'light' : phone.colorScheme),
        setColorScheme: (scheme) => void (phone.colorScheme = scheme),
      },
      I18nManager: {
        getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_GB' }),
      },
      StatusBarManager: { getConstants: () => ({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }) },
      AccessibilityInfo: {
        isReduceMotionEnabled: answerNo,
        isTouchExplorationEnabled: (done) => done(phone.hasScreenReader),
        isAccessibilityServiceEnabled: answerNo,
        isInvertColorsEnabled: answerNo,
        isGrayscaleEnabled: answerNo,
        isHighTextContrastEnabled: answerNo,
        announceForAccessibility: (text) => void phone.reader.said.push(text),
      },
      IntentAndroid: {
        getInitialURL: async () => phone.intent.link ?? null,
        canOpenURL: async () => true,
        openURL: async () => true,
      },
      PermissionsAndroid: {
        checkPermission: async () => true,
        requestPermission: async () => 'granted',
        requestMultiplePermissions: async (names) =>
          Object.fromEntries(names.map((name) => [name, 'granted'])),
      },
      ExceptionsManager: {
        reportException: (exception) =>
          phone.fault(exception.originalMessage ?? exception.message, exception),
      },
      BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null }) },
      ShareModule: { share: async () => ({ action: 'sharedAction' }) },
    },
  };
};
