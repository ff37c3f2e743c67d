/**
 * What a native host offers to the app. It places the bridge object in the global object before the app's scripts load,
 * and every plugin before it sends `deviceReadyEvent`. The app looks a plugin up at every call, so a missing one only
 * fails the operations that need it.
 */

/** The global object whose presence tells that the app runs on a device. */
export const bridgeName = 'nativeBridge';
/** Sent to the document when every plugin is in place; a listener that comes later must get it too. */
export const deviceReadyEvent = 'deviceready';
/** Sent to the document when the phone's own back button is pressed. */
export const backButtonEvent = 'backbutton';

export interface NativeBridge {
  platformId: 'android' | 'ios';
  exitApp(): void;
}

/** Where the app looks for each plugin, and what must lie there. */
export interface NativePlugins {
  // Objects of the web view itself, which a host completes where the phone's web view lacks them.
  'navigator.connection': ConnectionPlugin;
  'navigator.geolocation': GeolocationPlugin;
  'navigator.splashScreen': SplashPlugin;
  'navigator.splashscreen': SplashPlugin;
  'screen.orientation': OrientationPlugin;

  'nativePlugins.animatedSplash': AnimatedSplashPlugin;
  'nativePlugins.appLinks': AppLinksPlugin;
  'nativePlugins.appRedirect': AppRedirectPlugin;
  'nativePlugins.attribution': AttributionPlugin;
  'nativePlugins.augmentedReality': AugmentedRealityPlugin;
  'nativePlugins.biometrics': BiometricsPlugin;
  'nativePlugins.camera': CameraPlugin;
  'nativePlugins.clipboard': ClipboardPlugin;
  'nativePlugins.contacts': ContactsPlugin;
  'nativePlugins.cookies': CookiesPlugin;
  'nativePlugins.countryNotifications': CountryNotificationsPlugin;
  'nativePlugins.database': object;
  'nativePlugins.device': DevicePlugin;
  'nativePlugins.fileOpener': FileOpenerPlugin;
  'nativePlugins.files': FilesPlugin;
  'nativePlugins.geofences': object;
  'nativePlugins.homeShortcuts': HomeShortcutsPlugin;
  'nativePlugins.inAppBrowser': InAppBrowserPlugin;
  'nativePlugins.interApp': InterAppPlugin;
  'nativePlugins.iosWebView': IosWebViewPlugin;
  'nativePlugins.localNotifications': LocalNotificationsPlugin;
  'nativePlugins.nativeStorage': NativeStoragePlugin;
  'nativePlugins.passes': PassesPlugin;
  'nativePlugins.permissions': PermissionsPlugin;
  'nativePlugins.push': PushPlugin;
  'nativePlugins.qrScanner': QrScannerPlugin;
  'nativePlugins.richPush': RichPushPlugin;
  'nativePlugins.rootDetection': RootDetectionPlugin;
  'nativePlugins.screenshot': ScreenshotPlugin;
  'nativePlugins.secureStorage': SecureStoragePlugin;
  'nativePlugins.share': SharePlugin;
  'nativePlugins.smsRetriever': SmsRetrieverPlugin;
  'nativePlugins.softToken': SoftTokenPlugin;
  'nativePlugins.softTokenWidget': SoftTokenWidgetPlugin;
  'nativePlugins.statusBar': StatusBarPlugin;
  'nativePlugins.systemBrowser': SystemBrowserPlugin;
  'nativePlugins.voiceShortcuts': VoiceShortcutsPlugin;
  'nativePlugins.wallet': WalletPlugin;
  'nativePlugins.watch': WatchPlugin;
}

/** Most plugin functions answer once, through one of these two callbacks. */
type Done<Answer = void> = (answer: Answer) => void;
type Failed = (error: unknown) => void;
type Options = Readonly<Record<string, unknown>>;

// The phone and its screen

