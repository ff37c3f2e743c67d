import { startTestFlow } from '#core/flows/testing/flow-harness';

import { EsalFacade } from './esal.facade';
import { PrivateActivateEsalFlow } from './esal.flow';
import { privateActivateEsal } from './esal.flow-names';

describe('the eSal flow', () => {
  it.each([
    ['a new payment closes into the invoices', ['newEsalPayment', 'back'], 'esalDashboard'],
    [
      'a retry returns to the summary',
      ['invoicePayment', 'invoicePaymentSummary', 'invoicePaymentFailed', 'next'],
      'invoicePaymentSummary',
    ],
    [
      'a retry of a new payment returns to its review',
      ['newEsalPayment', 'newEsalYourInvoice', 'next', 'invoicePaymentFailed', 'next'],
      'newEsalReview',
    ],
  ])('%s', async (_what, events, step) => {
    const providers = [{ provide: EsalFacade, useValue: { reset: vi.fn(), startNewPayment: vi.fn() } }];
    const flow = await startTestFlow(privateActivateEsal, PrivateActivateEsalFlow, { providers });
    for (const name of events) await flow.send({ name });
    expect(flow.page).toBe(`esal/${step}`);
  });
});
