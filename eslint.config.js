const expo = require('eslint-config-expo/flat');
const globals = require('globals');

/** An import stays in its room or leads down this list. `navigation` also holds the navigators, which know screens. */
const rooms = [
  'startup',
  'features',
  'components',
  'navigation',
  'notices',
  'services',
  'store',
  'platform',
  'constants',
];

const upwardImports = rooms
  .filter((room) => room !== 'navigation')
  .map((room) => ({
    target: `./src/app/${room}/**/!(*.test).{ts,tsx}`,
    from: rooms.slice(0, rooms.indexOf(room)).map((higher) => `./src/app/${higher}/**`),
  }))
  .filter(({ from }) => from.length > 0);

module.exports = [
  { ignores: ['node_modules', 'dist', 'build', 'android', 'ios', 'test-results', '.expo'] },
  ...expo,
  {
    rules: {
      'import/no-cycle': 'error',
      'import/no-restricted-paths': ['error', { zones: upwardImports, basePath: __dirname }],
      'import/order': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'no-console': 'error',
      'react/display-name': 'off',
    },
    settings: {
      'import/resolver': { typescript: { project: './tsconfig.json' }, node: true },
    },
  },
  {
    files: ['demo-centre/**', 'scripts/**', 'assets/**/*.{js,mjs}', 'e2e/**', '*.config.*'],
    languageOptions: { globals: globals.node },
    rules: { 'no-console': 'off' },
  },
  {
    // Playwright calls the function that hands a fixture over `use`, and names its fixtures by destructuring.
    files: ['e2e/support/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off' },
  },
];
