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

const ENGINE_HOOK = {
  name: 'react-native-unistyles',
  importNames: ['useUnistyles'],
  message: "It forces a layout in the browser on every render. Use useTheme of '@/design-system/theme'.",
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
    'expo-mail-composer',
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
      '@typescript-eslint/no-non-null-assertion': 'error',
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
        { selector: 'ExportDefaultDeclaration', message: 'Export by name, so that it can be searched for.' },
      ],
      ...restrictImports([...WHOLE_SETS, RAW_TOOLKIT, ENGINE_HOOK], [PLATFORM_PACKAGES]),
    },
  },
  { files: ['src/design-system/**'], rules: restrictImports(WHOLE_SETS, [PLATFORM_PACKAGES]) },
  { files: ['src/platform/**'], rules: restrictImports(WHOLE_SETS, []) },
  { files: ['src/utils/logger/**', '**/*.d.ts'], rules: { 'no-restricted-syntax': 'off' } },
  {
    files: ['**/*.test.ts', '**/*.test.tsx', 'flows/**', 'test/**'],
    rules: { '@typescript-eslint/no-non-null-assertion': 'off', ...restrictImports(WHOLE_SETS, []) },
  },
);
