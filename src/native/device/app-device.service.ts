import { Platform } from '@angular/cdk/platform';
import { inject, Injectable, Injector } from '@angular/core';
import { from, Observable, of, switchMap } from 'rxjs';

import { QuiPlatformService } from '#kit/services/platform.service';

import type { MockFeaturesService, MocksAnswer } from '../mocks/mock-features.service';

/** Tells what the app runs on and switches the mocks of all device features. */
@Injectable({ providedIn: 'root' })
export class AppDeviceService {
  private readonly injector = inject(Injector);
  private readonly platform = inject(Platform);
  private readonly quiPlatformService = inject(QuiPlatformService);
  private native?: boolean;
  private switchboard?: Promise<MockFeaturesService>;

  /** Whether the app runs inside the native bridge. Decided at the first read, which must not come before start-up. */
  get isNative(): boolean {
    return (this.native ??= this.quiPlatformService.isNative());
  }

  set isNative(native: boolean) {
    this.native = native;
  }

  isIOS(): boolean {
    return this.platform.IOS;
  }

  isAndroid(): boolean {
    return this.platform.ANDROID;
  }

  /** Lets every device feature answer from its mock; on a device it changes nothing. Act on the first value. */
  activateMocks(): Observable<Partial<MocksAnswer>> {
    return this.switchMocks((switchboard) => switchboard.activateMocks());
  }

  /** Brings the plugins back; on a device it changes nothing. Act on the first value. */
  deactivateMocks(): Observable<Partial<MocksAnswer>> {
    return this.switchMocks((switchboard) => switchboard.deactivateMocks());
  }

  private switchMocks(
    turn: (switchboard: MockFeaturesService) => Observable<MocksAnswer>,
  ): Observable<Partial<MocksAnswer>> {
    if (this.isNative) {
      return of({});
    }
    // The mocks load only in a browser. The switching starts at the call, whether or not somebody subscribes.
    this.switchboard ??= import('../mocks/mock-features.service').then((mocks) =>
      this.injector.get(mocks.MockFeaturesService),
    );
    const switched = this.switchboard.then((switchboard) => ({ answer$: turn(switchboard) }));
    return from(switched).pipe(switchMap(({ answer$ }) => answer$));
  }
}
