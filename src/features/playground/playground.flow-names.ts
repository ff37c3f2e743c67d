/**
 * Keeps the names of the flow and its steps in one place; "as const" preserves them as literal
 * types for the code that uses them.
 */
export const playground = {
  moduleName: 'playground',
  flowName: 'playground',
  steps: { components: 'components', features: 'features', native: 'native' },
} as const;
