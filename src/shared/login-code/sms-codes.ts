import { inject, Injectable } from '@angular/core';
import { concatMap, EMPTY, finalize, type Observable, take } from 'rxjs';

import { AppDeviceService } from '#native/device/app-device.service';
import { SmsReadFeature } from '#native/security/sms-read.feature';

/** Reads the code from the bank's message, so that the customer need not type it. */
@Injectable({ providedIn: 'root' })
export class SmsCodes {
  private readonly device = inject(AppDeviceService);
  private readonly smsRead = inject(SmsReadFeature);

  /** The code in the next message. Ends without one where messages cannot be read: in a browser, and on some phones. */
  next(digits: number): Observable<string> {
    if (!this.device.isNative || !this.smsRead.isSupported()) return EMPTY;
    return this.smsRead.startSmsWatch().pipe(
      take(1),
      concatMap(({ data }) => this.smsRead.parseSmsToOtp(data.msg, digits)),
      take(1),
      finalize(() =>
        this.smsRead
          .stopSmsWatch()
          .pipe(take(1))
          .subscribe({ error: () => undefined }),
      ),
    );
  }
}
