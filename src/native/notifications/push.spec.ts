/*
 * Tests both push features against fake plugins. For the standard one, the fake records the order
 * of calls and keeps the receivers by event name, so that a test can send the registration and the
 * message itself. For the rich one, the tests cover an incomplete answer and the mock's lookup of
 * a callback by its name.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { errorOf, useHost } from '../testing/use-host';
import { PushNotificationsFeature } from './push-notifications.feature';
import { RichPushNotificationsOrlaService } from './rich-push-notifications-orla.service';

const options = { channelId: 'bank', channelname: 'Bank', iconName: 'icon', iconColor: '#000', isSandboxed: false };

describe('PushNotificationsFeature', () => {
  const calls: string[] = [];
  const receivers: Record<string, (value: unknown) => void> = {};
  const push = {
    // Notes the call, then answers at once, so the Android registration goes on without waiting.
    createChannel: (done: () => void) => (calls.push('channel'), done()),
    init: (given: object) => {
      // The only top-level key of the options is the platform: `{ android: {…} }` is noted as
      // `android`, which shows the branch that was taken.
      calls.push(Object.keys(given)[0]);
      return { on: (event: string, receiver: (value: unknown) => void) => (receivers[event] = receiver) };
    },
  };
  // Emptied in place, because the fake plugin holds on to this very array.
  beforeEach(() => (calls.length = 0));

  it.each([
    ['android', ['channel', 'android']],
    ['ios', ['ios']],
  ])('registers on %s and passes messages on', async (platformId, expected) => {
    useHost({ push }, { nativeBridge: { platformId } });
    const feature = TestBed.inject(PushNotificationsFeature);
    // Asked before any registration, when there is no handle yet.
    expect(await errorOf(feature.registerOnMessageReceiver())).toMatchObject({ code: '500' });

    // `firstValueFrom` subscribes at once, and that binds the receivers. Awaiting it here would
    // hang, as the id is sent only by the next line.
    const registration = firstValueFrom(feature.register(options));
    receivers['registration']({ registrationId: 'id-1' });
    expect(await registration).toEqual({ event: 'registered', regid: 'id-1' });
    expect(calls).toEqual(expected);

    const message = firstValueFrom(feature.registerOnMessageReceiver());
    receivers['notification']({ additionalData: { status: 'ACTIVE' } });
    expect(await message).toEqual({ event: 'message', payload: { status: 'ACTIVE' } });
  });

  it('refuses a platform that it does not know', async () => {
    useHost({ push }, { nativeBridge: { platformId: 'other' } });
    expect(await errorOf(TestBed.inject(PushNotificationsFeature).register(options))).toMatchObject({
      operation: 'makeRegistration',
      data: { message: 'Platform not recognized', operation: 'registerByPlatform' },
    });
  });
});

describe('RichPushNotificationsOrlaService', () => {
  it('fails without a platform: the server could not reach the phone', async () => {
    // The answer has a token but no platform, which the service turns into a failure although the
    // plugin reported success.
    useHost({ richPush: { register: (_options: object, done: (answer: object) => void) => done({ token: '1' }) } });
    const answer$ = TestBed.inject(RichPushNotificationsOrlaService).richPushOrlaRegister({});
    expect(await errorOf(answer$)).toMatchObject({ code: '500', operation: 'register' });
  });

  // With parentheses the text is no longer the name of a member, so nothing is found and nothing
  // is called; the registration succeeds all the same.
  it.each([
    ['push.received', 1],
    ['push.received()', 0],
  ])('calls the function named "%s" %i times and never runs a text', async (ecb, times) => {
    const received = vi.fn();
    useHost({}, { push: { received } });
    const feature = TestBed.inject(RichPushNotificationsOrlaService);
    // Has to come before the registration, since it is the mock that reads `ecb`.
    feature.activateMock();
    const { registrationData } = await firstValueFrom(feature.richPushOrlaRegister({ ecb }));
    // The mock picks one of two ids at random, so only the form of six digits can be checked.
    expect(registrationData).toEqual({ token: expect.stringMatching(/^\d{6}$/), platform: 'FCM' });
    expect(received).toHaveBeenCalledTimes(times);
  });
});
