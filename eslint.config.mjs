import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** Whole sets that would land in the first script, since the bundler shakes nothing off. */
const WHOLE_SETS = [
  {
    name: 'lucide-react-native',
    allowTypeImports: true,
    message: "Import one icon at a time: 'lucide-react-native/icons/search'.",
  },
  { name: 'date-fns', message: "Import one function at a time: 'date-fns/format'." },
];

const RAW_TOOLKIT = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Image', 'Switch'],
  allowTypeImports: true,
  message: "Use the design system's component, which knows our type, themes and labels.",
};

/** Without ours, each press would need its own care for second taps, late answers and reused rows. */
const UNGUARDED_PRESSES = [
  {
    name: 'react-native',
    importNames: ['Pressable', 'TouchableHighlight', 'TouchableOpacity', 'TouchableWithoutFeedback'],
    message: "Use Pressable of '@/design-system/pressable', which answers finger, mouse and keyboard.",
  },
  {
    name: 'react-native',
    importNames: ['Linking', 'Share'],
    message: "Use openLink of '@/design-system/link', or a facility of src/platform.",
  },
  {
    name: '@shopify/flash-list',
    importNames: ['FlashList'],
    message: "Use RecyclingList of '@/design-system/recycling-list'.",
  },
];

const DEVICE_KIND = {
  name: '@/platform/system/device',
  importNames: ['IS_TABLET'],
  message: "It does not follow a browser's window. Lay out by useIsTablet.",
};

const ENGINE_HOOK = {
  name: 'react-native-unistyles',
  importNames: ['useUnistyles'],
  message: "It forces a layout in the browser on every render. Use useTheme of '@/design-system/theme'.",
};

const RAW_HOOKS = {
  name: '@apollo/client/react',
  importNames: ['useMutation', 'useQuery'],
  message:
    "Save with useSave of '@/features/common/saving'. Ask with useQuery of '@/services/network', which renews old answers.",
};

const PLATFORM_PACKAGES = {
  group: [
    '@amplitude/*',
    '@iterable/*',
    '@preeternal/*',
    '@react-native-community/netinfo',
    '@react-native-firebase/*',
    '@react-native-google-signin/*',
    '@rudderstack/*',
    '@sentry/*',
    'expo-application',
    'expo-blur',
    'expo-clipboard',
    'expo-crypto',
    'expo-device',
    'expo-location',
    'expo-screen-orientation',
    'expo-secure-store',
    'expo-splash-screen',
    'expo-store-review',
    'leaflet',
    'react-native-google-mobile-ads',
    'react-native-keyboard-controller',
    'react-native-maps',
    'react-native-mmkv',
    'react-native-webview',
  ],
  allowTypeImports: true,
  message: 'This package needs another form in the browser. Use its facility in src/platform, or add one.',
};

/** Types, Jest and Chromium know these. The phone's engine does not. */
const NOT_IN_HERMES = [
  { property: 'toSorted', instead: '[...list].sort()' },
  { object: 'Object', property: 'groupBy', instead: 'a loop over a Map' },
  { object: 'Map', property: 'groupBy', instead: 'a loop over a Map' },
  { object: 'Array', property: 'fromAsync', instead: 'Promise.all' },
  { object: 'RegExp', property: 'escape', instead: 'includes or indexOf' },
  { property: 'throwIfAborted', instead: 'signal.aborted' },
  ...['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'Segmenter'].map((property) => ({
    object: 'Intl',
    property,
    instead: 'a formatter of src/utils',
  })),
].map(({ instead, ...name }) => ({ ...name, message: `Hermes lacks it: use ${instead}.` }));

const ITERATOR_HELPERS = 'map|filter|flatMap|reduce|forEach|some|every|find|take|drop|toArray';

const FAILS_ON_A_PHONE = [
  {
    selector: `MemberExpression[property.name=/^(${ITERATOR_HELPERS})$/] > CallExpression.object[callee.property.name=/^(keys|values|entries|matchAll)$/][callee.object.name!='Object']`,
    message: 'Hermes has no iterator helpers: spread the iterator into a list first.',
  },
  { selector: 'Literal[regex.flags=/v/]', message: 'Hermes lacks the flag v: use u.' },
  {
    selector: 'Property[key.name=/^font(Weight|Style)$/]',
    message: 'Android answers this with the system font. Choose a fontFamily of Text, or use ItalicText.',
  },
];

