/*
 * Checks what a tap on a notice leads to and when a scheduled notice is copied to the inbox. The
 * fake plugin keeps the receiver that `util.on()` binds, and the tests call it as `tap` to play
 * the customer. Spies stand in for the browser, the flow manager, the two notification slots and
 * the error handler, so each test reads the outcome from their calls.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import { FlowManager } from '#core/flows/flow-manager';

import type { LocalNotification } from '../native-host';
import { useHost } from '../testing/use-host';
import { LocalNotificationUtil } from './local-notification.util';
import { MAY_START_FLOW, SAVE_INBOX_COPY } from './notification-slots';

describe('LocalNotificationUtil', () => {
  const startFlow = vi.fn((_name: string) => Promise.resolve(true));
  const mayStartFlow = vi.fn(() => true);
  const saveCopy = vi.fn(() => of(undefined));
  const handleError = vi.fn();
  const open = vi.fn();
  // Filled by the fake plugin's `on`, so it can be called only after `util.on()` has run.
  let tap: (notification: Partial<LocalNotification>) => void;
  let util: LocalNotificationUtil;

  beforeEach(() => {
    // The spies are shared by all tests; without this, counts such as `toHaveBeenCalledOnce` would
    // include calls of earlier tests.
    vi.clearAllMocks();
    const localNotifications = {
      schedule: (_notice: unknown, done: (answer: unknown) => void) => done(true),
      on: (_event: string, receiver: typeof tap) => (tap = receiver),
    };
    useHost({ localNotifications, systemBrowser: { open } }, {}, [
      { provide: FlowManager, useValue: { startFlow } },
      { provide: MAY_START_FLOW, useValue: mayStartFlow },
      { provide: SAVE_INBOX_COPY, useValue: saveCopy },
      { provide: ErrorHandler, useValue: { handleError } },
    ]);
    util = TestBed.inject(LocalNotificationUtil);
    util.on();
  });

  it('opens the link, else the flow, else the dashboard', () => {
    // Carries both targets on purpose: the link wins and the flow `cards` is left alone.
    tap({ data: { linkUrl: 'https://bank.example', appLink: 'cards' } });
    expect(open).toHaveBeenCalledOnce();
    expect(startFlow).not.toHaveBeenCalled();
    tap({ data: { appLink: 'cards', data: { id: 1 } } });
    // An empty payload is still an object, so it passes the check for a missing payload and falls
    // back to the dashboard.
    tap({ data: {} });
    expect(startFlow.mock.calls).toEqual([
      ['cards', { id: 1 }],
      ['dashboard', undefined],
    ]);
  });

  it('starts nothing while the app keeps the payload for after the login', () => {
    // Only the next answer is no; after that the spy says yes again for later tests.
    mayStartFlow.mockReturnValueOnce(false);
    tap({ data: { appLink: 'cards' } });
    // The slot gets `{}` when the payload has no data, whereas `startFlow` would get `undefined`.
    expect(mayStartFlow).toHaveBeenCalledWith({ appLink: 'cards', appLinkData: {} });
    expect(startFlow).not.toHaveBeenCalled();
  });

  it('goes on listening after a flow refused to start', async () => {
    // Throws directly instead of returning a rejected promise. The `try` around the awaited call
    // catches both, so the error goes to the handler and the click stream survives.
    startFlow.mockImplementationOnce(() => {
      throw new Error('The flow cards is already active');
    });
    tap({ data: { appLink: 'cards' } });
    await vi.waitFor(() => expect(handleError).toHaveBeenCalledOnce());
    tap({ data: { appLink: 'loans' } });
    expect(startFlow).toHaveBeenLastCalledWith('loans', undefined);
  });

  it('copies a notice to the inbox only when asked, each time under a new id', () => {
    const notice = { id: 1, title: 'Card', text: 'Kiosk 7' };
    util.schedule({ ...notice });
    expect(saveCopy).not.toHaveBeenCalled();
    // Each call gets its own spread copy, because `schedule` writes the payload into the notice
    // that it is given.
    for (let time = 0; time < 2; time++) util.schedule({ ...notice }, {}, true);
    // Each call has one argument, so flattening the list of calls gives the copies themselves.
    const copies = saveCopy.mock.calls.flat() as unknown as { messageId: string }[];
    const { messageId } = copies[0];
    expect(copies[0]).toEqual({
      id: 1,
      messageId,
      title: 'Card',
      subject: 'Card',
      content: 'Kiosk 7',
      channel: 'PSH',
      status: 'SNT',
    });
    // Both copies keep the notice's `id` of 1; only `messageId` tells them apart.
    expect(copies[1].messageId).not.toBe(messageId);
  });
});
