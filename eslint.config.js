import angular from 'angular-eslint';
import boundaries from 'eslint-plugin-boundaries';
import prettier from 'eslint-config-prettier';
import tseslint from 'typescript-eslint';

/** Which kind each file is; the first pattern that fits a folder names its element. */
const elements = [
  { type: 'core', pattern: 'src/core/*' },
  { type: 'native', pattern: 'src/native' },
  { type: 'kit', pattern: 'src/kit/*' },
  { type: 'api', pattern: 'src/api' },
  { type: 'app', pattern: 'src/app' },
  { type: 'shared', pattern: 'src/shared' },
  { type: 'feature', pattern: 'src/features/*', capture: ['name'] },
];

const files = [
  { category: 'page', pattern: 'src/features/**/pages/**' },
  { category: 'flow', pattern: 'src/features/**/*.flow.ts' },
  { category: 'public-face', pattern: 'src/features/**/*.{facade,api,flow-names,flows,routes,slots,types}.ts' },
  { category: 'private-facade', pattern: 'src/features/!(public|playground)/**/*.facade.ts' },
  // The private shell and what belongs to it load after the login.
  { category: 'start', pattern: 'src/{main.ts,app/!(private)/**,app/*.ts}' },
  { category: 'test', pattern: 'src/**/{*.spec.ts,testing/**}' },
];

export default tseslint.config(
  { ignores: ['dist', '.angular', 'node_modules', 'test-results', 'playwright-report', 'public'] },
  {
    files: ['**/*.ts'],
    extends: [...tseslint.configs.recommended, ...tseslint.configs.stylistic, prettier],
    rules: {
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/no-empty-function': 'off',
      '@typescript-eslint/consistent-type-definitions': 'off',
      '@typescript-eslint/class-literal-property-style': 'off',
    },
  },
  {
    files: ['src/**/*.ts'],
    extends: [...angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    plugins: { boundaries },
    settings: {
      'import/resolver': { typescript: { alwaysTryTypes: true, project: ['tsconfig.app.json', 'tsconfig.spec.json'] } },
      'boundaries/elements': elements,
      'boundaries/files': files,
    },
    rules: {
      '@angular-eslint/prefer-on-push-component-change-detection': 'error',
      '@angular-eslint/component-selector': ['error', { type: 'element', prefix: ['app', 'qui'], style: 'kebab-case' }],
      '@angular-eslint/directive-selector': 'off',
      'boundaries/dependencies': [
        'error',
        {
          default: 'allow',
          checkInternals: true,
          policies: [
            {
              from: { element: { type: ['core', 'native'] } },
              disallow: { to: { element: { type: ['api', 'app', 'shared', 'feature'] } } },
              message: 'The engines and the device services know no feature: let the feature call them.',
            },
            {
              // The busy indicator, notices and pipes stand above the kit and the records.
              from: { file: { path: 'src/core/ui/**' } },
              allow: { to: { element: { type: 'api' } } },
            },
            {
              from: { element: { type: 'kit' } },
              disallow: { to: { element: { type: ['api', 'app', 'shared', 'feature'] } } },
              message: 'The kit knows no banking: take the value through an input.',
            },
            {
              from: { file: { categories: 'flow' } },
              disallow: { to: { file: { categories: 'page' } } },
              message: 'A flow must not pull its pages in: name the step instead.',
            },
            {
              from: { element: { type: 'feature' } },
              disallow: {
                to: { element: { type: 'feature', captured: { name: '!{{ from.element.captured.name }}' } } },
              },
              message: 'A feature reaches another one through its facade, REST services and flow names only.',
            },
            {
              from: { element: { type: 'feature' } },
              allow: { to: { file: { categories: 'public-face' } } },
            },
            {
              from: { file: { categories: 'start' } },
              disallow: { to: { file: { categories: 'private-facade' } } },
              message: 'What loads at the start must stay light: the private area brings its facades along later.',
            },
            {
              from: { element: { type: 'shared' } },
              disallow: { to: { file: { categories: 'page' } } },
              message: 'Shared parts know no screens: take what differs through an input.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['**/*.spec.ts', '**/testing/**/*.ts', 'e2e/**/*.ts'],
    rules: { '@typescript-eslint/no-explicit-any': 'off', '@typescript-eslint/no-non-null-assertion': 'off' },
  },
);
