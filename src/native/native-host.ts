/**
 * What a native host offers to the app. It places the bridge object in the global object before the app's scripts load,
 * and the plugins at the latest when it sends `deviceReadyEvent`. The app looks a plugin up at every call, so a missing
 * one only fails the operations that need it.
 */

/** The global object whose presence tells that the app runs on a device. */
export const bridgeName = 'nativeBridge';
/** Sent to the document when every plugin is in place. */
export const deviceReadyEvent = 'deviceready';
/** Sent to the document when the phone's own back button is pressed. */
export const backButtonEvent = 'backbutton';

export interface NativeBridge {
  platformId: 'android' | 'ios';
  exitApp(): void;
}

/** Where the app looks for each plugin, and what must lie there. */
export interface NativePlugins {
  'nativePlugins.animatedSplash': AnimatedSplashPlugin;
  'nativePlugins.device': DevicePlugin;
  'navigator.splashScreen': SplashPlugin;
  'navigator.splashscreen': SplashPlugin;
}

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
