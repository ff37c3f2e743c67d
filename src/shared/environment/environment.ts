import type { Environment } from './environment.types';

/** The build for customers; `ng serve` takes `environment.development` instead. */
export const environment: Environment = {
  name: 'prod',
  production: true,
  apiConfigurable: false,
  apiConfigurations: [],
  playground: false,
  allowExportLabels: false,
  errorMonitoring: false,
};
