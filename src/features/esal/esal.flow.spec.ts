/*
 * Runs the real flow against a double of the facade, from a given entry step through a list of
 * events, and checks the page it ends on. The cases settle where Back and Cancel lead, which
 * depends on the entry step and on where the payment was begun.
 */
import { startTestFlow } from '#core/flows/testing/flow-harness';

import { EsalFacade } from './esal.facade';
import { PrivateActivateEsalFlow } from './esal.flow';
import { privateActivateEsal } from './esal.flow-names';

class FacadeDouble {
  readonly choice = { clear: () => undefined };
  isEsalPayerMaintenance = false;

  reset(): void {
    this.resetNewPayment();
  }
  /**
   * Without an argument the mark goes back to false, which is what lets the last case end at the
   * invoices rather than the payer IDs.
   */
  resetNewPayment({ isEsalPayerMaintenance = false } = {}): void {
    this.isEsalPayerMaintenance = isEsalPayerMaintenance;
  }
}

describe('the eSal flow', () => {
  const addPayer = ['newEsalPayment', 'newEsalReview', 'confirm'];

  it.each([
    ['a new payment closes into the invoices', undefined, ['newEsalPayment', 'back'], 'esal/esalDashboard'],
    ['one that began the flow ends it', 'newEsalPayment', ['newEsalReview', 'back', 'cancel'], 'main/'],
    [
      'one from the payer IDs returns there',
      'payerIdMaintenance',
      ['newEsalPayment', 'back'],
      'esal/payerIdMaintenance',
    ],
    ['so does its result', 'payerIdMaintenance', [...addPayer, 'back'], 'esal/payerIdMaintenance'],
    [
      'a later one from the invoices does not',
      'payerIdMaintenance',
      ['newEsalPayment', 'newEsalReview', 'cancel', ...addPayer, 'back'],
      'esal/esalDashboard',
    ],
  ])('%s', async (_what, step, events, page) => {
    const providers = [{ provide: EsalFacade, useClass: FacadeDouble }];
    const flow = await startTestFlow(privateActivateEsal, PrivateActivateEsalFlow, { providers, data: { step } });
    // Sent one at a time, since each event is answered by the step that the one before it led to.
    for (const name of events) await flow.send({ name });
    expect(flow.page).toContain(page);
  });
});
