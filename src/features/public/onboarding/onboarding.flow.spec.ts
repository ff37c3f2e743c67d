/*
 * Sends events through `PublicOnboardingFlow` and checks the page it ends on and whether the
 * facade was reset. The facade is a stub, so only the choice of steps is tested.
 */
import { startTestFlow } from '#core/flows/testing/flow-harness';

import { OnBoardingFacade } from './onboarding.facade';
import { PublicOnboardingFlow } from './onboarding.flow';
import { publicOnboarding } from './onboarding.flow-names';

describe('PublicOnboardingFlow', () => {
  const startOnboarding = async (isConfirmed = true) => {
    // No user exists in this stub, so `next` on the join page leads to `createUser`, and `back`
    // from the PIN returns there.
    const facade = {
      onlineAccountOpeningDetails: { value: isConfirmed ? {} : undefined },
      postCreateUserAuthResponse: { value: undefined },
      forgetPassword: vi.fn(),
      reset: vi.fn(),
    };
    const providers = [{ provide: OnBoardingFacade, useValue: facade }];
    const neighbours = ['somethingWentWrong'];
    return { facade, flow: await startTestFlow(publicOnboarding, PublicOnboardingFlow, { neighbours, providers }) };
  };

  it('tells nobody that the identity is confirmed when it is not', async () =>
    expect((await startOnboarding(false)).flow.page).toBe('onboarding/join'));

  // Each row starts on the success page: two `next` reach `createUser`, and one `confirm` more the
  // PIN. The last column tells whether `reset` must have run exactly once.
  it.each([
    [['success'], 'onboarding/success', false],
    [['next', 'next', 'confirm', 'confirm', 'confirm'], 'main/first', true],
    [['next', 'next', 'confirm', 'confirm', 'back'], 'main/first', true],
    [['next', 'cancel'], 'main/first', true],
    [['next', 'back'], 'main/first', true],
    [['next', 'next', 'back'], 'onboarding/join', false],
    [['next', 'next', 'cancel'], 'main/first', true],
    [['next', 'next', 'confirm', 'back'], 'onboarding/createUser', false],
    [['next', 'next', 'confirm', 'cancel'], 'main/first', true],
    // What is known stays for the next try.
    [['next', 'next', 'error'], 'somethingWentWrong/first', false],
    [['next', 'next', 'confirm', 'error'], 'somethingWentWrong/first', false],
  ])('after %j shows %s', async (events, page, isForgotten) => {
    const { facade, flow } = await startOnboarding();
    // One at a time, since the page opened by one event decides what the next one means.
    for (const name of events) await flow.send({ name });
    expect(flow.page).toBe(page);
    expect(facade.reset).toHaveBeenCalledTimes(isForgotten ? 1 : 0);
    if (events.includes('error')) expect(flow.data).toMatchObject({ isFromOnBoarding: true });
  });
});
