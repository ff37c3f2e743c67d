/*
 * Runs PublicAuthFlow in the flow harness against a fake LoginFacade and checks which page is in
 * sight after a chain of events. startAuth builds a fresh flow for each case, and its send
 * function gives back the page reached at the end. The table covers plain navigation; the tests
 * after it also look at the facade, the stack and the data.
 */
import { Subject } from 'rxjs';

import { Transition } from '#core/flows/flow-events';
import { startTestFlow } from '#core/flows/testing/flow-harness';
import { LoginFacade } from '#shared/session/login.facade';

import { PublicAuthFlow } from './auth.flow';
import { publicAuth } from './auth.flow-names';

/**
 * Flows that auth may start. In the expectations their page reads as the flow's name and "/first".
 */
const neighbours = [
  ...['dashboard', 'accounts', 'forgotCredentials', 'signup', 'onboarding', 'resetPassword', 'inactiveAccount'],
  ...['somethingWentWrong', 'mura-rewards'],
];

/**
 * The overrides are spread before onLogout, so no test can replace the subject that the flow
 * subscribes to in its constructor. Without overrides the terms count as accepted and no code is
 * required.
 */
async function startAuth(loginFacade: Partial<Record<keyof LoginFacade, unknown>> = {}) {
  const onLogout = new Subject<void>();
  const facade = { termsAccepted: true, endLeftSession: vi.fn(), ...loginFacade, onLogout };
  const providers = [{ provide: LoginFacade, useValue: facade }];
  const flow = await startTestFlow(publicAuth, PublicAuthFlow, { neighbours, providers });
  const send = async (...names: string[]) => {
    // Each event is awaited, because the next one is meant for the step or flow that this one
    // opens.
    for (const name of names) await flow.send({ name });
    return flow.page;
  };
  return { flow, facade, send };
}

describe('PublicAuthFlow', () => {
  it.each([
    [['dashboard'], 'dashboard/first'],
    [['mura-rewards'], 'mura-rewards/first'],
    [['forgotCredentials'], 'forgotCredentials/first'],
    [['reset'], 'resetPassword/first'],
    [['error'], 'somethingWentWrong/first'],
    [['back'], 'auth/login'],
    [['mfa'], 'dashboard/first'],
    [['returnLogin', 'terms'], 'dashboard/first'],
    [['returnLogin', 'login'], 'auth/login'],
    [['fastLogin', 'confirm'], 'dashboard/first'],
    [['fastLogin', 'back'], 'forgotCredentials/first'],
    [['enterIqama', 'redirectToSignup', 'signup'], 'signup/first'],
    [['enterIqama', 'redirectToLogin', 'back'], 'auth/enterIqama'],
    [['enterIqama', 'redirectToSignup', 'back'], 'auth/enterIqama'],
    [['downloadVeltraMobile', 'back'], 'auth/login'],
    [['fastLogin', 'fastLoginBlocked', 'back'], 'auth/login'],
    [['enterIqama', 'downloadVeltraMobile', 'login'], 'auth/login'],
  ])('after %j shows %s', async (events, page) => expect(await (await startAuth()).send(...events)).toBe(page));

  it('keeps whoever typed three wrong PINs out of the private area, whoever was logged in before', async () => {
    const { flow, send } = await startAuth({ state: 'loggedIn', logged: { value: true } });
    // Confirm completes a login on the card step, but on the blocked step it must not, even though
    // the facade still says loggedIn.
    expect(await send('fastLogin', 'fastLoginBlocked', 'confirm')).toBe('auth/login');
    expect(flow.stack).not.toContain('dashboard');
  });

  it('asks for new terms, and ends the login of a customer who does not accept them', async () => {
    const { facade, send } = await startAuth({ termsAccepted: false });
    expect(await send('returnLogin', 'terms')).toBe('auth/terms');
    expect(await send('back')).toBe('auth/login');
    expect(facade.endLeftSession).toHaveBeenCalledOnce();
  });

  it('leaves the terms when the session ends', async () => {
    const { flow, facade, send } = await startAuth({ termsAccepted: false });
    await send('returnLogin', 'terms');
    // The page is checked right after this without awaiting, so the step back has to happen within
    // the emission itself.
    facade.onLogout.next();
    expect(flow.page).toBe('auth/login');
  });

  it('opens the link that waited above the dashboard, for one login only', async () => {
    const { flow, facade, send } = await startAuth({
      logged: { value: true },
      communicationPayload: { appLink: 'accounts', appLinkData: { step: 'details' } },
    });
    expect(await send('dashboard')).toBe('accounts/first');
    expect(flow.stack).toEqual(['main', 'auth', 'dashboard', 'accounts']);
    expect(flow.data).toMatchObject({ step: 'details', transition: Transition.Fade });
    expect(facade).toMatchObject({ communicationPayload: null });
  });

  it('comes back at the login, whatever page it was left at', async () => {
    const { flow, send } = await startAuth();
    await send('enterIqama', 'onboarding');
    // Auth was left at enterIqama. Finishing the flow above resumes it, and resume answers with
    // the login step and passes on the data of the finished flow.
    await flow.manager.finishFlow(flow.manager.getCurrentFlow()!, { from: 'onboarding' });
    expect(flow.page).toBe('auth/login');
    expect(flow.data).toMatchObject({ from: 'onboarding' });
  });
});
