/**
 * Names the reset-password flow and its single step, reset.
 */
export const resetPassword = {
  moduleName: 'public/resetPassword',
  flowName: 'resetPassword',
  steps: { reset: 'reset' },
} as const;