export interface DevicePlugin {
  uuid: string;
  /** Of the operating system. */
  version: string;
  manufacturer: string;
  isVirtual: boolean;
  serial: string;
  bridgeVersion: string;
  model: string;
  platform: string;
}

export interface SplashPlugin {
  show(): void;
  hide(): void;
}

export interface AnimatedSplashPlugin extends SplashPlugin {
  once(argument: unknown): Promise<unknown>;
}

export interface StatusBarPlugin {
  overlayWebView(overlay: boolean): void;
  setBackgroundColor(hexColor: string): void;
  setDefaultStyle(): void;
  setLightContentStyle(): void;
}

/** The names of the W3C Screen Orientation standard, such as "portrait-primary". */
export interface OrientationPlugin {
  readonly type: string;
  lock(type: string): Promise<void>;
  unlock(): void;
}

export interface RootDetectionPlugin {
  /** True on a rooted or jailbroken phone. */
  isRooted(done: Done<boolean>, failed: Failed): void;
}

/** The host also sends "online" and "offline" to the window. */
export interface ConnectionPlugin {
  /** The names of the W3C Network Information standard. */
  readonly type?: string;
}

export interface HomeShortcut {
  type: string;
  title: string;
  subtitle: string;
}

export interface HomeShortcutsPlugin {
  isAvailable(done: Done<boolean>, failed: Failed): void;
  configure(actions: readonly HomeShortcut[], done: Done, failed: Failed): void;
  /** The app puts its receiver here. */
  onHomeIconPressed?: Done<HomeShortcut>;
}

export interface VoiceShortcut {
  /** Such as "transfers"; the same identifier replaces the shortcut. */
  persistentIdentifier: string;
  title: string;
  /** The words that the customer says. */
  suggestedInvocationPhrase?: string;
  /** Comes back with every activation. */
  userInfo: { type: string; data?: { step?: string } };
}

export interface VoiceShortcutsPlugin {
  /** Shows the phone's own page on which the customer confirms the shortcut. */
  add(shortcut: VoiceShortcut, done: Done, failed: Failed): void;
  getAll(done: Done<VoiceShortcut[]>, failed: Failed): void;
  /** One receiver; it also gets the activation that started the app. */
  setActivationListener(receiver?: Done<{ shortcutInfo: VoiceShortcut }>): void;
}

// Login and security

export interface BiometricsPlugin {
  /** Answers "finger" or "face". Errors carry a numeric `code` from -100 to -113. */
  isAvailable(done: Done<string>, failed: Failed): void;
  show(options: Options, done: Done<unknown>, failed: Failed): void;
}

export interface SmsRetrieverPlugin {
  /** Delivers the text of the next message that carries the app's hash. */
  startWatch(received: Done<string>, failed: Failed): void;
  stopWatch(done: Done<unknown>, failed: Failed): void;
}

/** Keeps texts encrypted with a key of the phone's own key store. */
export interface SecureStoragePlugin {
  /** Answers null when nothing is stored. */
  get(key: string, done: Done<string | null>, failed: Failed): void;
  set(key: string, value: string, done: Done, failed: Failed): void;
  remove(key: string, done: Done, failed: Failed): void;
}

export interface SoftTokenAnswer {
  code: number;
  description?: string;
}

export interface SoftTokenConfiguration {
  activeTokens: number;
  supportedMethods: Readonly<Record<string, boolean>>;
  tokenUpdate?: { isUpdating: boolean; newTokenId: string | null };
}

