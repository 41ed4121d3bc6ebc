/*
 * Puts together the lint rules: strict TypeScript checks with a few exceptions, React's rules for
 * hooks, a ban on unawaited promises, and limits on what the browser app may use. The rules about
 * the direction of imports are generated from the two lists below. Later entries override earlier
 * ones for the same file and rule, so the order of the entries matters.
 */
import hooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/**
 * These folders form one layer, so they may import from each other. A feature folder missing here
 * gets no import rule of its own, and the layers below it could import it unnoticed.
 */
const features = [
  ...['login', 'sendmoney', 'payment', 'recipients', 'accounts', 'transactions', 'receipts'],
  ...['onboarding', 'credentials', 'profile', 'kyc', 'engagement'],
];

/**
 * The order is the rule: a folder may import from layers to its right, not from those to its left.
 */
const layers = ['app', 'features', 'chrome', 'ui', 'core'];
const foldersOf = (layer) => (layer === 'features' ? features : [layer]);

/** Imports go one way: each layer may use only those after it. Tests may also use `app`. */
const oneWay = layers.slice(1).flatMap((layer, place) => {
  // `slice(1)` has dropped `app`, so `place` is one behind the layer's position in `layers`. For
  // `ui`, `place` is 2 and this gives `app`, `features` and `chrome`.
  const above = layers.slice(0, place + 1);
  const rule = (folders) => [
    'error',
    {
      patterns: folders.map((folder) => ({
        regex: `^#/${folder}/`,
        message: `Imports point one way: ${layers.join(', ')}.`,
      })),
    },
  ];
  const files = foldersOf(layer).map((folder) => `src/${folder}/**`);
  const tests = files.flatMap((path) => [`${path}/*.test.ts?(x)`, `${path}/*ForTests.ts?(x)`]);
  // Test files match both entries, and the second replaces the first for them. Its list lacks
  // `app`: a test in `ui` may import `app`, but still not `features` or `chrome`.
  return [
    { files, rules: { 'no-restricted-imports': rule(above.flatMap(foldersOf)) } },
    {
      files: tests,
      rules: { 'no-restricted-imports': rule(above.slice(1).flatMap(foldersOf)) },
    },
  ];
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
      // Features use empty interfaces to add the fields of a type to the app context.
      '@typescript-eslint/no-empty-object-type': [
        'error',
        { allowInterfaces: 'with-single-extends' },
      ],
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: { parserOptions: { projectService: true } },
    // A promise that nobody awaits must be marked with `void`; in a test, it would prove nothing.
    rules: {
      '@typescript-eslint/no-floating-promises': [
        'error',
        { allowForKnownSafeCalls: [{ from: 'package', name: 'test', package: 'node:test' }] },
      ],
    },
  },
  {
    files: ['src/**'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'MemberExpression[object.name=Animated][property.name!=/^(Value|timing|parallel|sequence|loop|View|Text|Image)$/]',
          message: 'The browser has only what `src/ui/animated.tsx` has: add it there first.',
        },
        {
          selector:
            'ImportDeclaration[source.value=/^@react-navigation/] > ImportSpecifier[imported.name=/^(Link$|useLink|useFocusEffect|useScrollToTop|useRoutePath|TabActions|TabRouter|DrawerRouter|createStatic|getStateFromPath|getPathFromState)/]',
          message: 'The browser app leaves this out: see `unusedInBrowser` in `metro.config.js`.',
        },
      ],
    },
  },
  ...oneWay,
);
