/*
 * Checks and requests permissions through the plugin, or through a mock that grants them all. The
 * three operations differ in the plugin method they call and in their wording, and each gives the
 * plugin's status inside a result.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import { stepLines } from '../base/plugin-call';
import type { PermissionsPlugin, PermissionStatus } from '../native-host';

/**
 * Makes a mock method that ignores which permission is meant, so one helper fits both a single
 * name and a list.
 */
const grant = (operation: string) => (_permission: unknown, done: (status: PermissionStatus) => void) => {
  log(`[PERMISSIONS FEATURE MOCK] ${operation}`);
  done({ hasPermission: true });
};

const permissionsMock: PermissionsPlugin = {
  check: grant('checkPermission'),
  request: grant('requestPermission'),
  requestAll: grant('requestPermissions'),
};

/**
 * The message points to data because success only says that the plugin answered.
 */
const words = (operation: string, message: string) => ({
  ...stepLines(`[PERMISSIONS FEATURE]: ${operation}`),
  message: `${message}: Check data property`,
});

/** What the phone lets the app do. */
@Injectable({ providedIn: 'root' })
export class PermissionsService extends NativeFeature<'nativePlugins.permissions'> {
  readonly objectWindowMockPath = 'nativePlugins.permissions';
  protected readonly mock = permissionsMock;

  checkPermission(permission: string): Observable<FeatureResult<PermissionStatus>> {
    // The status is passed on without a look at hasPermission, so a refusal reported as
    // hasPermission false still arrives as a success. Callers must read that value before they
    // rely on the permission.
    return this.perform<PermissionStatus>(
      'checkPermission',
      (plugin, done, failed) => plugin.check(permission, done, failed),
      words('checkPermission', 'Checking permission'),
    );
  }

  requestPermission(permission: string): Observable<FeatureResult<PermissionStatus>> {
    return this.perform<PermissionStatus>(
      'requestPermission',
      (plugin, done, failed) => plugin.request(permission, done, failed),
      words('requestPermission', 'Requesting permission'),
    );
  }

  requestPermissions(permissions: readonly string[]): Observable<FeatureResult<PermissionStatus>> {
    // The whole list goes to the plugin in one call and gets one status back, not one for each
    // permission.
    return this.perform<PermissionStatus>(
      'requestPermissions',
      (plugin, done, failed) => plugin.requestAll(permissions, done, failed),
      words('requestPermissions', 'Requesting some permissions'),
    );
  }
}
