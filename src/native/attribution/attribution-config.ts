/*
 * Describes how a session is configured and translates that into the SDK's configuration object.
 * The names of listener options and result fields are derived from the SDK's event names, in the
 * types and again at run time, so both spellings must stay in step. Changes from the listeners go
 * to the subscriber that the caller hands in.
 */
import type { Subscriber } from 'rxjs';

import type { AttributionPlugin, AttributionSdkConfig, AttributionSdkEventName } from '../native-host';

/** The names of the SDK's environment constants. */
export enum AttributionEnvironment {
  /**
   * The values are keys into the plugin's `Config` class, which holds the real constants, so they
   * must equal its static names.
   */
  EnvironmentProduction = 'EnvironmentProduction',
  EnvironmentSandbox = 'EnvironmentSandbox',
}

/**
 * Event 'attribution' gives the option `setAttributionCallbackListener`.
 */
type ListenerOptions = { [Event in AttributionSdkEventName as `set${Capitalize<Event>}CallbackListener`]?: boolean };
/**
 * The same event gives the result field `attributionCallbackListenerChange`.
 */
type ListenerChanges = { [Event in AttributionSdkEventName as `${Event}CallbackListenerChange`]?: unknown };

/** How a session starts. The listeners asked for answer on the stream of `create`. */
export interface AttributionConfig extends ListenerOptions {
  token: string;
  environment: AttributionEnvironment;
  /**
   * The name of a constant on `Config`, not its value.
   */
  logLevel?: string;
  deactivateSKAdNetworkHandling?: boolean;
  startDelay?: number;
  setEventBufferingEnabled?: boolean;
  setAppSecret?: { secretId: unknown; info1: unknown; info2: unknown; info3: unknown; info4: unknown };
  setSendInBackground?: boolean;
  trackerToken?: string;
  setShouldLaunchDeeplink?: boolean;
}

/** The start of the session, or one call of one listener. */
export interface AttributionSessionResult extends ListenerChanges {
  code: '200';
  operation: 'create';
}

/**
 * The loop below registers listeners from this list. The compiler does not notice an event that is
 * missing here; its option would then have no effect.
 */
const events: AttributionSdkEventName[] = [
  'attribution',
  'eventTrackingSucceeded',
  'eventTrackingFailed',
  'sessionTrackingSucceeded',
  'sessionTrackingFailed',
  'deferredDeeplink',
];

/** Builds the SDK's own configuration. Only what the caller set reaches it. */
export function buildSdkConfig(
  config: AttributionConfig,
  { Config }: AttributionPlugin,
  subscriber: Subscriber<AttributionSessionResult>,
): AttributionSdkConfig {
  const sdkConfig = new Config(config.token, Config[config.environment]);
  const { logLevel, startDelay, setAppSecret: secret, trackerToken } = config;
  if (logLevel) sdkConfig.setLogLevel(Config[logLevel]);
  if (config.deactivateSKAdNetworkHandling) sdkConfig.deactivateAdNetworkHandling();
  // A delay of 0 counts as not set.
  if (startDelay) sdkConfig.setStartDelay(startDelay);
  // Compared with undefined, because false is a choice that has to reach the SDK. A plain truth
  // test would drop it.
  if (config.setEventBufferingEnabled !== undefined) sdkConfig.setEventBuffering(config.setEventBufferingEnabled);
  if (secret) sdkConfig.setAppSecret(secret.secretId, secret.info1, secret.info2, secret.info3, secret.info4);
  if (config.setSendInBackground !== undefined) sdkConfig.setSendInBackground(config.setSendInBackground);
  if (trackerToken) sdkConfig.setDefaultTracker(trackerToken);
  if (config.setShouldLaunchDeeplink !== undefined) sdkConfig.setLaunchDeferredDeeplink(config.setShouldLaunchDeeplink);
  for (const event of events) {
    // Repeats the naming of `ListenerOptions` at run time: 'deferredDeeplink' becomes
    // `setDeferredDeeplinkCallbackListener`. The cast hides a mismatch from the compiler.
    const option = `set${event[0].toUpperCase()}${event.slice(1)}CallbackListener` as keyof ListenerOptions;
    if (config[option]) {
      // May fire many times, and each change becomes one result. After the subscriber has closed,
      // `next` does nothing.
      sdkConfig.setListener(event, (change) =>
        subscriber.next({ code: '200', operation: 'create', [`${event}CallbackListenerChange`]: change }),
      );
    }
  }
  return sdkConfig;
}
