/*
 * Drives the push facade through the events a phone can send and checks what ends up in the store,
 * at the bank, on screen and in the flow manager. The create helper fakes the store, login, flow
 * manager, notifications and bank service, while the device service and the check for links from
 * outside get no fake there, so the cases run through them too. The fakes answer synchronously,
 * which is why expectations can follow a call without waiting. Requests to the bank are logged as
 * short strings in one array, so a case checks their order as well as their content.
 */
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import texts from '#app/texts/en';
import { FlowManager } from '#core/flows/flow-manager';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { NotificationService } from '#core/ui/notification.service';
import { provideTestTexts } from '#kit/testing/test-texts';
import { useHost } from '#native/testing/use-host';
import { LoginFacade } from '#shared/session/login.facade';
import { AppStoreService } from '#shared/storage/app-store.service';

import { PushEventType } from './push-device.service';
import { PushNotificationUtil } from './push-notification.facade';
import { PushNotificationService } from './push-notification.service';

describe('PushNotificationUtil', () => {
  // Builds a fresh facade for each call, with defaults for a logged-in customer and a device that
  // the bank knows. The returned stored object is the one the fake store reads and writes, so a
  // test can seed it beforehand and inspect it afterwards.
  function create({ stored = {} as Record<string, unknown>, isLogged = true, isKnown = true } = {}) {
    const asked: string[] = [];
    const login = { logged: { value: isLogged }, communicationPayload: null as unknown };
    const startFlow = vi.fn();
    const flowMap = new Map([['settingsDashboard', { module: 'private/settings' }]]);
    const danger = vi.fn();
    const host = useHost(
      {
        richPush: {
          // Both plugin calls answer at once through their success callback; with a late answer
          // the expectations right after the registration would run too early.
          initialize: (_options: object, done: (answer: object) => void) => done({}),
          register: (_options: object, done: (answer: object) => void) => done({ token: 'new', platform: 'FCM' }),
        },
      },
      {},
      [
        {
          provide: AppStoreService,
          useValue: {
            // A key that was not seeded reads as null, which the facade has to treat as no token.
            getItem: (key: string) => of(stored[key] ?? null),
            setItem: (key: string, value: unknown) => (stored[key] = value),
          },
        },
        BusyIndicatorService,
        { provide: FlowManager, useValue: { startFlow, flowMap, flowStack: [{ name: 'dashboard' }] } },
        { provide: LoginFacade, useValue: login },
        { provide: NotificationService, useValue: { danger } },
        {
          provide: PushNotificationService,
          useValue: {
            // The comma expression logs the request when the method is called and then returns the
            // answer, so the log shows calls, whether or not anyone subscribes.
            checkIfRegister: (pushId: string, old: string) => (asked.push(`known? ${pushId} ${old}`), of(isKnown)),
            registration: ({ pushId, platform }: Record<string, string>) => (
              asked.push(`register ${pushId} ${platform}`),
              of(undefined)
            ),
            savePush: (pushId: string, old: string) => (asked.push(`save ${pushId} ${old}`), of(undefined)),
          },
        },
      ],
    );
    TestBed.configureTestingModule({ providers: [provideTestTexts(texts)] });
    return { push: TestBed.inject(PushNotificationUtil), asked, danger, host, login, startFlow, stored };
  }

  it('keeps the newest token of the phone, and never an empty one', () => {
    const { push, host, stored } = create({ stored: { pushId: 'old' } });
    // An empty token fails the facade's truthiness check, so the stored value stays as it was.
    push.manageNotification({ event: PushEventType.REGISTERED, data: { pushId: '' } });
    expect(stored['pushId']).toBe('old');
    push.pushNotificationsFeatureRegister('Android');
    expect(stored['pushId']).toBe('new');
    // This goes through the function on the host that the phone calls, not through the facade: the
    // token arrives as regid and still has to land under pushId.
    Reflect.get(host, 'orlaPushReceived')({ event: 'registered', regid: 'newer' });
    expect(stored['pushId']).toBe('newer');
  });

  // The old token in a request is toldPushId when there is one, as in "known? b a". Without it the
  // current token takes its place, giving "known? b b". The platform is undefined in the second
  // case because the phone was not registered during that test.
  it.each([
    ['a phone that the bank knows', { pushId: 'b', toldPushId: 'a' }, true, ['known? b a', 'save b a']],
    ['a phone that is new to the bank', { pushId: 'b' }, false, ['known? b b', 'register b undefined']],
    ['a phone without a token', {}, false, []],
  ])('tells the bank about %s after a login', (_case, stored, isKnown, requests) => {
    const { push, asked } = create({ stored, isKnown });
    push.serverRegisterPushNotifications();
    expect(asked).toEqual(requests);
  });

  // An undefined description stands for no error notice at all. The first row has mixed case on
  // purpose of the check: "Active" must count the same as "ACTIVE", while "ENDED" and a missing
  // status get different texts.
  it.each([
    [{ status: 'Active' }, true, undefined],
    [{ status: 'ENDED' }, false, 'This offer has ended.'],
    [{}, false, "We couldn't show this message."],
    [undefined, false, "We couldn't show this message."],
  ])('opens the campaign %j: %s', (data, isOpened, description) => {
    const { push, danger, startFlow } = create();
    push.manageNotification({ event: PushEventType.CAMPAIGN, data });
    expect(startFlow).toHaveBeenCalledTimes(isOpened ? 1 : 0);
    expect(danger.mock.calls).toEqual(description ? [[{ description }]] : []);
  });

  // The first pair of events shows that a campaign takes the cover away. The second loading event
  // gets no campaign, so moving the clock by 20 seconds passes the limit of 15 and the cover must
  // go by itself.
  it('covers the app until the content is there, or for a while', () => {
    vi.useFakeTimers();
    const { push, danger } = create();
    const { isBusy } = TestBed.inject(BusyIndicatorService);
    push.manageNotification({ event: PushEventType.LOADING_CONTENT });
    push.manageNotification({ event: PushEventType.CAMPAIGN, data: { status: 'ACTIVE' } });
    expect(isBusy()).toBe(false);
    push.manageNotification({ event: PushEventType.LOADING_CONTENT });
    expect(isBusy()).toBe(true);
    vi.advanceTimersByTime(20_000);
    expect(isBusy()).toBe(false);
    // One notice, not two: the timer of the first loading event has to be cancelled when its
    // campaign arrives, or it would fire here as well.
    expect(danger).toHaveBeenCalledOnce();
    vi.useRealTimers();
  });

  it('opens no private page before the login; the campaign waits for it', () => {
    const { push, login, startFlow } = create({ isLogged: false });
    push.manageNotification({ event: PushEventType.CAMPAIGN, data: { status: 'ACTIVE', id: '7' } });
    expect(startFlow).not.toHaveBeenCalled();
    // The campaign is left on the login facade in the same shape as a link: the name of the flow
    // plus its data.
    expect(login.communicationPayload).toEqual({
      appLink: 'settingsDashboard',
      appLinkData: { status: 'ACTIVE', id: '7' },
    });
  });
});
