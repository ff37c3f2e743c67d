/*
 * Stands in for the attribution plugin where there is no phone. Operations of the SDK log a line,
 * and those that ask something also answer with a fixed value. The configuration and record
 * classes take the calls of the builders and ignore them, so the service runs through its usual
 * code.
 */
import { log } from '../base/log';
import type { AttributionPlugin, AttributionSdk } from '../native-host';

const say = (operation: string) => log(`[ADJUST MOCK] ${operation} operation successful`);
/**
 * Returns a function that ignores its arguments, so it fits operations of any signature.
 */
const accept = (operation: string) => () => say(operation);
/**
 * The first call fixes the name and the answer; the function it returns takes the callback of the
 * SDK and calls it before returning, so these answers arrive synchronously.
 */
const answerWith =
  <Answer>(operation: string, answer: Answer) =>
  (done: (answer: Answer) => void) => {
    say(operation);
    done(answer);
  };

/**
 * Become an attribution in which each field holds its own name, as in `{ adid: 'adid' }`.
 */
const names = ['adgroup', 'adid', 'campaign', 'clickLabel', 'creative', 'network', 'trackerName', 'trackerToken'];

/**
 * Nothing is remembered: `isEnabled` answers true even after `setEnabled(false)`. The
 * authorization answers 0, which the service turns into the first name of its status list.
 */
const sdk: AttributionSdk = {
  create: accept('create'),
  addSessionCallbackParameter: accept('addSessionCallbackParameter'),
  addSessionPartnerParameter: accept('addSessionPartnerParameter'),
  removeSessionCallbackParameter: accept('removeSessionCallbackParameter'),
  resetSessionPartnerParameters: accept('resetSessionPartnerParameters'),
  appWillOpenUrl: accept('appWillOpenUrl'),
  trackEvent: accept('trackEvent'),
  trackAppStoreSubscription: accept('trackAppStoreSubscription'),
  trackPlayStoreSubscription: accept('trackPlayStoreSubscription'),
  setOfflineMode: accept('setOfflineMode'),
  setEnabled: accept('setEnabled'),
  setPushToken: accept('setPushToken'),
  disableThirdPartySharing: accept('disableThirdPartySharing'),
  isEnabled: answerWith('isEnabled', true),
  getIdfa: answerWith('getIdfa', 'idfa'),
  getGoogleAdId: answerWith('getGoogleAdId', 'googleAdId'),
  getAdid: answerWith('getAdid', 'adid'),
  getAttribution: answerWith('getAttribution', Object.fromEntries(names.map((name) => [name, name]))),
  getSdkVersion: answerWith('getSdkVersion', '4.23.0'),
  requestTrackingAuthorization: answerWith('requestTrackingAuthorizationWithCompletionHandler', 0),
};

const ignore = () => undefined;

/**
 * The static names must match the values of `AttributionEnvironment`, because the configuration
 * looks them up here by key.
 */
class MockConfig {
  static readonly EnvironmentProduction = 'production';
  static readonly EnvironmentSandbox = 'sandbox';
  setLogLevel = ignore;
  deactivateAdNetworkHandling = ignore;
  setStartDelay = ignore;
  setEventBuffering = ignore;
  setAppSecret = ignore;
  setSendInBackground = ignore;
  setDefaultTracker = ignore;
  setLaunchDeferredDeeplink = ignore;
  setListener = ignore;
}

/**
 * Used for events and for both kinds of subscription, so it has the methods of all three.
 */
class MockEvent {
  addCallbackParameter = ignore;
  addPartnerParameter = ignore;
  setCallbackId = ignore;
  setTime = ignore;
  setSalesRegion = ignore;
}

/** An attribution account that takes everything and sends nothing. */
export const attributionMock = {
  Config: MockConfig,
  Event: MockEvent,
  AppStoreSubscription: MockEvent,
  PlayStoreSubscription: MockEvent,
  sdk,
} as unknown as AttributionPlugin;
