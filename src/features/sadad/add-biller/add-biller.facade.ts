/*
 * Offers the billers by group for the form and turns the customer's draft into a saved bill. The
 * form page fills the draft, the review page reads it, and createBillManagement builds the request
 * from the same object, so the draft has to be filled before saving. The flow resets this state
 * when it starts, because the facade itself lives as long as the application.
 */
import { inject, Injectable } from '@angular/core';
import { forkJoin, map, type Observable, switchMap } from 'rxjs';

import { BillerBasic, BillerGroup } from '#api/records/sadad/billers';
import { AddBill, BillDetail } from '#api/records/sadad/bills';
import { toChooseFrom } from '#core/http/response';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CustomerFacade } from '#shared/session/customer-facade';

import { BillsPrivateApi } from '../api/bills-private.api';

export interface BillerGroupEntry {
  readonly key: string;
  readonly name: string;
  readonly billers: readonly BillerBasic[];
}

class AddBillerState {
  readonly draft: { biller?: BillerBasic; subscriberNo?: string; shortName?: string } = {};
  readonly createdBiller = new FacadeStore<AddBill>();
}

/** Knows the billers of Sadad, and saves a bill so that it can be paid together with others. */
@Injectable({ providedIn: 'root' })
export class AddSadadBillerFacade extends CustomerFacade<AddBillerState> {
  private readonly billsApi = inject(BillsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new AddBillerState());
  }

  get draft() {
    return this.state.draft;
  }

  /** Every group with its billers, ordered by the group's key as a text. */
  getBillersGroup(): Observable<BillerGroupEntry[]> {
    // The key is the id as a text, since both the request parameter and the sort need one. A group
    // without a description shows its key as its name.
    const withBillers = ({ id, description }: BillerGroup) =>
      this.billsApi
        .getBillersByGroupId({ params: { groupId: String(id) } })
        .pipe(map((billers) => ({ key: String(id), name: description || String(id), billers })));
    // forkJoin asks for the billers of the groups side by side and emits once, when the last
    // answer is in, so one failed request fails the whole load. As texts the keys 10, 2 and 1 come
    // out as 1, 10, 2.
    return this.billsApi.getBillersGroup().pipe(
      map(toChooseFrom),
      switchMap((groups) => forkJoin(groups.map(withBillers))),
      map((groups) => groups.sort((first, second) => (first.key < second.key ? -1 : 1))),
    );
  }

  createBillManagement(): Observable<TransactionResult<AddBill>> {
    const { biller, subscriberNo, shortName } = this.draft;
    // The optional chaining leaves a field undefined where the draft has no value; only the short
    // name is trimmed.
    const bill = new BillDetail({
      biller: biller?.id,
      billerDescription: biller?.description,
      subscription: subscriberNo,
      nickname: shortName?.trim(),
    });
    const body = new AddBill({ bill, alreadyExecuted: false });
    return this.transactions.run({ ...this.billsApi.additions, body, store: this.state.createdBiller });
  }
}
