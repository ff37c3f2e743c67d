/*
 * Sends links, voice shortcuts and tapped notices into a test flow engine and checks which flows
 * end up on the stack, and when. A fake login holds two things the tests set and read: whether
 * somebody is logged in, and the link that waits. Work in progress holds arrivals back; `end`
 * finishes that work and `readResult` lets the time for reading its result pass. The two belong
 * together in this order, because `end` puts the fake clock in and `readResult` takes it out
 * again.
 */
import { TestBed } from '@angular/core/testing';
import { BehaviorSubject, Subscription } from 'rxjs';

import {
  FlowHarness,
  provideTestEngine,
  provideTestFlow,
  quietFlow,
  settleFlows,
} from '#core/flows/testing/flow-harness';
import { provideConnection } from '#core/http/provide-connection';
import { TransactionDesk } from '#core/records/transaction-desk';
import { MAY_START_FLOW } from '#native/notifications/notification-slots';
import { LinkPause } from '#shared/links/link-pause';
import { OpenFromOutside } from '#shared/links/open-from-outside';
import { LoginFacade } from '#shared/session/login.facade';
import { SessionEnd } from '#shared/session/session-end';

import { SiriShortcutsHandler } from '../private/links/siri-shortcuts.handler';
import { AppLinksHandler } from './app-links.handler';
import { provideLinks } from './provide-links';

/**
 * Maps the flow names that links carry to their modules. `charity` is the one set up below as
 * closed to links.
 */
const modules = {
  auth: 'public/auth',
  dashboard: 'private/dashboard',
  transfers: 'private/transfers',
  'credit-cards': 'private/creditCards',
  charity: 'private/charity',
  playground: 'playground',
};

