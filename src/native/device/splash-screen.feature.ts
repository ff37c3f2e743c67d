import { Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { findMember } from '../base/global-tree';
import { NativeFeature } from '../base/native-feature';
import type { AnimatedSplashPlugin, SplashPlugin } from '../native-host';

/** The splash screens that a host may have, in the order in which the app prefers them. */
const splashPaths = ['navigator.splashScreen', 'nativePlugins.animatedSplash', 'navigator.splashscreen'] as const;

/** The picture that covers the app while it starts. */
@Injectable({ providedIn: 'root' })
export class SplashScreenFeature extends NativeFeature<(typeof splashPaths)[number]> {
  readonly objectWindowMockPath = this.findPath() ?? 'navigator.splashscreen';
  protected readonly mock: SplashPlugin = { show: () => undefined, hide: () => undefined };

  show(): Observable<Pick<FeatureResult, 'operation'>> {
    return this.turn('show');
  }

  hide(): Observable<Pick<FeatureResult, 'operation'>> {
    return this.turn('hide');
  }

  /** Plays the animated splash screen, which is the only one that can. */
  once(argument: unknown): Observable<FeatureResult> {
    return this.perform('once', (_splash, _done, failed) => {
      const animated = findMember(this.window, 'nativePlugins.animatedSplash') as AnimatedSplashPlugin | undefined;
      return animated ? animated.once(argument) : failed('Lottie Splash plugin not available');
    });
  }

  protected override get plugin(): SplashPlugin | undefined {
    this.activateMockIfDue();
    const path = this.findPath();
    return path && (findMember(this.window, path) as SplashPlugin);
  }

  private turn(operation: 'show' | 'hide'): Observable<Pick<FeatureResult, 'operation'>> {
    return this.ask<void>(operation, (splash, done) => done(splash[operation]())).pipe(map(() => ({ operation })));
  }

  /** Where a splash screen lies now; the host may place it after this feature was created. */
  private findPath(): (typeof splashPaths)[number] | undefined {
    return splashPaths.find((path) => findMember(this.window, path) != null);
  }
}
