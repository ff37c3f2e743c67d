/*
 * Lints the TypeScript and the templates through one list of blocks, each bound to its file
 * patterns. General TypeScript rules come first, then Angular's rules with the borders inside
 * `src`, then bans for narrower sets of files, and last what tests may do more freely. The tables
 * of eslint.borders.js enter in two ways: `elements`, `files` and `policies` feed the boundaries
 * plugin, while `restrictions` holds finished blocks that are spread into the list.
 */
import angular from 'angular-eslint';
import boundaries from 'eslint-plugin-boundaries';
import prettier from 'eslint-config-prettier';
import importSort from 'eslint-plugin-simple-import-sort';
import tseslint from 'typescript-eslint';

import { elements, files, policies, restrictions } from './eslint.borders.js';

/**
 * Order counts: when two blocks set the same rule for a file, the options of the later one replace
 * the earlier ones and are not merged. With `default: 'disallow'` an import needs a policy that
 * allows it, and `checkInternals` asks this even within one element, which is why `floor` lists
 * `from` among its own targets. `processInlineTemplates` hands templates written inside a
 * component to the block for `*.html`. The syntax ban catches both `http.post(...)` and `const {
 * post } = http`.
 */
export default tseslint.config(
  { ignores: ['dist', '.angular', 'node_modules', 'test-results', 'playwright-report', 'public'] },
  {
    files: ['**/*.ts'],
    extends: [...tseslint.configs.recommended, ...tseslint.configs.stylistic, prettier],
    plugins: { 'import-sort': importSort },
    rules: {
      'import-sort/imports': ['error', { groups: [['^\\u0000'], ['^node:'], ['^@?\\w'], ['^#'], ['^\\.']] }],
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
          default: 'disallow',
          checkInternals: true,
          message: 'This import crosses a border: see eslint.borders.js.',
          policies,
        },
      ],
    },
  },
  ...restrictions,
  {
    files: ['src/{app,features,shared}/**/*.ts'],
    ignores: ['**/*.spec.ts', '**/testing/**'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: [
            'CallExpression > MemberExpression.callee[property.name=/^(post|patch)$/]',
            'ObjectPattern > Property[key.name=/^(post|patch)$/]',
          ].join(', '),
          message: 'Only TransactionalUtil posts and patches a resource of two phases: use run, confirm or withdraw.',
        },
      ],
    },
  },
  {
    files: ['e2e/**/*.spec.ts'],
    ignores: ['e2e/stand-in*'], // they open no page
    rules: {
      'no-restricted-properties': [
        'error',
        { property: 'waitForTimeout', message: 'Wait for what is seen, or use `settle`.' },
      ],
      'no-restricted-imports': [
        'error',
        { name: '@playwright/test', importNames: ['test'], message: 'Take the guarded `test` of ./bank.' },
      ],
    },
  },
  {
    files: ['src/**/*.html'],
    extends: [...angular.configs.templateRecommended, ...angular.configs.templateAccessibility],
    rules: {
      // `quiPress` gives its element the focus, the role of a button, Enter and Space.
      '@angular-eslint/template/click-events-have-key-events': ['error', { ignoreWithDirectives: ['quiPress'] }],
    },
  },
  {
    files: ['**/*.spec.ts', '**/testing/**/*.ts', 'e2e/**/*.ts'],
    rules: { '@typescript-eslint/no-explicit-any': 'off', '@typescript-eslint/no-non-null-assertion': 'off' },
  },
);
