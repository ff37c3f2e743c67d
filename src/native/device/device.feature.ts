import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { NativeFeature } from '../base/native-feature';
import type { DevicePlugin } from '../native-host';

const deviceMock: DevicePlugin = {
  uuid: '1231312312342323332',
  version: 'IOS 13',
  manufacturer: 'Apple',
  isVirtual: true,
  serial: '1123123123',
  bridgeVersion: '9.0.0',
  model: 'Nexus',
  platform: 'Android',
};

/** What the phone tells about itself. Each answer is the plain value. */
@Injectable({ providedIn: 'root' })
export class DeviceFeature extends NativeFeature<'nativePlugins.device'> {
  readonly objectWindowMockPath = 'nativePlugins.device';
  protected readonly mock = deviceMock;

  getDeviceUUID = () => this.read('uuid');
  getOSVersion = () => this.read('version');
  getManufacturer = () => this.read('manufacturer');
  getIsVirtual = () => this.read('isVirtual');
  getSerial = () => this.read('serial');
  getBridgeVersion = () => this.read('bridgeVersion');
  getModel = () => this.read('model');
  getPlatform = () => this.read('platform');

  private read<Field extends keyof DevicePlugin>(field: Field): Observable<DevicePlugin[Field]> {
    return this.ask(field, (device, done) => done(device[field]));
  }
}
