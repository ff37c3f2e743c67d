import { TestBed } from '@angular/core/testing';

import { startTestFlow } from '#core/flows/testing/flow-harness';
import { ApplicationFacade } from '#shared/application/application.facade';
import { LoginFacade } from '#shared/session/login.facade';

import { ForgotCredentialsFacade, ForgotCredentialsType } from './forgot-credentials.facade';
import { PublicForgotCredentialsFlow } from './forgot-credentials.flow';
import { publicForgotCredentials } from './forgot-credentials.flow-names';

async function start(data = {}) {
  const application = { isAForgotCredentials: false };
  const facade = { typeOfCredentials: undefined, reset: vi.fn() };
  const flow = await startTestFlow(publicForgotCredentials, PublicForgotCredentialsFlow, {
    data,
    neighbours: ['inactiveAccount', 'somethingWentWrong'],
    providers: [
      { provide: ApplicationFacade, useValue: application },
      { provide: ForgotCredentialsFacade, useValue: facade },
      { provide: LoginFacade, useValue: { forgetMfa: vi.fn() } },
    ],
  });
  const send = async (...names: string[]) => {
    for (const name of names) await flow.send({ name });
    return flow.page;
  };
  return { application, facade, flow, send };
}

describe('the way to new credentials', () => {
  afterEach(() => TestBed.resetTestingModule());

  it.each([
    [['next', 'next', 'next', 'next', 'reset'], 'forgotCredentials/reset'],
    [['next', 'next', 'back', 'back'], 'forgotCredentials/credentialOptions'],
    [['next', 'next', 'next', 'next', 'back'], 'forgotCredentials/credentialOptions'],
    [['next', 'error'], 'somethingWentWrong/first'],
  ])('after %j shows %s, and still counts as a recovery', async (events, page) => {
    const { application, send } = await start();
    expect(await send(...events)).toBe(page);
    expect(application.isAForgotCredentials).toBe(true);
  });

  it.each([
    [['back'], 'main/first'],
    [['next', 'confirm'], 'main/first'],
    [['next', 'inactiveAccount'], 'inactiveAccount/first'],
    [['next', 'next', 'next', 'confirm'], 'main/first'],
    [['next', 'next', 'next', 'back'], 'main/first'],
    [['next', 'next', 'next', 'next', 'cancel'], 'main/first'],
    [['next', 'next', 'next', 'next', 'reset', 'back'], 'main/first'],
    [['next', 'next', 'next', 'next', 'reset', 'confirm'], 'main/first'],
  ])('after %j has ended at %s and forgotten its customer', async (events, page) => {
    const { application, facade, send } = await start();
    expect(await send(...events)).toBe(page);
    expect(application.isAForgotCredentials).toBe(false);
    expect(facade.reset).toHaveBeenCalledOnce();
  });

  it('begins with the id where it is clear that a password was forgotten', async () => {
    const { facade, flow, send } = await start({ flowName: 'returnLogin' });
    expect([flow.page, flow.data['flowName']]).toEqual(['forgotCredentials/iqama', 'returnLogin']);
    expect(facade.typeOfCredentials).toBe(ForgotCredentialsType.FORGOT_PASSWORD);
    expect(await send('backToReturnLoginOrResetPass')).toBe('main/first');
  });

  it('goes back where it came from with the button of the phone, too', async () => {
    const { send } = await start({ flowName: 'returnLogin' });
    expect(await send('back')).toBe('main/first');
  });
});
