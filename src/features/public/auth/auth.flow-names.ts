/**
 * Holds the module, flow and step names that the flow class, its pages and its routes share as
 * literals.
 */
export const publicAuth = {
  moduleName: 'public/auth',
  flowName: 'auth',
  steps: {
    login: 'login',
    mfa: 'mfa',
    terms: 'terms',
    returnLogin: 'returnLogin',
    fastLogin: 'fastLogin',
    fastLoginBlocked: 'fastLoginBlocked',
    enterIqama: 'enterIqama',
    downloadVeltraMobile: 'downloadVeltraMobile',
    redirectToSignup: 'redirectToSignup',
    redirectToLogin: 'redirectToLogin',
  },
} as const;
