import { inject, Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';

import { QuiPlatformService } from '#kit/services/platform.service';

import { logError } from '../base/log';
import { NativeFeature } from '../base/native-feature';

/** The connections of the W3C Network Information standard. */
export enum ConnectionType {
  NONE = 'none',
  UNKNOWN = 'unknown',
  WIFI = 'wifi',
  CELLULAR = 'cellular',
  ETHERNET = 'ethernet',
  OTHER = 'other',
}

/** Follows whether the phone is connected, from the first use to the end of the run. */
@Injectable({ providedIn: 'root' })
export class NetworkInformationService extends NativeFeature<'navigator.connection'> {
  readonly objectWindowMockPath = 'navigator.connection';
  protected readonly mock = { type: ConnectionType.WIFI };

  /** The current connection, or false while none is known. New subscribers get it at once. */
  readonly isOnlineSubject$ = new BehaviorSubject<ConnectionType | false>(false);
  private isFollowing = false;

  constructor() {
    super();
    this.activateMockIfDue();
    void inject(QuiPlatformService)
      .deviceReady()
      .then(() => {
        this.follow();
        if (this.isSupported()) {
          this.isOnlineSubject$.next(this.connectionType);
        } else {
          logError('[NETWORK INFORMATION FEATURE] feature not supported');
        }
      });
  }

  override activateMock(): void {
    super.activateMock();
    this.follow();
    this.isOnlineSubject$.next(ConnectionType.WIFI);
  }

  private follow(): void {
    if (this.isFollowing) return;
    this.isFollowing = true;
    const events = this.window as EventTarget;
    events.addEventListener('offline', () => this.isOnlineSubject$.next(false));
    events.addEventListener('online', () => this.isOnlineSubject$.next(this.connectionType));
  }

  private get connectionType(): ConnectionType {
    return (this.plugin?.type as ConnectionType | undefined) ?? ConnectionType.UNKNOWN;
  }
}
