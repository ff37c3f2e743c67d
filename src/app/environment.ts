/** Which build this is and which aids for developers it carries. `ng serve` takes `environment.development` instead. */
export const environment: Environment = {
  name: 'prod',
  production: true,
  apiConfigurable: false,
  playground: false,
  allowExportLabels: false,
  errorMonitoring: false,
};

export interface Environment {
  /** "sit" and "qa" show a few extra controls for testers. */
  readonly name: string;
  readonly production: boolean;
  /** Whether a tester may point the app at another API. */
  readonly apiConfigurable: boolean;
  /** Whether the component showcase can be opened. */
  readonly playground: boolean;
  readonly allowExportLabels: boolean;
  /** Whether errors are kept on the device for the configuration panel. */
  readonly errorMonitoring: boolean;
}

export const SIT_ENVIRONMENT = 'sit';
export const QA_ENVIROMENT = 'qa';