export interface SoftTokenPlugin {
  getConfiguration(done: Done<SoftTokenConfiguration>, failed: Failed): void;
  activate(
    ...call: [
      tokenId: string,
      staticVector: string,
      serialNumber: string,
      activationCode: string,
      tokenPin: string,
      verificationMethod: unknown,
      done: Done<SoftTokenAnswer>,
      failed: Failed,
    ]
  ): void;
  resetPin(tokenId: string, oldPin: string, newPin: string, done: Done<{ value?: unknown }>, failed: Failed): void;
  changeMethod(tokenId: string, tokenPin: string, method: unknown, done: Done, failed: Failed): void;
  responseOnly(tokenId: string, tokenPin: string, method: unknown, done: Done<SoftTokenAnswer>, failed: Failed): void;
  derivationCode(tokenId: string, tokenPin: string, method: unknown, done: Done<SoftTokenAnswer>, failed: Failed): void;
  deactivate(tokenId: string, done: Done, failed: Failed): void;
  deleteStorage(done: Done, failed: Failed): void;
}

/** A tap on the widget calls `widgetMethods.redirectToOTP` of the global object. */
export interface SoftTokenWidgetPlugin {
  start(configuration: Options, done: Done<unknown>, failed: Failed): void;
  enableOtp(done: Done<unknown>, failed: Failed): void;
  disableOtp(done: Done<unknown>, failed: Failed): void;
}

// Files and sharing

export interface FilesPlugin {
  /** The numbers of the kinds of file system. The persistent one must lie in the app's private area. */
  kinds?: { persistent: number };
  requestFileSystem(kind: number, size: number, done: Done<{ root: DeviceFolder }>, failed: Failed): void;
}

export interface DeviceFolder {
  /** The path may have several pieces when nothing is created. */
  getDirectory(path: string, options: { create: boolean }, done: Done<DeviceFolder>, failed: Failed): void;
  getFile(name: string, options: { create: boolean }, done: Done<DeviceFile>, failed: Failed): void;
}

export interface DeviceFile {
  nativeUrl: string;
  createWriter(done: Done<DeviceFileWriter>, failed: Failed): void;
}

export interface DeviceFileWriter {
  /** The bytes become the whole content, also of a file that was longer. */
  write(bytes: Blob, done: Done, failed: Failed): void;
}

export interface ShareOptions {
  /** Native addresses. */
  files?: readonly string[];
  message?: string;
}

export interface ShareReport {
  /** Whether the customer finished the share. */
  completed: boolean;
  app: string;
}

export interface SharePlugin {
  share(options: ShareOptions, done: Done<ShareReport>, failed: Failed): void;
}

export interface FileOpenerPlugin {
  open(nativeUrl: string, mimeType: string, done: Done<unknown>, failed: Failed): void;
}

export interface ScreenshotPlugin {
  uri(options: Options, received: (error: unknown, picture?: { uri: string }) => void): void;
  save(options: Options, received: (error: unknown, picture?: { filePath: string }) => void): void;
}

export interface IosWebViewPlugin {
  /** Makes an address that the web view may load from the path of a file. */
  convertFileSrc(path: string): string;
  modifyHostname(first: string, second: string): void;
  getModifyHostnameData(): unknown;
}

// Browsers and other apps

export interface BrowserWindow {
  show(): void;
  hide(): void;
  close(): void;
  addEventListener(name: string, receiver: Done<{ type: string }>): void;
  removeEventListener(name: string, receiver: Done<{ type: string }>): void;
}

export interface InAppBrowserPlugin {
  /** The target "_system" leaves the app; the options are written name=value,name=value. */
  open(url: string, target: string, options: string): BrowserWindow;
}

export interface SystemBrowserPlugin {
  open(url: string, done: Done<unknown>, failed: Failed): void;
}

export interface AppRedirectPlugin {
  openAppOrMarket(target: unknown, done: Done<unknown>, failed: Failed): void;
}

export interface LaunchedApp {
  identifier?: string;
}

export interface InterAppPlugin {
  /** Fails when the app is not installed. Apps are named by URL scheme on iOS and by package on Android. */
  isInstalled(app: string, done: Done<unknown>, failed: Failed): void;
  launch(app: string, options: Options, done: Done<LaunchedApp | undefined>, failed: Failed): void;
  launchOrOpen?(
    app: string,
    options: Options,
    fallbackUrl: string,
    done: Done<LaunchedApp | undefined>,
    failed: Failed,
  ): void;
  /** Every answer of another app: its `url` on iOS, its `parameters` on Android. */
  setReplyListener(receiver: Done<AppReply>): void;
}

