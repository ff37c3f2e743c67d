import { inject, Injectable } from '@angular/core';
import { catchError, concatMap, EMPTY, forkJoin, map, type Observable, of, Subject, take, tap } from 'rxjs';

import { CncRegistration } from '#api/records/notifications/push';
import { asFeatureError } from '#native/base/feature-result';
import { putMember } from '#native/base/global-tree';
import { Window } from '#native/base/window';
import {
  RichPushNotificationsOrlaService,
  type RichPushRegistration,
} from '#native/notifications/rich-push-notifications-orla.service';
import { AppStoreService } from '#shared/storage/app-store.service';

import { PushNotificationService } from './push-notification.service';

export enum PushEventType {
  /** The content of a tapped notice is on its way. */
  LOADING_CONTENT = 'LOADING_CONTENT',
  /** The phone has a push token. */
  REGISTERED = 'REGISTERED',
  /** The content of a tapped notice is there. */
  CAMPAIGN = 'CAMPAIGN',
}

export interface PushEvent {
  event: PushEventType;
  data?: Record<string, unknown>;
}

export interface PushRegistrationResult {
  /** `PUSH_FEATURE_ERROR` after a failure. */
  operation: string;
  registrationData?: RichPushRegistration;
}

export const PUSH_FEATURE_ERROR = 'pushFeatureError';

/** The plugin calls the function of this name with everything that happens. */
const RECEIVER = 'orlaPushReceived';

/** The storage keys of the phone's token and of the one that the bank was told last. */
const TOKEN = 'pushId';
const TOLD_TOKEN = 'toldPushId';

/** What the plugin calls its events. */
const EVENTS: Partial<Record<string, PushEventType>> = {
  registered: PushEventType.REGISTERED,
  loadingContent: PushEventType.LOADING_CONTENT,
  campaign: PushEventType.CAMPAIGN,
};

/** Stands between the phone's push plugin and the bank: events of the one, the token for the other. */
@Injectable({ providedIn: 'root' })
export class PushDeviceService {
  private readonly richPush = inject(RichPushNotificationsOrlaService);
  private readonly service = inject(PushNotificationService);
  private readonly store = inject(AppStoreService);
  private readonly window = inject(Window);
  private readonly events = new Subject<PushEvent>();
  /** The push service that gave the token. */
  private platform?: string;

  /** Every push event of the run. */
  subscribeToNotifications(): Observable<PushEvent> {
    return this.events.asObservable();
  }

  registerPush(platform: string): Observable<PushRegistrationResult> {
    putMember(this.window, RECEIVER, (message: Record<string, unknown>) => this.receive(message));
    return this.richPush.richPushOrlaInitialize({ platform }).pipe(
      concatMap(() => this.richPush.richPushOrlaRegister({ platform, ecb: RECEIVER })),
      tap(({ registrationData }) => (this.platform = registrationData.platform)),
      catchError((failure: unknown) => of({ ...asFeatureError('register', failure), operation: PUSH_FEATURE_ERROR })),
    );
  }

  /** Whether the bank reaches this phone with its current token. A phone without a token has nothing to ask. */
  checkIfRegister(): Observable<boolean> {
    return this.tokens().pipe(
      concatMap(({ pushId, oldPushId }) => this.service.checkIfRegister(pushId, oldPushId)),
      map((answer) => answer === true),
    );
  }

  serverRegister(): Observable<void> {
    return this.tokens().pipe(
      concatMap(({ pushId, oldPushId }) => {
        const phone = { platform: this.platform, userAgent: navigator.userAgent };
        const body = new CncRegistration({ alreadyExecuted: false, channelPush: true, pushId, oldPushId, ...phone });
        return this.service.registration(body).pipe(tap(() => this.store.setItem(TOLD_TOKEN, pushId)));
      }),
    );
  }

  savePush(pushId: string): Observable<void> {
    return this.store.getItem<string>(TOLD_TOKEN).pipe(
      concatMap((told) => this.service.savePush(pushId, told ?? pushId)),
      tap(() => this.store.setItem(TOLD_TOKEN, pushId)),
    );
  }

  private receive({ event, regid, ...data }: Record<string, unknown>): void {
    const type = EVENTS[String(event)];
    if (type) this.events.next({ event: type, data: { ...data, pushId: regid } });
  }

  /** The phone's token and the one that the bank may still have; nothing while the phone has none. */
  private tokens(): Observable<{ pushId: string; oldPushId: string }> {
    const read = (key: string) => this.store.getItem<string>(key).pipe(take(1));
    return forkJoin([read(TOKEN), read(TOLD_TOKEN)]).pipe(
      concatMap(([pushId, told]) => (pushId ? of({ pushId, oldPushId: told ?? pushId }) : EMPTY)),
    );
  }
}
