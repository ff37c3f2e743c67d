/** Which build this is, and which aids for developers and testers it carries. */
export interface Environment {
  /** "sit" and "qa" show a few extra controls. */
  readonly name: string;
  readonly production: boolean;
  /** Whether the app can be pointed at another API. */
  readonly apiConfigurable: boolean;
  /** Whether the component showcase can be opened. */
  readonly playground: boolean;
  readonly allowExportLabels: boolean;
  /** Whether errors are kept on the device for the configuration panel. */
  readonly errorMonitoring: boolean;
}

export const SIT_ENVIRONMENT = 'sit';
export const QA_ENVIROMENT = 'qa';
