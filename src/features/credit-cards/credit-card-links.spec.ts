/*
 * Checks when a link may open a card application or the instalments. Each case starts the real
 * flow in the test harness, with its facades replaced by small stubs, and compares the page that
 * is open afterwards. A flow that starts shows its own first page, while one that does not leaves
 * `main/first` open.
 */
import { Card } from '#api/records/credit-cards/card';
import { startTestFlow } from '#core/flows/testing/flow-harness';
import { MonthlyExpensesFacade } from '#features/lending/monthly-expenses.facade';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { LoginFacade } from '#shared/session/login.facade';

import { ApplyCreditCardFacade } from './apply/apply-credit-card.facade';
import { PrivateApplyCreditCardFlow } from './apply/apply-credit-card.flow';
import { CreditCardsFacade } from './credit-cards.facade';
import { privateActivateCreditCardInstallment, privateApplyCreditCard } from './credit-cards.flow-names';
import { InstallmentFacade } from './installments/installment.facade';
import { PrivateActivateCreditCardInstallmentFlow } from './installments/installment.flow';

describe('a link to the credit cards', () => {
  it.each([
    [false, 'applyCreditCard/accountSelection'],
    [true, 'main/first'],
  ])('opens no application after a login with a card (%s)', async (isFastLogin, page) => {
    // The stubs have nothing but `reset`, so a start that called anything else on these facades
    // would fail.
    const emptied = [ApplyCreditCardFacade, DeliveryAddressFacade, MonthlyExpensesFacade].map((provide) => ({
      provide,
      useValue: { reset: () => undefined },
    }));
    const providers = [...emptied, { provide: LoginFacade, useValue: { isFastLogin } }];
    const flow = await startTestFlow(privateApplyCreditCard, PrivateApplyCreditCardFlow, { providers });
    expect(flow.page).toBe(page);
  });

  // Arrears codes 0 and 1 open the instalments if the feature is enabled. Code 2, or the feature
  // missing, is each enough to prevent it.
  it.each([
    ['0', true, 'creditCardInstallment/installmentTransaction'],
    ['1', true, 'creditCardInstallment/installmentTransaction'],
    ['2', true, 'main/first'],
    ['0', false, 'main/first'],
  ])('opens instalments only where the card offers them (arrears %s, role %s)', async (delinquentCode, has, page) => {
    const selectedCard = new Card({ id: 0, delinquentCode });
    // Both facades are given the same card, so it does not matter which of them the flow asks.
    // `getEnabledFeatures` answers alike whatever it is asked, so the name of the feature is not
    // checked here.
    const providers = [
      { provide: CreditCardsFacade, useValue: { selectedCard } },
      { provide: InstallmentFacade, useValue: { selectedCard, draft: {}, select: () => 0, reset: () => 0 } },
      { provide: MenuOptionsFacade, useValue: { getEnabledFeatures: () => has } },
    ];
    const names = privateActivateCreditCardInstallment;
    const flow = await startTestFlow(names, PrivateActivateCreditCardInstallmentFlow, { providers });
    expect(flow.page).toBe(page);
  });
});
