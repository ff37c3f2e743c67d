/*
 * Turns push events into three effects: a token in the app store, a cover over the app, or an
 * opened campaign. Events from the phone and the answer to the registration both enter through
 * manageNotification, so one set of checks applies to them. The cover is shared state: a loading
 * event puts it up and starts a timer, and a campaign, an error or that timer takes it down.
 * Telling the bank is a separate path that starts after a login and reads the token back from the
 * store.
 */
import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { concatMap, EMPTY, map, type Observable, take } from 'rxjs';

import { type FlowData, Transition } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { NotificationService } from '#core/ui/notification.service';
import { OpenFromOutside } from '#shared/links/open-from-outside';
import { LoginFacade } from '#shared/session/login.facade';
import { AppStoreService } from '#shared/storage/app-store.service';

import { privateSettingsDashboard } from '../settings.flow-names';
import { PUSH_FEATURE_ERROR, PushDeviceService, type PushEvent, PushEventType } from './push-device.service';

const TOKEN = 'pushId';
/**
 * Names this class's entry in the busy indicator; adding and removing must use the same name.
 */
const LOADING = 'loadingContentNotifications';
/** The app stays covered while the content of a tapped notice is on its way: not for ever. */
const PATIENCE_MS = 15_000;

/** Keeps the phone's push token, tells the bank about it and opens the campaigns that the customer taps. */
@Injectable({ providedIn: 'root' })
export class PushNotificationUtil {
  private readonly busyIndicator = inject(BusyIndicatorService);
  private readonly flowManager = inject(FlowManager);
  private readonly loginFacade = inject(LoginFacade);
  private readonly notifications = inject(NotificationService);
  private readonly outside = inject(OpenFromOutside);
  private readonly pushDevice = inject(PushDeviceService);
  private readonly store = inject(AppStoreService);
  private readonly translate = inject(TranslateService);
  /**
   * True while this class has its own entry in the busy indicator, so that each removal matches an
   * earlier addition.
   */
  private showingContentLoader = false;
  private patience?: ReturnType<typeof setTimeout>;

  /** Once, at the start of the app. */
  pushNotificationsFeatureRegister(platform: string): void {
    // Listens before it registers, so that the handler is in place when events begin to arrive.
    // Nothing ends this subscription, and a second call would add another one.
    this.pushDevice.subscribeToNotifications().subscribe((event) => this.manageNotification(event));
    this.pushDevice.registerPush(platform).subscribe(({ operation, registrationData }) => {
      // A failed registration arrives here as an ordinary value, not as an error of the stream, so
      // it has to be filtered by hand.
      if (operation === PUSH_FEATURE_ERROR) return;
      this.manageNotification({ event: PushEventType.REGISTERED, data: { pushId: registrationData?.token } });
    });
  }

  /**
   * An event that is missing or not listed falls through the switch and changes nothing.
   */
  manageNotification({ event, data }: Partial<PushEvent> = {}): void {
    switch (event) {
      case PushEventType.LOADING_CONTENT:
        return this.startLoading();
      case PushEventType.REGISTERED:
        // Only a string with content replaces the stored token; a registration without a token
        // must not wipe one that works.
        if (data?.['pushId'] && typeof data['pushId'] === 'string') this.store.setItem(TOKEN, data['pushId']);
        return;
      case PushEventType.CAMPAIGN:
        return this.showCampaign(data);
    }
  }

  /**
   * Looks at the phone's own store and asks the bank nothing: null and an empty token both give
   * false.
   */
  isPushIdRegistered(): Observable<boolean> {
    return this.readToken().pipe(map((pushId) => !!pushId));
  }

  /** After a login: from now on this phone gets the notices of whoever has logged in. */
  serverRegisterPushNotifications(): void {
    this.pushDevice
      .checkIfRegister()
      .pipe(
        take(1),
        concatMap((isRegistered) => (isRegistered ? this.savePushId() : this.pushDevice.serverRegister())),
      )
      .subscribe({ error: () => undefined }); // the next login tries again: nobody has to hear of it
  }

  /**
   * Without a login it completes without emitting a value, so a caller must not wait for one.
   */
  savePushId(): Observable<void> {
    return this.loginFacade.logged.value ? this.sendPushId() : EMPTY;
  }

  /**
   * Does not look at the login itself; savePushId does that first. Without a token it completes
   * and sends nothing.
   */
  sendPushId(): Observable<void> {
    return this.readToken().pipe(concatMap((pushId) => (pushId ? this.pushDevice.savePush(pushId) : EMPTY)));
  }

  /**
   * Also what the timer runs when the content does not come. Only a null or undefined description
   * gets the general text.
   */
  presentErrorContentPush(description?: string): void {
    this.endLoading();
    this.notifications.danger({
      description: description ?? this.translate.instant('push.notifications.errorcontentpresent'),
    });
  }

  private showCampaign(campaign?: Record<string, unknown>): void {
    this.endLoading();
    // Compares without regard to case: "Active" becomes "ACTIVE" and opens, "ended" becomes
    // "ENDED" and gets the inactive text, and a missing status becomes empty and gets the general
    // error.
    const status = String(campaign?.['status'] ?? '').toUpperCase();
    if (!status) return this.presentErrorContentPush();
    if (status !== 'ACTIVE') return this.presentErrorContentPush(this.translate.instant('push.notifications.inactive'));
    this.openCampaign({ ...campaign });
  }

  /** The page is private: before the login it has to wait, like a link. */
  private openCampaign(campaign: FlowData): void {
    const { flowName } = privateSettingsDashboard;
    // When this refuses, the campaign has been left for the login to pick up, so there is nothing
    // more to do here.
    if (!this.outside.mayOpen({ appLink: flowName, appLinkData: campaign })) return;
    void this.flowManager.startFlow(flowName, campaign, { extras: { transition: Transition.None } });
  }

  private startLoading(): void {
    // Clears an earlier round first, so one timer runs at a time. A second loading event after 10
    // seconds moves the limit from 15 to 25 seconds after the first.
    this.endLoading();
    this.showingContentLoader = true;
    this.busyIndicator.addBusyIndicator(LOADING);
    this.patience = setTimeout(() => this.presentErrorContentPush(), PATIENCE_MS);
  }

  /**
   * Can be called at any time, also twice in a row or with no cover up: clearing an undefined
   * timer does nothing, and the flag stops a second removal.
   */
  private endLoading(): void {
    clearTimeout(this.patience);
    if (this.showingContentLoader) this.busyIndicator.removeBusyIndicator(LOADING);
    this.showingContentLoader = false;
  }

  private readToken(): Observable<string | null> {
    // Takes one value and completes, so a later write to the store cannot trigger another request
    // in the streams built on this.
    return this.store.getItem<string>(TOKEN).pipe(take(1));
  }
}
