/** The answer of a device operation. A failed operation ends its stream with a `FeatureError` instead. */
export interface FeatureResult<Data = unknown> {
  /** "200"; a few operations answer without a code. */
  code?: string;
  /** What the plugin answered. */
  data: Data;
  message?: unknown;
  operation: string;
}

/** What ends the stream of a failed device operation. */
export interface FeatureError {
  /** "500" when the plugin failed, "403" when it is missing; a few plugins pass codes of their own. */
  code: string | number;
  /** The plugin's error. */
  data?: unknown;
  message?: unknown;
  /** The operation that failed; "isSupported" when the plugin is missing. */
  operation: string;
}

/** The result of an operation that worked; without a message of its own it repeats the answer there. */
export function successResult<Data>(operation: string, data: Data, message: unknown = data): FeatureResult<Data> {
  return { code: '200', operation, data, message };
}

/** The result of an operation that failed with the error. */
export function failureResult(operation: string, error: unknown): FeatureError {
  return { code: '500', operation, data: error, message: error };
}

/** The result of an operation whose plugin is missing. */
export const notSupported = (): FeatureError => ({
  code: '403',
  operation: 'isSupported',
  message: 'Feature is not supported',
});

/** The error as a failed result; one that is a failed result already stays as it is. */
export function asFeatureError(operation: string, error: unknown): FeatureError {
  return isFeatureError(error) ? error : failureResult(operation, error);
}

/** Whether the value is the failed result of a device operation. */
export function isFeatureError(value: unknown): value is FeatureError {
  const { code, operation } = Object(value) as Partial<FeatureError>;
  return typeof operation === 'string' && code !== undefined && code !== '200' && code !== 0;
}
