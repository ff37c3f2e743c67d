/*
 * Lists the devices for notices and changes their state: active or not, primary or not. Each
 * method passes a verb, a path below `path` and the caller's options to `send`. Only the list is
 * turned into records; the changes hand on the answer untyped.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { DeviceRest } from '#api/records/notifications/push';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The devices that get the customer's notices. A change names its device in the query, as `pushId`. */
@Injectable({ providedIn: 'root' })
export class CncPrivateApi extends RestApi {
  protected readonly path = '/private/v1/cnc';

  getRetrieveDeviceList(options?: ApiCallOptions): Observable<DeviceRest[]> {
    return this.send('GET', '/retrieveDeviceList', options).pipe(map(listOf(DeviceRest)));
  }
  /**
   * Unlike for the list, the options are required here and in the other changes, since a change
   * without a device would have no target.
   */
  postActivateDevice(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/activateDevice', options);
  }
  postDeactivateDevice(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/deactivateDevice', options);
  }
  postMakePrimary(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/makePrimary', options);
  }
  postMakeNonPrimary(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/makeNonPrimary', options);
  }
}