export interface AppReply {
  url?: string;
  parameters?: string;
}

export interface AppLinksPlugin {
  /** Every link that opens the app, also the one that started it. */
  setListener(receiver: Done<{ url: string }>): void;
}

// Notifications

export interface PushHandle {
  on(event: 'registration', receiver: Done<{ registrationId: string }>): void;
  on(event: 'notification', receiver: Done<{ additionalData?: unknown }>): void;
  on(event: 'error', receiver: Failed): void;
}

export interface PushPlugin {
  createChannel(done: Done<unknown>, failed: Failed, channel: Options): void;
  init(options: Options): PushHandle;
}

export interface RichPushPlugin {
  initialize(options: Options, done: Done<unknown>, failed: Failed): void;
  register(options: Options, done: Done<{ token?: string; platform?: string }>, failed: Failed): void;
  unregister(done: Done<unknown>, failed: Failed): void;
  registerCategories(categories: readonly unknown[], done: Done<unknown>, failed: Failed): void;
}

export interface CountryNotificationsPlugin {
  configure(homeCountryCode: string, language: string, androidColor: string, done: Done<unknown>, failed: Failed): void;
  saveLocations(locations: readonly unknown[], done: Done<unknown>, failed: Failed): void;
}

/** A notice that the app itself schedules. Without a trigger time it shows at once. */
export interface LocalNotification {
  id: number;
  title: string;
  text: string;
  /** Whether it also shows while the app is open. */
  foreground?: boolean;
  /** Comes back when the customer taps the notice. */
  data?: unknown;
  [further: string]: unknown;
}

export type LocalNotificationReceiver = (notification: LocalNotification, options?: unknown) => void;

export interface LocalNotificationsPlugin {
  schedule(notifications: unknown, done: Done<unknown>, options: { skipPermission?: boolean }): void;
  update(notifications: unknown, done: Done<unknown>, options: { skipPermission?: boolean }): void;
  /** The event "click" is a tap on a notice. */
  on(event: string, receiver: LocalNotificationReceiver): void;
  un(event: string, receiver: LocalNotificationReceiver): void;
  requestPermission(done: Done<boolean>): void;
  cancelAll(done: Done<unknown>): void;
  addActionGroup(groupId: string, actions: readonly unknown[], done: Done<unknown>): void;
}

// Camera and wallet

export interface CameraPlugin {
  /**
   * Answers an address or the picture as base64, as `destinationType` asks. Fails with a text that has "cancel" or "no
   * image selected" in it when the customer closes the camera or the gallery.
   */
  getPicture(done: Done<string>, failed: Failed, options: Options): void;
  cleanUp(done: Done<unknown>, failed: Failed): void;
}

export interface QrScannerStatus {
  authorized: boolean;
  canChangeCamera: boolean;
  canEnableLight: boolean;
  canOpenSettings: boolean;
  currentCamera: number;
  denied: boolean;
  lightEnabled: boolean;
  prepared: boolean;
  previewing: boolean;
  restricted: boolean;
  scanning: boolean;
  showing: boolean;
}

export interface QrScannerError {
  code: number;
  _message: string;
}

type ScannerReceiver<Answer> = (error: QrScannerError | null, answer?: Answer) => void;