const restrictImports = (paths, patterns) => ({
  '@typescript-eslint/no-restricted-imports': ['error', { paths, patterns }],
});

export default tseslint.config(
  { ignores: ['dist', '.cache', '.expo', 'android', '**/*.generated.ts', 'expo-env.d.ts'] },
  { linterOptions: { noInlineConfig: true } },
  tseslint.configs.recommended,
  {
    rules: {
      eqeqeq: ['error', 'smart'],
      // Screens and outside services are required late on purpose.
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'always' }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    rules: {
      '@typescript-eslint/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/switch-exhaustiveness-check': [
        'error',
        { considerDefaultExhaustiveForUnions: true },
      ],
    },
  },
  {
    files: ['src/**'],
    plugins: { 'react-hooks': reactHooks },
    rules: {
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector: "MemberExpression[object.name='console']",
          message: "Log through the logger of '@/utils/logger'.",
        },
        {
          selector:
            "JSXAttribute[name.name=/Press$/] ArrowFunctionExpression > UnaryExpression[operator='void']",
          message:
            'Return the promise: until it settles, the control ignores further presses. The prop is `() => unknown`.',
        },
        {
          selector: "CallExpression[callee.property.name='mutate']",
          message: "Use send of '@/services/network': it rejects when the server refuses.",
        },
        {
          selector: "UnaryExpression[operator='void'] CallExpression[callee.name='send']",
          message: "Nobody would hear of a refusal. Use useSave of '@/features/common/saving', or catch it.",
        },
        {
          selector:
            'ExportNamedDeclaration > VariableDeclaration > VariableDeclarator[id.type!="Identifier"]',
          message:
            "Export each name on its own: the browser build's tree shaking loses destructured exports.",
        },
        {
          selector:
            "CallExpression[callee.object.name='StyleSheet'] :matches(MemberExpression[property.name='isDark'], ObjectPattern > Property[key.name='isDark'])",
          message:
            'The browser does not work a style sheet out again when the theme changes. Use a colour token with a dark value, or read isDark from useTheme() and pass it to a style function.',
        },
        ...FAILS_ON_A_PHONE,
        { selector: 'ExportDefaultDeclaration', message: 'Export by name, so that it can be searched for.' },
      ],
      ...restrictImports(
        [...WHOLE_SETS, ...UNGUARDED_PRESSES, RAW_TOOLKIT, RAW_HOOKS, DEVICE_KIND, ENGINE_HOOK],
        [PLATFORM_PACKAGES],
      ),
    },
  },
  {
    files: ['src/**'],
    ignores: ['**/*.web.ts', '**/*.web.tsx', '**/*.test.ts', '**/*.test.tsx'],
    rules: {
      'no-restricted-properties': ['error', ...NOT_IN_HERMES],
      'no-restricted-globals': [
        'error',
        { name: 'crypto', message: "Hermes lacks it: use '@/platform/system/crypto'." },
        { name: 'FinalizationRegistry', message: 'Hermes lacks it: release things by hand.' },
      ],
    },
  },
  {
    files: ['src/design-system/**'],
    rules: restrictImports([...WHOLE_SETS, ...UNGUARDED_PRESSES, DEVICE_KIND], [PLATFORM_PACKAGES]),
  },
  {
    files: ['src/design-system/{pressable,recycling-list}/**'],
    rules: restrictImports(WHOLE_SETS, [PLATFORM_PACKAGES]),
  },
  { files: ['src/services/network/**'], rules: restrictImports(WHOLE_SETS, [PLATFORM_PACKAGES]) },
  { files: ['src/platform/**'], rules: restrictImports(WHOLE_SETS, []) },
  { files: ['src/utils/logger/**', '**/*.d.ts'], rules: { 'no-restricted-syntax': 'off' } },
  {
    files: ['**/*.test.ts', '**/*.test.tsx', 'flows/**', 'test/**'],
    rules: { '@typescript-eslint/no-non-null-assertion': 'off', ...restrictImports(WHOLE_SETS, []) },
  },
);
