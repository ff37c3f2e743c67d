/*
 * Runs the dashboard with its real child components and faked facades, and writes a note on the
 * middle of three transactions. The rows carry no ids, so the test covers the matching by
 * reference from the details sheet to the list. It works through the DOM and waits for the fixture
 * to settle between the steps.
 */
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import { AccountTransaction } from '#api/records/accounts/transactions';
import { ActiveFlow } from '#core/flows/active-flow';
import { TransactionsFacade } from '#features/accounts/transactions.facade';
import { provideTestTexts } from '#kit/testing/test-texts';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';

import { GoldAccountFacade } from '../../gold-account.facade';
import { GoldAccountDashboardComponent } from './gold-account-dashboard.component';

/**
 * Searches the whole document rather than the fixture, and returns an array so that at() works.
 */
const find = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)];

it('a note changes only its own transaction, also where the bank names no ids', async () => {
  // The grams in the description are all that tells the rows apart.
  const bought = (grams: string) => new AccountTransaction({ transactionDescription: `Gold bought, ${grams} g` });
  const rows = ['10', '20', '30'].map(bought);
  // There is no linkedAccount, so the dashboard doesn't ask for a rate and the fake needs no
  // getRates.
  const gold = { openGold: () => of({ id: 3 }), getTransactions: () => of(rows), selectedGoldAccount: { id: 3 } };
  TestBed.configureTestingModule({
    providers: [
      provideTestTexts(),
      { provide: AccountsFacade, useValue: { getAccountDetails: () => of({}) } },
      { provide: ActiveFlow, useValue: {} },
      { provide: GoldAccountFacade, useValue: gold },
      { provide: MenuOptionsFacade, useValue: { getAvailableFeatures: () => [] } },
      { provide: TransactionsFacade, useValue: { updateCustomDescription: () => of({}) } },
    ],
  });
  const fixture = TestBed.createComponent(GoldAccountDashboardComponent);
  await fixture.whenStable();
  // The second round starts from the row that the first one replaced, so it fails if the sheet or
  // the list still holds the old object.
  for (const note of ['For the wedding', 'For Huda']) {
    // Index 1 is the 20 g row.
    find('app-transaction-row button')[1].click();
    await fixture.whenStable();
    find('[data-test="gold-note"] button').at(-1)!.click();
    await fixture.whenStable();
    const field = document.querySelector('textarea')!;
    field.value = note;
    // Setting the value from code fires no event, so the field would not learn of the text without
    // this.
    field.dispatchEvent(new Event('input'));
    find('.qui-hub qui-text').at(-1)!.click();
    await fixture.whenStable();
    // Checks all three rows in order, so a note on a neighbour's row or a lost row fails as well.
    expect(find('app-transaction-row').map(({ textContent }) => textContent)).toEqual([
      expect.stringContaining('10 g'),
      expect.stringMatching(`20 g.*${note}`),
      expect.stringContaining('30 g'),
    ]);
  }
});
