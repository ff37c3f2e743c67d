import { inject, Injectable } from '@angular/core';
import { firstValueFrom, forkJoin, take } from 'rxjs';

import { FacadeStore } from '#core/records/response-store';
import { DeviceFeature } from '#native/device/device.feature';

/** The name by which the bank knows this phone. */
@Injectable({ providedIn: 'root' })
export class DeviceUUIDFacade {
  private readonly device = inject(DeviceFeature);
  private readonly uuid = new FacadeStore<string>();

  get deviceUUID() {
    return this.uuid.toSecureResponse();
  }

  constructor() {
    this.loadLoginData().catch(() => undefined); // a login without the name of the phone works too
  }

  async loadLoginData(): Promise<void> {
    this.uuid.clear();
    const answers$ = [this.device.getDeviceUUID(), this.device.getPlatform()].map((answer$) => answer$.pipe(take(1)));
    const [uuid] = await firstValueFrom(forkJoin(answers$));
    this.uuid.set(uuid);
  }
}