describe('what opens the app from outside', () => {
  const logged$ = new BehaviorSubject(false);
  const login = {
    communicationPayload: null as unknown,
    logged: {
      value$: logged$,
      // A getter, so that each reading follows `logged$`; a plain property would stay at the false
      // it began with.
      get value() {
        return logged$.value;
      },
    },
  };
  let app: FlowHarness;

  beforeEach(async () => {
    vi.spyOn(console, 'log').mockImplementation(() => undefined);
    logged$.next(false);
    login.communicationPayload = null;
    const flows = Object.entries(modules).map(([flowName, moduleName]) =>
      provideTestFlow(
        { flowName, moduleName, steps: {}, closedToLinks: flowName === 'charity' },
        quietFlow(flowName, 'first'),
      ),
    );
    TestBed.configureTestingModule({
      providers: [
        provideTestEngine(),
        provideConnection(),
        provideLinks(),
        flows,
        { provide: LoginFacade, useValue: login },
      ],
    });
    app = new FlowHarness();
    await app.manager.startFlow('auth');
  });

  // Being logged in is not enough for a link to open: the first test shows one still waiting until
  // the dashboard is on the stack too.
  const logIn = async () => {
    logged$.next(true);
    await app.manager.startFlow('dashboard');
    await settleFlows();
  };
  const open = (url?: string) => TestBed.inject(AppLinksHandler).setAppLinksCallback({ url });

  it('opens a flow with what the link says, after the login at the earliest', async () => {
    await open('https://app.orla.example/open/transfers?step=amount&accountId=7');
    // `transfers` is the last part of the path; what the query leaves out, here `type` and
    // `cardId`, arrives as an empty string.
    const appLinkData = { step: 'amount', type: '', accountId: '7', cardId: '' };
    expect(app.stack).toEqual(['auth']);
    expect(login.communicationPayload).toEqual({ appLink: 'transfers', appLinkData });

    // Logged in, but new terms still stand between the login and the dashboard.
    logged$.next(true);
    // The newer link takes the place of `transfers`, which was waiting: there is room for one.
    await open('https://app.orla.example/open/credit-cards');
    expect(app.stack).toEqual(['auth']);
    expect(login.communicationPayload).toMatchObject({ appLink: 'credit-cards' });

    await logIn();
    await open('https://app.orla.example/open/transfers?step=amount&accountId=7');
    expect(app.stack).toEqual(['auth', 'dashboard', 'transfers']);
    expect(app.data).toMatchObject(appLinkData);
  });

  // With undefined the handler returns at once, and the address that ends in a slash yields an
  // empty name. `constructor` is a name that every plain object inherits, so a careless lookup by
  // name would find something.
  it.each([
    undefined,
    'orla://playground',
    'orla://auth',
    'orla://charity',
    'orla://constructor',
    'https://app.orla.example/open/',
  ])('opens nothing for %s', async (url) => {
    await open(url);
    await logIn();
    // Asks for anything put by before the login, so that a refused link cannot merely have been
    // postponed.
    await TestBed.inject(OpenFromOutside).openWaiting();
    await open(url);
    expect(app.stack).toEqual(['auth', 'dashboard']);
    expect(login.communicationPayload).toBeNull();
  });

  it('stays where it is when the link names a flow that lies lower on the stack', async () => {
    await logIn();
    await open('orla://transfers');
    await open('orla://credit-cards');
    await open('orla://transfers');
    // Links to `transfers` and `dashboard` neither start them again nor clear away what lies above
    // them. A voice shortcut to the dashboard does clear it, as the last test shows.
    await open('orla://dashboard');
    expect(app.stack).toEqual(['auth', 'dashboard', 'transfers', 'credit-cards']);
  });

  // The flow to open travels in `type`; the identifier may be spelled differently, as
  // `credit_cards` is for `credit-cards`.
  const say = async (persistentIdentifier: string, type: string) => {
    const shortcutInfo = { persistentIdentifier, title: '', userInfo: { type } };
    TestBed.inject(SiriShortcutsHandler).activateSiriShortcut({ shortcutInfo });
    await settleFlows();
  };

  const link = () => open('orla://transfers');
  const shortcut = () => say('transfers', 'transfers');
  // Wraps the end of the transaction in a subscription, so that `end` can finish it by
  // `unsubscribe`, just as it does a request.
  const transaction = () => new Subscription(TestBed.inject(TransactionDesk).begin());
  const request = () => {
    const work = new Subscription();
    TestBed.inject(LinkPause).waitFor(work);
    return work;
  };
  /** Until what came meanwhile may open. */
  const readResult = async () => {
    vi.advanceTimersByTime(3000);
    vi.useRealTimers();
    await settleFlows();
  };
  const end = async (work: Subscription) => {
    // The clock is faked before the work ends, so that an interval started by that end is a fake
    // one, which `readResult` can run forward by 3000 ms. `setTimeout` is not on the list and
    // stays real.
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'] });
    work.unsubscribe();
    await settleFlows();
  };

  it.each([
    ['link', 'transaction', link, transaction],
    ['shortcut', 'transaction', shortcut, transaction],
    ['link', 'request', link, request],
    ['shortcut', 'request', shortcut, request],
  ])('holds a %s back until the result of a %s has been shown', async (_kind, _work, arrive, begin) => {
    await logIn();
    TestBed.inject(OpenFromOutside);
    const work = begin();
    await arrive();
    await end(work);
    // The work is over here, but no time has passed for reading its result, so the arrival still
    // waits.
    expect(app.stack).toEqual(['auth', 'dashboard']);
    await readResult();
    expect(app.stack).toEqual(['auth', 'dashboard', 'transfers']);
  });

  const notice = async () => {
    // False tells the caller not to start the flow itself; the tests below show that it opens all
    // the same, once nothing holds it back.
    expect(TestBed.inject(MAY_START_FLOW)({ appLink: 'transfers', appLinkData: {} })).toBe(false);
    await settleFlows();
  };

  it.each([
    ['link', link],
    ['notice', notice],
  ])('holds a %s back for what began while its flow was on its way', async (_kind, arrive) => {
    await logIn();
    // Not awaited, so that the request begins between the arrival and the start of its flow.
    // Awaiting here would let `transfers` open before there was anything to wait for.
    const opening = arrive();
    const work = request();
    await opening;
    await end(work);
    expect(app.stack).toEqual(['auth', 'dashboard']);
    await readResult();
    expect(app.stack).toEqual(['auth', 'dashboard', 'transfers']);
  });

  it('opens a notice that is tapped again while its page is on its way', async () => {
    await logIn();
    const tap = () => TestBed.inject(MAY_START_FLOW)({ appLink: 'transfers', appLinkData: {} });
    tap();
    // Goes forward in the smallest steps and stops as soon as the flow is on the stack;
    // `settleFlows` would run past the moment that this test needs.
    while (!app.stack.includes('transfers')) await Promise.resolve();
    // Makes the running flow agree to start anew, so the second tap meets a restart while the
    // first is unfinished. There must still be one `transfers` on the stack, and its page must be
    // reached.
    Object.assign(app.manager.getCurrentFlow()!, { startsAnewFor: () => true });
    tap();
    await settleFlows();
    expect([app.stack, app.address]).toEqual([
      ['auth', 'dashboard', 'transfers'],
      '/private/transfers/transfers-first',
    ]);
  });

  it.each([
    ['link', link],
    ['shortcut', shortcut],
  ])('opens a %s that was held back for one customer for no other', async (_kind, arrive) => {
    await logIn();
    const work = request();
    await arrive();
    // The session ends while the request still runs, so the held arrival outlives the customer it
    // was meant for unless it is dropped.
    TestBed.inject(SessionEnd).ended$.next('inactive');
    logged$.next(false);
    await end(work);
    await app.manager.resetFlowStack();
    await readResult();
    await logIn();
    // Asks, as the next customer, for whatever is still waiting; nothing may come of it.
    await TestBed.inject(OpenFromOutside).openWaiting();
    await settleFlows();
    expect(app.stack).toEqual(['auth', 'dashboard']);
  });

  it('does the newest voice shortcut above the dashboard, once, so that a logout leads to the login', async () => {
    await say('transfers', 'transfers');
    await say('credit_cards', 'credit-cards');
    // Of the two shortcuts spoken before the login only the later one, `credit-cards`, opens.
    await logIn();
    expect(app.stack).toEqual(['auth', 'dashboard', 'credit-cards']);

    await say('transfers', 'transfers');
    // `credit-cards` has gone: a shortcut opens directly above the dashboard, not on top of the
    // flow before it.
    expect(app.stack).toEqual(['auth', 'dashboard', 'transfers']);
    await say('account_summary', 'dashboard');
    expect(app.stack).toEqual(['auth', 'dashboard']);

    // Only the login is left, and no shortcut that has been done already comes back.
    await app.manager.resetFlowStack();
    expect(app.stack).toEqual(['auth']);
  });
});
