/*
 * Turns on every aid for developers that the production build leaves off, under the name `dev`.
 */
import type { Environment } from './environment';

export const environment: Environment = {
  name: 'dev',
  production: false,
  apiConfigurable: true,
  playground: true,
  allowExportLabels: true,
  errorMonitoring: true,
};

export const SIT_ENVIRONMENT = 'sit';
export const QA_ENVIROMENT = 'qa';
