/*
 * Keeps the selected contract and makes the requests about contracts. It is a single instance for
 * the whole application, which is how the tab hands a contract to the pages and to the rename
 * form. Details and renaming use the id of the selection at the moment of the call, so select
 * first.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { AccountNicknameUpdate } from '#api/records/accounts/account-details';
import { TakafulAccount, TakafulDetailsWithTransactions } from '#api/records/takaful/policies';
import { CustomerFacade } from '#shared/session/customer-facade';

import { TakafulPrivateApi } from './api/takaful-private.api';

/** The customer's takaful contracts, and the one that they have opened. */
@Injectable({ providedIn: 'root' })
export class TakafulFacade extends CustomerFacade<{ selected?: TakafulAccount }> {
  private readonly takafulApi = inject(TakafulPrivateApi);

  constructor() {
    super(() => ({}));
  }

  get selectedTakafulAccount(): TakafulAccount | undefined {
    return this.state.selected;
  }
  /**
   * Takes no undefined, unlike the getter: a selection can be replaced but not cleared through it.
   */
  set selectedTakafulAccount(contract: TakafulAccount) {
    this.state.selected = contract;
  }

  /**
   * An omitted flag stays out of the query altogether, whereas an explicit false is sent.
   */
  getContracts(getHidden?: boolean): Observable<TakafulAccount[]> {
    return this.takafulApi.getContracts({ query: getHidden === undefined ? {} : { getHidden } });
  }

  getContractDetails(): Observable<TakafulDetailsWithTransactions> {
    return this.takafulApi.getContractsById({ params: { id: String(this.selectedTakafulAccount?.id) } });
  }

  postUpdateNickname(newNickname: string): Observable<unknown> {
    const body = new AccountNicknameUpdate({ id: this.selectedTakafulAccount?.id, newNickname });
    return this.takafulApi.patchContractsUpdateAccountNickname({ body });
  }
}
