import { remembered } from './state.ts';

export interface BankSettings {
  /** "fixed": the code is 1234 (soft token 123456), so that a newcomer gets in. */
  codes: 'fixed' | 'random';
  /** "keys": each label answers its own key, so that a test finds a control in any language. */
  labels: 'texts' | 'keys';
  /** Members that overlay the application info. */
  application: Record<string, unknown>;
}

export const settings = remembered<BankSettings>(() => ({ codes: 'fixed', labels: 'texts', application: {} }));
