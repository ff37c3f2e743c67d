/*
 * Supplies the settings of a development build, where the API address can be switched and the
 * playground, label export and error monitoring are on. It exports the same name and type as the
 * customer build, so importers of `environment` work with either.
 */
import type { Environment } from './environment.types';

/**
 * No entry below has the id "dev", so by the rule told at `Environment` the second one, "/api", is
 * the start; moving entries can change that.
 */
export const environment: Environment = {
  name: 'dev',
  production: false,
  apiConfigurable: true,
  apiConfigurations: [
    { id: 'other', description: 'Another address', api: '' },
    { id: 'local', description: 'Stand-in on this machine', api: '/api' },
    { id: 'dev1', description: 'Development 1', api: 'https://dev1.api.orla.example' },
    { id: 'dev2', description: 'Development 2', api: 'https://dev2.api.orla.example' },
    { id: 'sit1', description: 'System integration 1', api: 'https://sit1.api.orla.example' },
    { id: 'sit2', description: 'System integration 2', api: 'https://sit2.api.orla.example' },
    { id: 'qa', description: 'Quality assurance', api: 'https://qa.api.orla.example' },
    { id: 'uat', description: 'User acceptance', api: 'https://uat.api.orla.example' },
    { id: 'prod', description: 'Production', api: 'https://api.orla.example' },
    { id: 'dr', description: 'Disaster recovery', api: 'https://dr.api.orla.example' },
  ],
  playground: true,
  allowExportLabels: true,
  errorMonitoring: true,
};
