import { Injectable } from '@angular/core';

export interface DeviceInfo {
  readonly isIOS: boolean;
  /** Such as "android" or "iOS". */
  readonly deviceOS: string;
}

/** What the app runs on; the start-up fills it. */
@Injectable({ providedIn: 'root' })
export class DeviceInfoFacade {
  device?: DeviceInfo;

  reset(): void {
    this.device = undefined;
  }
}
