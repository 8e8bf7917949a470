const expo = require('eslint-config-expo/flat');
const globals = require('globals');

module.exports = [
  { ignores: ['node_modules', 'dist', 'build', 'android', 'ios', 'test-results', '.expo'] },
  ...expo,
  {
    rules: {
      'import/no-cycle': 'error',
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
