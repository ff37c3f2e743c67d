/*
 * Turns the callback calls of the phone's local notification plugin into streams of
 * `FeatureResult`. The one-shot operations go through the base class's `perform`, which gets the
 * plugin call, the texts to log and the message of the result. `on` goes through `listen` instead
 * and emits once per event. It shares the `receivers` map with `un`: `on` stores the function it
 * bound, and `un` needs that same function to unbind it, so `un` succeeds only after `on` for the
 * same event name. The mock offers the same plugin interface and calls its callbacks at once.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult, successResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { LocalNotification, LocalNotificationReceiver, LocalNotificationsPlugin } from '../native-host';

const tag = '[LOCALNOTIFICATION FEATURE]:';

/**
 * Builds a mock method that finds its callbacks by type, not by position, so one helper fits every
 * signature. For `schedule(notices, done, { skipPermission })` only `done` is a function, and it
 * gets `true`; the other arguments are ignored.
 */
const answerWith =
  <Answer>(operation: string, answer: Answer) =>
  (...call: unknown[]): void => {
    log(`[LOCALNOTIFICATION FEATURE MOCK] ${operation}`);
    call.filter((part) => typeof part === 'function').forEach((done) => done(answer));
  };

const localNotificationsMock: LocalNotificationsPlugin = {
  schedule: answerWith('schedule', true),
  update: answerWith('update', true),
  on: answerWith('on', { id: 0, title: '', text: '', data: null }),
  un: () => log('[LOCALNOTIFICATION FEATURE MOCK] un'),
  requestPermission: answerWith('requestPermission', true),
  cancelAll: answerWith('cancelAll', 'OK'),
  addActionGroup: answerWith('addActionGroup', 'OK'),
};

type Notices = LocalNotification | readonly LocalNotification[];

/** Notices that the app itself schedules on the phone. */
@Injectable({ providedIn: 'root' })
export class LocalNotificationService extends NativeFeature<'nativePlugins.localNotifications'> {
  readonly objectWindowMockPath = 'nativePlugins.localNotifications';
  protected readonly mock = localNotificationsMock;
  /**
   * One receiver per event name, kept because the plugin is told to unbind by event and function
   * together.
   */
  private readonly receivers = new Map<string, LocalNotificationReceiver>();

  schedule(notices: Notices, skipPermission?: boolean): Observable<FeatureResult> {
    return this.perform<unknown>('schedule', (plugin, done) => plugin.schedule(notices, done, { skipPermission }), {
      started: `${tag} schedule`,
      succeeded: `${tag} schedule success`,
      message: 'scheduled',
    });
  }

  update(notices: Notices, skipPermission?: boolean): Observable<FeatureResult> {
    return this.perform<unknown>('update', (plugin, done) => plugin.update(notices, done, { skipPermission }), {
      started: `${tag} update`,
      succeeded: `${tag} update success`,
      message: 'updated',
    });
  }

  /** Every event of that name. A later subscription takes its place; `un` ends the listening, leaving the stream does not. */
  on(event: string): Observable<FeatureResult<{ notification: LocalNotification; eopts: unknown }>> {
    return this.listen('on', (plugin, subscriber) => {
      log(
        `${tag} on, REMEMBER: Observer will never be completed, you are responsible to close it, and to unbind the event with ".un" method`,
      );
      // The earlier receiver is unbound first, so one event does not reach two receivers. Its
      // stream stays open but gets nothing more.
      const earlier = this.receivers.get(event);
      if (earlier) plugin.un(event, earlier);
      const receiver: LocalNotificationReceiver = (notification, eopts) =>
        subscriber.next(successResult('on', { notification, eopts }, 'event received'));
      // Stored before binding, since a plugin may call back during `on`, as the mock does; the
      // entry for `un` then already exists.
      this.receivers.set(event, receiver);
      plugin.on(event, receiver);
    });
  }

  un(event: string): Observable<FeatureResult<void>> {
    return this.perform<void>(
      'un',
      (plugin, done, failed) => {
        const receiver = this.receivers.get(event);
        // Also the outcome of a second `un` for the same event, because the first one deletes the
        // entry.
        if (!receiver) return failed('This event has not been defined');
        plugin.un(event, receiver);
        this.receivers.delete(event);
        done();
      },
      { started: `${tag} un`, message: 'event unbinded' },
    );
  }

  /**
   * The plugin answers with a bare boolean, which is wrapped here. A refusal therefore arrives as
   * a normal result with `isPermitted: false`, not as an error.
   */
  requestPermission(): Observable<FeatureResult<{ isPermitted: boolean }>> {
    return this.perform<{ isPermitted: boolean }>(
      'requestPermission',
      (plugin, done) => plugin.requestPermission((isPermitted) => done({ isPermitted })),
      { started: `${tag} requestPermission`, message: 'permissions requested' },
    );
  }

  cancelAll(): Observable<FeatureResult> {
    return this.perform<unknown>('cancelAll', (plugin, done) => plugin.cancelAll(done), {
      started: `${tag} cancelAll`,
      message: 'cancelAll executed',
    });
  }

  addActionGroup(groupId: string, actions: readonly unknown[]): Observable<FeatureResult> {
    return this.perform<unknown>('addActionGroup', (plugin, done) => plugin.addActionGroup(groupId, actions, done), {
      started: `${tag} addActionGroup`,
      message: 'addActionGroup executed',
    });
  }
}
