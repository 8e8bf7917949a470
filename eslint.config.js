const expo = require('eslint-config-expo/flat');
const globals = require('globals');

/** An import stays in its room or leads down this list. */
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

/** Files that tie the rooms together: the navigators know the screens, and links start what features do. */
const tying = ['navigators', 'deepLinks'].map((folder) => `./src/app/navigation/${folder}/**`);

const filesOf = (room) =>
  room === 'navigation' ? ['./src/app/navigation/!(*.test).{ts,tsx}'] : [`./src/app/${room}/**/!(*.test).{ts,tsx}`];

const upwardImports = rooms
  .map((room) => ({
    target: filesOf(room),
    from: [
      ...rooms.slice(0, rooms.indexOf(room)).map((higher) => `./src/app/${higher}/**`),
      ...(room === 'startup' ? [] : tying),
    ],
  }))
  .filter(({ from }) => from.length > 0);

/** A promise that nobody waits for hides its failure. To see them takes the types of everything, and a minute. */
const waitedFor = {
  files: ['{src,e2e}/**/*.{ts,tsx}'],
  languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: __dirname } },
  rules: { '@typescript-eslint/no-floating-promises': 'error' },
};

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
      // It also reports state that is set when an awaited answer arrives.
      'react-hooks/set-state-in-effect': 'off',
    },
    settings: {
      'import/resolver': { typescript: { project: './tsconfig.json' }, node: true },
    },
  },
  ...(process.env.CI ? [waitedFor] : []),
  {
    // What a finger hits, and how it looks while pressed, is decided in one place.
    files: ['src/app/**/*.tsx'],
    ignores: ['src/app/components/buttons/PressArea.tsx'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: ['TouchableOpacity', 'TouchableWithoutFeedback'],
          message: 'Build on @/components/buttons/PressArea.',
        },
      ],
    },
  },
  { files: ['src/app/platform/reportFailure.ts'], rules: { 'no-console': 'off' } },
  {
    files: ['demo-centre/**', 'scripts/**', 'assets/**/*.{js,mjs}', 'e2e/**', '*.config.*'],
    languageOptions: { globals: globals.node },
    rules: { 'no-console': 'off' },
  },
  { files: ['**/*.test.js'], languageOptions: { globals: globals.jest } },
  {
    // Playwright calls the function that hands a fixture over `use`, and names its fixtures by destructuring.
    files: ['e2e/support/**'],
    rules: { 'react-hooks/rules-of-hooks': 'off', 'no-empty-pattern': 'off' },
  },
];
