import hooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

const features = [
  ...['login', 'sendmoney', 'payment', 'recipients', 'accounts', 'transactions', 'receipts'],
  ...['onboarding', 'credentials', 'profile', 'kyc', 'engagement'],
];

/** Imports point one way: features use chrome, ui and core; chrome uses ui and core; ui uses core. */
const mayNotImport = (files, folders, ignores = []) => ({
  files,
  ignores,
  rules: {
    'no-restricted-imports': [
      'error',
      {
        patterns: folders.map((folder) => ({
          group: [`#/${folder}/*`],
          message: 'Imports point one way: features, chrome, ui, core.',
        })),
      },
    ],
  },
});

export default tseslint.config(
  { ignores: ['dist', 'dist-phone', 'android', 'ios', '.expo', '*.config.js'] },
  ...tseslint.configs.strict,
  { ...hooks.configs.flat.recommended, files: ['src/**'] },
  {
    rules: {
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      '@typescript-eslint/no-empty-function': 'off',
      '@typescript-eslint/no-invalid-void-type': 'off',
    },
  },
  mayNotImport(['src/ui/**'], ['chrome', ...features]),
  mayNotImport(['src/chrome/**'], features),
  // The root draws the toast in the app's font; the navigators draw menus and name the pages.
  mayNotImport(['src/core/**'], ['chrome', ...features], ['src/core/navigation/**']),
);
