import { inject, Injectable } from '@angular/core';
import { defer, type Observable } from 'rxjs';

import { DeviceUUIDFacade } from '#shared/application/device-uuid.facade';

/** The phones on which the customer may log in with a finger or the face. */
@Injectable({ providedIn: 'root' })
export class FingerprintFacade {
  private readonly phone = inject(DeviceUUIDFacade);

  /** The name by which the bank knows this phone. */
  get deviceUUID() {
    return this.phone.deviceUUID;
  }

  /** Reads what the login tells about this phone, once somebody subscribes. */
  loadLoginData(): Observable<void> {
    return defer(() => this.phone.loadLoginData());
  }
}
