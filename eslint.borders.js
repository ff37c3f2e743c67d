/** The floors of `src`, by folder. The first pattern that fits names a file's floor. */
export const elements = [
  { type: 'ui', pattern: 'src/core/ui' },
  { type: 'engine', pattern: 'src/core/*' },
  { type: 'native', pattern: 'src/native' },
  { type: 'kit', pattern: 'src/kit' },
  { type: 'records', pattern: 'src/api' },
  { type: 'shared', pattern: 'src/shared' },
  { type: 'feature', pattern: 'src/features/*', capture: ['name'] },
  { type: 'app', pattern: 'src/app' },
];

/** What a file is, by its name. */
export const files = [
  { category: 'face', pattern: 'src/features/**/*.{facade,api,flow-names,options,types,tab}.ts' },
  { category: 'list', pattern: 'src/features/**/*.{area,journey}.ts' },
  { category: 'test', pattern: 'src/**/{*.spec.ts,testing/**}' },
];

const floor = (from, ...to) => ({
  from: { element: { type: from } },
  allow: { to: { element: { type: [from, ...to] } } },
});
const below = ['engine', 'native', 'kit', 'records', 'ui'];

/** An import that no line allows is refused. */
export const policies = [
  // Flows, requests and stores know neither the look nor the bank.
  floor('engine'),
  // Records are plain data.
  floor('records', 'engine'),
  // The device services and the kit know no banking; they meet at the platform and its storage.
  floor('native', 'engine', 'kit'),
  floor('kit', 'engine', 'native'),
  // Notices and pipes show records with the kit.
  floor('ui', ...below),
  // What features share knows none of them.
  floor('shared', ...below),
  // A feature uses what lies below it, its own files, and the face of the others: never their screens.
  { from: { element: { type: 'feature' } }, allow: { to: { element: { type: [...below, 'shared'] } } } },
  {
    from: { element: { type: 'feature' } },
    allow: { to: { element: { type: 'feature', captured: { name: '{{ from.element.captured.name }}' } } } },
  },
  { from: { element: { type: ['feature', 'app'] } }, allow: { to: { file: { categories: 'face' } } } },
  // The root lists the journeys, and nothing imports the root.
  floor('app', ...below, 'shared'),
  { from: { element: { type: 'app' } }, allow: { to: { file: { categories: 'list' } } } },
  // Test helpers stay out of the app; a test may put any parts together.
  { disallow: { to: { file: { categories: 'test' } } }, message: 'Only tests may import from testing/.' },
  { from: { file: { categories: 'test' } }, allow: { to: { file: { path: 'src/**' } } } },
];

const restrict = (files, ...patterns) => ({
  files,
  ignores: ['**/*.spec.ts', '**/testing/**'],
  rules: { 'no-restricted-imports': ['error', { patterns }] },
});

/** What a kind of file may not import, whatever its floor allows. */
export const restrictions = [
  restrict(['src/**/*.flow.ts'], {
    regex: '/pages/|\\.component$',
    message: 'A flow must not pull its pages in: name the step instead.',
  }),
  restrict(['src/**/*.{area,journey,flow-names}.ts'], {
    regex: '^(?!#core/flows/journey$|#shared/links/app-link$|.*\\.(journey|flow-names)$)',
    message: 'Lists of journeys load early and must stay light: fetch everything else with import().',
  }),
  restrict(
    ['src/features/**/pages/**/*.ts', 'src/{features,shared}/**/*.component.ts'],
    { regex: '^@angular/router$', message: 'A screen never navigates: send an event to its flow.' },
    {
      regex: '\\.api$|^#core/http/(connection|oauth-connection|rest-api)$',
      message: 'A screen sends no request itself: ask its facade.',
    },
  ),
];
