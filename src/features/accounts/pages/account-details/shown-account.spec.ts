import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { ActiveFlow } from '#core/flows/active-flow';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

import { ShownAccount } from './shown-account';

describe('the account on its page', () => {
  it.each([
    ['the one of a notice', 7, [{ id: 4 }], 7],
    ['the selected one', undefined, [{ id: 4 }, { id: 5, primary: true }], 5],
    ['the first, without a primary one', undefined, [{ id: 4 }, { id: 5 }], 4],
    ['none, without any', undefined, [], undefined],
  ])('is %s, and services act on it', (_case, notified, found, id) => {
    const accountsFound = found.map((account) => new Account(account));
    const facade = {
      accountsFound,
      // Up-to-date accounts spare the test the step that reads the balance again.
      areOutdated: () => false,
      selectedAccount: undefined as Account | undefined,
      // Yields undefined when no account is primary; with the ids 4 and 5 the service must then
      // fall back to the first, 4.
      findSelected: () => of(accountsFound.find(({ primary }) => primary)),
      selectById: (wanted: number) => of((facade.selectedAccount = new Account({ id: wanted }))),
    };
    TestBed.configureTestingModule({
      providers: [ShownAccount, { provide: AccountsFacade, useValue: facade }, { provide: ActiveFlow, useValue: {} }],
    });
    const shown = TestBed.inject(ShownAccount);
    // The facade's observables come from of() and emit at once, so the account is set before the
    // next line reads it.
    shown.open(notified).subscribe();
    expect([shown.account()?.id, facade.selectedAccount?.id]).toEqual([id, id]);
  });
});
