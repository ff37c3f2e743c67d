import { inject, Injectable } from '@angular/core';
import { type Observable } from 'rxjs';

import { BillerBasic } from '#api/records/sadad/billers';
import { AddBill, BillDetail } from '#api/records/sadad/bills';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CustomerFacade } from '#shared/session/customer-facade';

import { BillsPrivateApi } from '../api/bills-private.api';

class AddBillerState {
  readonly draft: { biller?: BillerBasic; subscriberNo?: string; shortName?: string } = {};
  readonly createdBiller = new FacadeStore<AddBill>();
}

/** Saves a bill, so that it can be paid together with others. */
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

  createBillManagement(): Observable<TransactionResult<AddBill>> {
    const { biller, subscriberNo, shortName } = this.draft;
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
