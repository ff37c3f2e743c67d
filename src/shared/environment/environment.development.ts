import type { Environment } from './environment.types';

export const environment: Environment = {
  name: 'dev',
  production: false,
  apiConfigurable: true,
  playground: true,
  allowExportLabels: true,
  errorMonitoring: true,
};
