/**
 * Names the statements flow and its one step, with literal types through as const.
 */
export const privateEStatements = {
  moduleName: 'private/eStatements',
  flowName: 'eStatements',
  steps: { eStatements: 'eStatements' },
} as const;