export interface QrScannerPlugin {
  prepare(received: ScannerReceiver<QrScannerStatus>): void;
  scan(received: ScannerReceiver<string>): void;
  scanFromLibrary(received: ScannerReceiver<string>): void;
  enableLight(received: ScannerReceiver<QrScannerStatus>): void;
  disableLight(received: ScannerReceiver<QrScannerStatus>): void;
  useCamera(camera: number, received: ScannerReceiver<QrScannerStatus>): void;
  useFrontCamera(received: ScannerReceiver<QrScannerStatus>): void;
  useBackCamera(received: ScannerReceiver<QrScannerStatus>): void;
  openSettings(received: ScannerReceiver<QrScannerStatus>): void;
  destroy(received: Done<QrScannerStatus>): void;
  getStatus(received: Done<QrScannerStatus>): void;
  pausePreview(received: Done<QrScannerStatus>): void;
  resumePreview(received: Done<QrScannerStatus>): void;
  show(received: Done<QrScannerStatus>, argument?: unknown): void;
  hide(received: Done<QrScannerStatus>, argument?: unknown): void;
  cancelScan(received: Done<QrScannerStatus>): void;
}

export interface WalletPass {
  /** Ends in the last four digits of the card. */
  primaryAccountNumberSuffix: string;
  primaryAccountIdentifier: string;
}

export interface WalletPasses {
  local: WalletPass[];
  /** On a paired watch, when the wallet knows one. */
  remote?: WalletPass[];
}

/** What the bank encrypts the card with. */
export interface WalletActivation {
  data: { certificateLeaf: string; certificateSubCA: string; nonce: string; nonceSignature: string };
}

export interface WalletPlugin {
  isAvailable(): Promise<boolean>;
  canAddCard(card: unknown): Promise<unknown>;
  startAddPaymentPass(card: unknown, done: Done<WalletActivation>, failed: Failed): void;
  completeAddPaymentPass(encryptedPass: unknown): Promise<unknown>;
  getPasses(request: { type: string }): Promise<WalletPasses>;
  hasPairedWatch(): Promise<boolean>;
}

export interface PassesPlugin {
  isAvailable(done: Done<boolean>, failed: Failed): void;
  addPass(pass: unknown, done: Done<unknown>, failed: Failed): void;
}

export interface WatchPlugin {
  setMessageListener(receiver: Done<unknown>, failed: Failed): void;
  sendMessage(message: unknown, done: Done<unknown>, failed: Done<{ status?: number; message?: string }>): void;
  checkStatus(done: Done<unknown>, failed: Failed): void;
}

// Data on the phone

export interface DevicePosition {
  readonly coords: Readonly<
    Record<'latitude' | 'longitude' | 'accuracy', number> &
      Record<'altitude' | 'altitudeAccuracy' | 'heading' | 'speed', number | null>
  >;
  readonly timestamp: number;
}

/** The W3C Geolocation standard. */
export interface GeolocationPlugin {
  getCurrentPosition(done: Done<DevicePosition>, failed: Failed, options: PositionOptions): void;
  watchPosition(moved: Done<DevicePosition>, failed: Failed, options: PositionOptions): WatchId;
  clearWatch(watch: WatchId): void;
}

export type WatchId = number | string;

export interface NativeStoragePlugin {
  setItem(key: string, value: unknown, done: Done<unknown>, failed: Failed): void;
  getItem(key: string, done: Done<unknown>, failed: Failed): void;
  keys(done: Done<string[]>, failed: Failed): void;
}

export interface Cookie {
  domain: string;
  path: string;
  name: string;
  value: string;
}

export interface CookiesPlugin {
  getCapabilities(): Promise<Readonly<Record<string, boolean>>>;
  setCookie(cookie: Cookie): Promise<unknown>;
  getCookie(query: Partial<Cookie>): Promise<Cookie>;
  getAllCookies(query: Partial<Cookie>): Promise<Cookie[]>;
  removeCookie(query: Partial<Cookie>): Promise<unknown>;
  removeAllCookies(query: Partial<Cookie>): Promise<unknown>;
}

export interface ClipboardPlugin {
  copy(text: string): void;
  paste(done: Done<string>): void;
  clear(): void;
}

export interface DeviceContact {
  id: string;
  name: string;
  emails: string[];
  phones: string[];
}

