import { Transition } from '#core/flows/flow-events';
import { startTestFlow } from '#core/flows/testing/flow-harness';

import { publicInactiveAccount, somethingWentWrong } from './errors.flow-names';
import { PublicInactiveAccountFlow } from './inactive-account.flow';
import { SomethingWentWrongFlow } from './something-went-wrong.flow';

const neighbours = ['onboarding', 'somethingWentWrong'];

describe('the flows for customers who cannot go on', () => {
  it.each([
    ['where the customer was', 'cancel', {}, ['main'], 'main/first'],
    ['where the customer was', 'back', {}, ['main'], 'main/first'],
    [
      'a new onboarding, when that had failed',
      ...(['cancel', { isFromOnBoarding: true }, ['main', 'onboarding'], 'onboarding/first'] as const),
    ],
  ])('leave the error page for %s at "%s"', async (_case, name, data, stack, page) => {
    const flow = await startTestFlow(somethingWentWrong, SomethingWentWrongFlow, { data, neighbours: ['onboarding'] });
    await flow.send({ name });
    expect([flow.stack, flow.page, flow.data['transition']]).toEqual([stack, page, Transition.Back]);
  });

  it.each([
    ['back', ['main']],
    ['success', ['main', 'onboarding']],
  ])('lead from the inactive account at "%s" to %j', async (name, stack) => {
    const flow = await startTestFlow(publicInactiveAccount, PublicInactiveAccountFlow, { neighbours });
    await flow.send({ name });
    expect(flow.stack).toEqual(stack);
  });
});
