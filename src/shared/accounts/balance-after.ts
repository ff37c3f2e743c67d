import { computed, inject, type Signal } from '@angular/core';
import { EMPTY } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';

import { pageLoad } from '../page/page-load';
import { AccountsFacade } from './accounts.facade';

/** For a field of a result page: reads the account that has paid again. Its balance is absent until it has come. */
export function balanceAfter(account: Account | undefined): Signal<Amount | undefined> {
  const accountsFacade = inject(AccountsFacade);
  const current = pageLoad(() => (account ? accountsFacade.readAgain(account) : EMPTY));
  return computed(() => current.value()?.balance);
}
