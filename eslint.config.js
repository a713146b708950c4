const { readdirSync } = require('node:fs');
const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

// From the ground up. A file imports from its own floor or a lower one.
const floors = [
  ['./platform/**'],
  ['./config/**', './utils/**'],
  ['./store/**', './features/*/slices/**'],
  ['./api/**'],
  ['./services/**', './features/*/actions/**'],
  ['./components/**'],
  ['./features/*/!(slices|actions)', './features/*/!(slices|actions)/**'],
  ['./app/**'],
];
const zones = [
  ...floors.slice(0, -1).flatMap((target, floor) => ({ target, from: floors.slice(floor + 1).flat() })),
  // Screens of two features meet by route name only.
  ...readdirSync('features').map((name) => ({
    target: `./features/${name}/**`,
    from: [`./features/!(${name})/!(slices|actions)`, `./features/!(${name})/!(slices|actions)/**`],
  })),
];

/** Names of what must never be printed. */
const PRIVATE =
  '/token|password|secret|otp|^code$|^pan|aadha|bank|account|e?mail|mobile|phone|headers|^body|query|user|partner/i';

module.exports = defineConfig([
  globalIgnores(['dist*/', 'android/', 'ios/', 'public/', 'test-results/', 'playwright-report/']),
  expo,
  {
    settings: { 'import/core-modules': ['app-settings'] },
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'import/no-cycle': 'error',
      'no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: ['Text', 'TextInput'],
          message: "Take it from 'platform/Text', which keeps texts at their design size.",
        },
        {
          name: 'react-native',
          importNames: ['Image', 'ImageBackground'],
          message: "Take 'platform/Image', which bears an address that is none.",
        },
        {
          name: 'react-native',
          importNames: ['Modal'],
          message: "Take 'components/ModalContainer': a modal window of the phone's own covers the toasts.",
        },
        {
          name: 'react-native',
          importNames: ['ActivityIndicator'],
          message: "Take 'platform/Spinner', which has a name for a screen reader.",
        },
      ],
      'no-console': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector: `CallExpression[callee.object.name='log'] Identifier[name=${PRIVATE}]`,
          message: 'This may print a secret or what is known of a person.',
        },
      ],
      '@typescript-eslint/no-explicit-any': 'off',
    },
  },
  // The app prints through one file, which knows what must not be printed.
  { files: ['platform/log.ts', '{sample-backend,scripts,e2e,bench}/**'], rules: { 'no-console': 'off' } },
  { files: ['platform/**', '**/*.test.*'], rules: { 'no-restricted-imports': 'off' } },
  // Playwright reads a fixture's needs from its first parameter, even where it needs nothing.
  { files: ['e2e/**'], rules: { 'no-empty-pattern': 'off', 'react-hooks/rules-of-hooks': 'off' } },
  // A test may look into any room.
  { files: ['**/*.test.*', 'e2e/**', 'sample-backend/**'], rules: { 'import/no-restricted-paths': 'off' } },
  {
    files: ['**/*.test.*', 'jest.setup.js', '**/__mocks__/**'],
    languageOptions: { globals: require('globals').jest },
  },
]);
