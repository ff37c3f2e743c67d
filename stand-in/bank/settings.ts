import { remembered } from './state.ts';

export interface BankSettings extends Record<string, unknown> {
  /** "fixed": the code is 1234 (soft token 123456), so that a newcomer gets in. */
  codes: 'fixed' | 'random';
  /**
   * "texts": a label for every text of the app. "keys": each of them answers its own key, so that a test finds a control
   * in any language. "few": none for the texts of features, so that a table which the app failed to load shows.
   */
  labels: 'texts' | 'keys' | 'few';
  /** Lets the next login in without a code, whoever it is. */
  skipNextLoginCode: boolean;
  /** Members that overlay the application info. */
  application: Record<string, unknown>;
}

export const settings = remembered<BankSettings>(() => ({
  codes: 'fixed',
  labels: 'texts',
  skipNextLoginCode: false,
  application: {},
}));

/** A switch of one area, which tests set by name: `const isTrading = setting('goldTrading', true)`. */
export function setting<T>(name: string, atStart: T): () => T {
  return () => (settings()[name] as T | undefined) ?? atStart;
}
