export const publicAuth = {
  moduleName: 'public/auth',
  flowName: 'auth',
  steps: {
    login: 'login',
  },
} as const;