export interface ContactsPlugin {
  isAvailable(done: Done<unknown>, failed: Failed): void;
  getContacts(done: Done<DeviceContact[]>, failed: Failed, fields: readonly string[]): void;
}

export interface PermissionStatus {
  hasPermission: boolean;
}

export interface PermissionsPlugin {
  check(permission: string, done: Done<PermissionStatus>, failed: Failed): void;
  request(permission: string, done: Done<PermissionStatus>, failed: Failed): void;
  requestAll(permissions: readonly string[], done: Done<PermissionStatus>, failed: Failed): void;
}

// Augmented reality and attribution

export interface AugmentedRealityPlugin {
  isDeviceSupported(done: Done<unknown>, failed: Failed, features: readonly string[]): void;
  loadWorld(done: Done<unknown>, failed: Failed, url: string, features: readonly string[], start: Options): void;
  setJsonListener(receiver: Done<unknown>): void;
  /** Runs inside the world, not inside the app. */
  runScript(script: string): void;
  close(): void;
  openAppSettings(): void;
}

/** The settings of an attribution session. The app calls only what it was asked to set. */
export interface AttributionSdkConfig {
  setLogLevel(level: unknown): void;
  deactivateAdNetworkHandling(): void;
  setStartDelay(seconds: number): void;
  setEventBuffering(on: boolean): void;
  setAppSecret(secretId: unknown, info1: unknown, info2: unknown, info3: unknown, info4: unknown): void;
  setSendInBackground(on: boolean): void;
  setDefaultTracker(token: string): void;
  setLaunchDeferredDeeplink(on: boolean): void;
  setListener(event: AttributionSdkEventName, receiver: Done<unknown>): void;
}

export type AttributionSdkEventName =
  | 'attribution'
  | 'eventTrackingSucceeded'
  | 'eventTrackingFailed'
  | 'sessionTrackingSucceeded'
  | 'sessionTrackingFailed'
  | 'deferredDeeplink';

export interface AttributionSdkParameters {
  addCallbackParameter(key: string, value: string): void;
  addPartnerParameter(key: string, value: string): void;
}

export interface AttributionSdkEvent extends AttributionSdkParameters {
  setCallbackId(id: string): void;
}

export interface AttributionSdkPurchase extends AttributionSdkParameters {
  setTime(time: unknown): void;
  setSalesRegion(region: string): void;
}

export interface AttributionPlugin {
  /** Carries the names of the environments and log levels as constants of its own. */
  Config: (new (token: string, environment: unknown) => AttributionSdkConfig) & Readonly<Record<string, unknown>>;
  Event: new (token: string) => AttributionSdkEvent;
  AppStoreSubscription: new (...purchase: unknown[]) => AttributionSdkPurchase;
  PlayStoreSubscription: new (...purchase: unknown[]) => AttributionSdkPurchase;
  sdk: AttributionSdk;
}

export interface AttributionSdk {
  create(config: AttributionSdkConfig): void;
  addSessionCallbackParameter(key: string, value: string): void;
  addSessionPartnerParameter(key: string, value: string): void;
  removeSessionCallbackParameter(key: string): void;
  resetSessionPartnerParameters(): void;
  appWillOpenUrl(url: string): void;
  trackEvent(event: AttributionSdkEvent): void;
  trackAppStoreSubscription(subscription: AttributionSdkPurchase): void;
  trackPlayStoreSubscription(subscription: AttributionSdkPurchase): void;
  setOfflineMode(on: boolean): void;
  setEnabled(on: boolean): void;
  setPushToken(token: string): void;
  disableThirdPartySharing(): void;
  isEnabled(done: Done<boolean>): void;
  getIdfa(done: Done<string>): void;
  getGoogleAdId(done: Done<string>): void;
  getAdid(done: Done<string>): void;
  getAttribution(done: Done<unknown>): void;
  getSdkVersion(done: Done<string>): void;
  /** iOS only: the number of the platform's authorisation status. */
  requestTrackingAuthorization(done: Done<number>): void;
}
