/** An address of the bank's API that a tester can choose. */
export interface ApiConfiguration {
  readonly id: string;
  readonly description: string;
  /** Empty: the tester types it. */
  readonly api: string;
}

/** Which build this is, and which aids for developers and testers it carries. */
export interface Environment {
  /** "sit" and "qa" show a few extra controls. */
  readonly name: string;
  readonly production: boolean;
  /** Whether the app can be pointed at another API. */
  readonly apiConfigurable: boolean;
  /**
   * The addresses to choose from. An environment starts with the one of its name, or else with the second. The build
   * for customers names none: it would tell everybody where the bank's test systems are.
   */
  readonly apiConfigurations: readonly ApiConfiguration[];
  /** Whether the component showcase can be opened. */
  readonly playground: boolean;
  readonly allowExportLabels: boolean;
  /** Whether errors are kept on the device for the configuration panel. */
  readonly errorMonitoring: boolean;
}

export const SIT_ENVIRONMENT = 'sit';
export const QA_ENVIROMENT = 'qa';
