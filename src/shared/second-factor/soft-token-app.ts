import { inject, Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { InterAppCommunicationService } from '#native/apps/inter-app-communication.service';
import { AppDeviceService } from '#native/device/app-device.service';

import { settings } from '../settings';

/** The code in what the token app sends back, such as "SECURITY_CODE=12-34-56". */
export function tokenCodeIn(message = ''): string | undefined {
  if (!message.includes('SECURITY_CODE')) return undefined;
  const code = message.slice(message.indexOf('=') + 1).replaceAll('-', '');
  return /^\d{6}$/.test(code) ? code : undefined;
}

/** The bank's own app that makes codes without an SMS. */
@Injectable({ providedIn: 'root' })
export class SoftTokenApp {
  private readonly apps = inject(InterAppCommunicationService);
  private readonly device = inject(AppDeviceService);

  /**
   * The codes that the app hands over. Any app could send one: subscribe only while a code is asked for.
   * The phone knows one listener, so the newest subscriber gets them.
   */
  readonly code$ = new Observable<string>((subscriber) =>
    this.apps
      .setCallbackListener(({ url, parameters }) => {
        const code = tokenCodeIn(this.device.isIOS() ? url : parameters);
        if (code) subscriber.next(code);
      })
      .subscribe({ error: (failure) => subscriber.error(failure) }),
  );

  /** Fails when the app is not on the phone. */
  launch(): Observable<unknown> {
    const { ios, android } = settings.softTokenApp;
    return this.apps.launchApp(this.device.isIOS() ? ios : android, {});
  }
}
