import { inject } from '@angular/core';
import { catchError, defer, map, Observable, Subscriber, TeardownLogic, throwError } from 'rxjs';

import type { NativePlugins } from '../native-host';
import { asFeatureError, FeatureResult, notSupported, successResult } from './feature-result';
import { findMember } from './global-tree';
import { log } from './log';
import { MOCKS_ON_DEMAND } from './mocks-on-demand';
import { answerOf, CallLines, PluginCall } from './plugin-call';
import { PluginSlot } from './plugin-slot';
import { Window } from './window';

/** The base of every device feature: its plugin, looked up at every call, the support check, the results and the mock. */
export abstract class NativeFeature<Path extends keyof NativePlugins = keyof NativePlugins, Support = boolean> {
  /** Where a native host places the plugin. */
  abstract readonly objectWindowMockPath: Path;
  /** Stands in for the plugin in a browser. */
  protected abstract readonly mock: NativePlugins[Path];

  protected readonly window = inject(Window);
  private readonly isMockedOnDemand = inject(MOCKS_ON_DEMAND);
  private slot?: PluginSlot;

  /** Whether the plugin is there now. */
  isSupported(): Support {
    return (this.plugin != null) as Support;
  }

  activateMock(): void {
    this.pluginSlot.install(this.mock);
  }

  deactivateMock(): void {
    this.pluginSlot.restore();
  }

  /** Remembers the plugin, so that a later deactivation brings it back. */
  backupPristineFeature(): void {
    this.pluginSlot.backup();
  }

  /** Whether the plugin was ever backed up for its mock; stays true after a deactivation. */
  areMocksActivated(): boolean {
    this.activateMockIfDue();
    return this.pluginSlot.hasBackup;
  }

  /** Whether the mock stands in the plugin's place now. */
  protected get isMocked(): boolean {
    this.activateMockIfDue();
    return this.pluginSlot.isMocked;
  }

  protected get plugin(): NativePlugins[Path] | undefined {
    this.activateMockIfDue();
    return findMember(this.window, this.objectWindowMockPath) as NativePlugins[Path] | undefined;
  }

  /** Once only: a mock that was switched off stays off. */
  protected activateMockIfDue(): void {
    if (this.isMockedOnDemand && !this.pluginSlot.hasBackup) this.activateMock();
  }

  /** Asks the plugin once per subscription and emits its answer in the usual result. */
  protected perform<Answer>(
    operation: string,
    call: PluginCall<NativePlugins[Path], Answer>,
    options: CallLines<Answer> & { message?: string } = {},
  ): Observable<FeatureResult<Answer>> {
    return this.ask(operation, call, options).pipe(
      map((answer) => successResult(operation, answer, options.message ?? answer)),
    );
  }

  /** Asks the plugin once per subscription and emits its answer as it comes. */
  protected ask<Answer>(
    operation: string,
    call: PluginCall<NativePlugins[Path], Answer>,
    lines: CallLines<Answer> = {},
  ): Observable<Answer> {
    return defer(() => {
      if (lines.requested) log(lines.requested);
      return this.ensureSupportSync((plugin) => answerOf(plugin, operation, call, lines));
    });
  }

  /** Listens to the plugin for as long as somebody subscribes. */
  protected listen<Event>(
    operation: string,
    work: (plugin: NativePlugins[Path], subscriber: Subscriber<Event>) => TeardownLogic,
  ): Observable<Event> {
    return defer(() =>
      this.ensureSupportSync((plugin) => new Observable<Event>((subscriber) => work(plugin, subscriber))),
    ).pipe(catchError((error: unknown) => throwError(() => asFeatureError(operation, error))));
  }

  /** Hands the plugin to the work, or answers a stream that fails because the plugin is missing. */
  protected ensureSupportSync<Answer>(work: (plugin: NativePlugins[Path]) => Observable<Answer>): Observable<Answer> {
    return this.isSupported() === true ? work(this.plugin as NativePlugins[Path]) : this.throwFeatureNotSupported();
  }

  protected throwFeatureNotSupported(): Observable<never> {
    return throwError(notSupported);
  }

  private get pluginSlot(): PluginSlot {
    return (this.slot ??= new PluginSlot(this.window, this.objectWindowMockPath));
  }
}
