import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { Transition } from '#core/flows/flow-events';
import { startTestFlow } from '#core/flows/testing/flow-harness';
import { provideConnection } from '#core/http/provide-connection';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

import { DashboardFacade } from './dashboard.facade';
import { PrivateDashboardFlow } from './dashboard.flow';
import { privateDashboard } from './dashboard.flow-names';
import { DashboardTab } from './dashboard.types';

/**
 * These are names of flows, not of events: `addPayment`, for one, is an event that opens `sadad`.
 * A destination that is to be tested needs its flow in this list.
 */
const neighbours = ['accounts', 'transfers', 'sadad', 'billPayment', 'esal', 'governmentPayment', 'ipo-dashboard'];

/**
 * Starts a new flow for each test. The accounts facade is replaced by two mocks because the flow
 * calls it by itself: `reloadAccounts` on start and resume, `keepSelected` when another flow opens
 * above it.
 */
async function startDashboard() {
  const accountsFacade = { keepSelected: vi.fn(), reloadAccounts: vi.fn() };
  const providers = [
    provideConnection(),
    provideHttpClientTesting(),
    { provide: AccountsFacade, useValue: accountsFacade },
  ];
  const flow = await startTestFlow(privateDashboard, PrivateDashboardFlow, { neighbours, providers });
  return { flow, accountsFacade };
}

describe('the dashboard flow', () => {
  it.each([
    [{ name: 'accounts' }, 'accounts/first', {}],
    [{ name: 'transfers', data: { id: 0 } }, 'transfers/first', { id: 0 }],
    [{ name: 'paymentHistory', data: { id: 5 } }, 'sadad/first', { step: 'paymentHistory', data: { id: 5 } }],
    [{ name: 'addPayment' }, 'sadad/first', { step: 'addPayment' }],
    [{ name: 'payments' }, 'billPayment/first', {}],
    [{ name: 'addEsalPayment' }, 'esal/first', { step: 'newEsalPayment' }],
    [{ name: 'pay' }, 'governmentPayment/first', {}],
    [
      { name: 'ipo-dashboard', data: { step: 'sellIpoDashboard' } },
      'ipo-dashboard/first',
      { step: 'sellIpoDashboard' },
    ],
    [{ name: 'back' }, 'dashboard/dashboard', {}],
    [{ name: 'nobody knows it' }, 'dashboard/dashboard', {}],
  ])('after %j shows %s', async (event, page, data) => {
    const { flow } = await startDashboard();
    await flow.send(event);
    expect(flow.page).toBe(page);
    // Only the listed properties are compared, so a row with `{}` accepts whatever data the flow
    // has. The rows with a step or an id are the ones that pin the start data.
    expect(flow.data).toMatchObject(data);
  });

  it('comes back from the coming-soon page, and goes on to others', async () => {
    const { flow } = await startDashboard();
    // The current flow is looked up on each call, not once, so the helper still works after the
    // test has moved between pages.
    const showComingSoon = () => flow.manager.getCurrentFlow()!.startStep(privateDashboard.steps.comingSoon);
    await showComingSoon();
    await flow.send({ name: 'back' });
    // `comingSoonProcess` has no case for `back`, so the page stays. It takes `cancel` to return
    // to the dashboard, and `transfers` is handed on to `dashboardProcess`.
    expect(flow.page).toBe('dashboard/comingSoon');
    await flow.send({ name: 'cancel' });
    expect([flow.page, flow.data['transition']]).toEqual(['dashboard/dashboard', Transition.Back]);
    await showComingSoon();
    await flow.send({ name: 'transfers' });
    expect(flow.page).toBe('transfers/first');
  });

  it.each([
    [{}, DashboardTab.PAYMENTS, undefined],
    [{ step: 'addPayment' }, DashboardTab.PAYMENTS, undefined],
    [{ step: 'pfCalculatorHub' }, DashboardTab.FINANCE, 'pfCalculatorHub'],
    [{ step: 'sellIpoDashboard' }, DashboardTab.WEALTH, 'sellIpoDashboard'],
  ])('after a feature of the payments tab that ends with %j shows %s', async (data, tab, step) => {
    const { flow } = await startDashboard();
    const facade = TestBed.inject(DashboardFacade);
    // Has to follow the start, because `start` lands on the accounts tab when no step is given and
    // would overwrite this choice.
    facade.tab = DashboardTab.PAYMENTS;
    await flow.send({ name: 'payments' });
    await flow.manager.finishFlow(flow.manager.getCurrentFlow()!, data);
    // A step that is no landing, such as `addPayment`, leaves the payments tab and keeps no link.
    // `pfCalculatorHub` changes the tab to finance and is kept, because `land` sets the tab first,
    // which clears the old link, and stores the new one after that.
    expect([facade.tab, facade.appLinkData.value?.step]).toEqual([tab, step]);
  });

  it('asks for the accounts again when the customer comes back', async () => {
    const { flow, accountsFacade } = await startDashboard();
    await flow.send({ name: 'transfers' });
    await flow.manager.finishFlow(flow.manager.getCurrentFlow()!);
    // One call comes from `start` and the second from `resume`, since balances may have changed
    // while the transfers were open.
    expect(accountsFacade.reloadAccounts).toHaveBeenCalledTimes(2);
  });
});
